/*
 * Plays the registration of a company and the reporting of its workers, both of which take time.
 * Most steps begin a task with start and hand out its key; the caller then asks getResult until
 * the task ends, and only then does its effect take place. The company's data and account are held
 * in onboarding, and a worker's report on the worker's own row. An account has to be registered or
 * bound before createApplication can succeed.
 */
import type {
  MinistryBusinessInfo,
  MinistryTaskResult,
  ReportedAunt,
  TaskOffer,
} from '../../src/compliance/ministry/records';
import { aunts } from './aunts';
import { company } from './company';
import { newId, stored, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { findRow } from './rows';

/**
 * The ministry's platform, which the back end enters companies and workers on.
 * What is typed decides how a task ends: the code 000000 and the password
 * 000000 are wrong, and with the code 111111 or 222222 the company turns out to
 * have an account, at once or at the end.
 */

const onboarding = stored((db) => ({
  info: {
    businessState: 0,
    businessAppState: 0,
    phone: '13800000000',
    companyName: company(db).fullName as string,
    creditCode: company(db).creditCode as string,
    legalName: '陈安心',
    legalIdcard: '33010619800101002X',
    email: 'service@example.com',
  } satisfies MinistryBusinessInfo,
  account: '',
}));

const hasAccountAlready: TaskOffer = {
  msg: '该企业已在商务部平台注册，请直接绑定已有账号',
  buttonText: '去绑定',
  buttonAction: 'goBind',
};

interface Task {
  /** Questions that are answered before it ends. */
  left: number;
  /**
   * Does the actual work, not just the wording of the result. The task isn't removed afterwards,
   * so each further question runs this again, and it has to bear being repeated.
   */
  end: () => MinistryTaskResult;
}

const STEPS = 2;
const done = (msg: string): MinistryTaskResult => ({ code: 1, msg });

const tasks = stored(
  () => new Map<string, Task>([['1', { left: STEPS, end: () => done('处理完成') }]]),
);

function start(db: Database, end: Task['end']) {
  const key = newId(db);
  tasks(db).set(key, { left: STEPS, end });
  return { key };
}

/** Her report runs for some seconds. Without an identity number it fails. */
function reportOf({ identity }: ReportedAunt): NonNullable<ReportedAunt['businessItem']> {
  // Both values are fixed when the report starts. An identity number that is filled in later
  // doesn't help this report; the worker has to be sent again.
  const end = Date.now() + 5000;
  const isFine = !!identity?.idcard;
  return {
    // A getter works out the state whenever it is read, so no timer is needed: 1 while running,
    // then 2 for success or 3 for failure. Copying the object with a spread would freeze the state
    // of that moment.
    get state() {
      return Date.now() < end ? 1 : isFine ? 2 : 3;
    },
    get syncErrorMsg() {
      return Date.now() < end || isFine ? '' : '身份证号未填写，无法核验身份';
    },
  };
}

function takeAccount(db: Database, account: string): MinistryTaskResult {
  const held = onboarding(db);
  held.info.businessState = 1;
  held.account = account;
  return done('账号同步成功');
}

const isWrong = (password: unknown) => password === '000000';

export const mofcom: Handlers = {
  '/b/mofcom/getBusinessInfo': ({ db }) => {
    const counts = [0, 0, 0, 0];
    // The state serves as the index, and a worker without a report counts as 0. The order of the
    // names in the next line must follow the states 0 to 3.
    for (const { businessItem } of aunts(db) as ReportedAunt[]) counts[businessItem?.state ?? 0]!++;
    const [unReportCount, waitingReportCount, successReportCount, failureReportCount] = counts;
    // The credit is half the successful reports, rounded down: 5 of them give 2.
    return {
      ...onboarding(db).info,
      unReportCount,
      waitingReportCount,
      successReportCount,
      failureReportCount,
      obtainCreditCount: Math.floor(successReportCount! / 2),
    };
  },
  '/b/mofcom/saveBusinessInfo': ({ db, body }) => {
    Object.assign(onboarding(db).info, body);
    return null;
  },
  // The real back end answers the password too. Nobody here needs one.
  '/b/mofcom/getBusinessUserAccount': ({ db }) => ({
    businessUsername: onboarding(db).account,
    businessPassword: 'sample',
  }),
  '/b/mofcom/updateBusinessUserAccount': ({ db, body }) =>
    start(db, () =>
      isWrong(body.businessPassword)
        ? { code: -1, msg: '账号或密码错误，请核对后重试' }
        : takeAccount(db, body.businessUsername),
    ),
  '/b/mofcom/sendCode': ({ db, body }) => {
    if (!body.phone) throw new ApiFailure('请先完善企业的法人手机号');
    return start(db, () => done('验证码已发送至法人手机'));
  },
  '/b/mofcom/register': ({ db, body }) => {
    if (!body.verificationCode) throw new ApiFailure('请输入验证码');
    // This answer has no key, so there is nothing to ask getResult for. The code 222222 makes the
    // same offer, but as the end of a task and with the code -2.
    if (body.verificationCode === '111111') return hasAccountAlready;
    return start(db, () => {
      if (body.verificationCode === '000000') return { code: -1, msg: '验证码错误，请重新获取' };
      if (body.verificationCode === '222222') return { code: -2, ...hasAccountAlready };
      return takeAccount(db, body.phone);
    });
  },
  '/b/mofcom/bind': ({ db, body }) => {
    if (!body.userName || !body.passWord) throw new ApiFailure('请输入商务部账号和密码');
    return start(db, () =>
      isWrong(body.passWord)
        ? { code: -1, msg: '账号或密码错误，请核对后重试' }
        : takeAccount(db, body.userName),
    );
  },
  '/b/mofcom/createApplication': ({ db }) =>
    start(db, () => {
      // Read when the task ends, not when it is started, so an account that was bound in between
      // still counts.
      const { info } = onboarding(db);
      if (info.businessState !== 1) {
        // The msg has to come after the spread to replace the shared one; the button that leads to
        // binding stays.
        return { ...hasAccountAlready, code: -2, msg: '企业尚未绑定商务部账号，请先绑定' };
      }
      info.businessAppState = 1;
      return done('应用创建成功');
    }),
  '/b/mofcom/getResult': ({ db, body }) => {
    const task = tasks(db).get(String(body.key));
    if (!task) throw new ApiFailure('任务不存在');
    // Compares first and subtracts afterwards: with 2 steps the first two questions get code 0 and
    // the third gets the result.
    return task.left-- > 0 ? { code: 0 } : task.end();
  },
  '/b/mofcom/batchSync': ({ db, body }) => {
    for (const id of body.auntIdList) {
      const aunt: ReportedAunt = findRow(aunts(db), id);
      // A successful report is kept. One that failed is tried anew, and one still running starts
      // its five seconds over.
      if (aunt.businessItem?.state !== 2) aunt.businessItem = reportOf(aunt);
    }
    return null;
  },
};
