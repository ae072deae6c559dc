import { newId, stored } from './database';
import { ApiFailure, withoutLogin, type Handlers } from './handlers';
import { checkCode } from './login';
import { findRow } from './rows';

interface Registration {
  id: string;
  auditInfo: { auditState: number; auditStateComment: string };
  logs: { logNodeComment: string; logTime: number; auditRefuseReason: string }[];
  [field: string]: unknown;
}

/** Companies that sign up, until their review. */
const registrations = stored<Registration[]>(() => []);

const required: [string, string][] = [
  ['companyName', '请输入公司全称'],
  ['name', '请输入管理员姓名'],
  ['phone', '请输入手机号'],
  ['loginPsw', '请输入登录密码'],
];

const addLog = ({ logs }: Registration, logNodeComment: string) =>
  logs.push({ logNodeComment, logTime: Date.now(), auditRefuseReason: '' });

export const registration: Handlers = {
  '/core/customerregisterinfo/registerSubmit': withoutLogin(({ db, body }) => {
    const missing = required.find(([field]) => !body[field]);
    if (missing) throw new ApiFailure(missing[1]);
    checkCode(db, body.phone, 10, body.chkcode);
    const { chkcode: _code, loginPsw: _password, ...record } = body;
    const added: Registration = {
      ...record,
      id: newId(db),
      auditInfo: { auditState: 0, auditStateComment: '待提交证件' },
      logs: [],
    };
    addLog(added, '提交注册信息');
    registrations(db).push(added);
    return { id: added.id };
  }),
  '/core/customerregisterinfo/certificateSubmit': withoutLogin(({ db, body }) => {
    const held = findRow(registrations(db), body.id, '注册信息不存在，请重新注册');
    const { chkcode: _code, loginPsw: _password, auditInfo: _audit, logs: _logs, ...record } = body;
    Object.assign(held, record);
    if (body.businessLicense) {
      held.auditInfo = { auditState: 1, auditStateComment: '审核中' };
      addLog(held, '提交证件，等待审核');
    }
    return null;
  }),
  '/core/customerregisterinfo/query': withoutLogin(
    ({ db, body }) => registrations(db).find(({ id }) => id === String(body.id)) ?? null,
  ),
  '/core/customerregisterinfo/queryLogListByRegisterId': withoutLogin(({ db, body }) =>
    [...findRow(registrations(db), body.id).logs].reverse(),
  ),
};
