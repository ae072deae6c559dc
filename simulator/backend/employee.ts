/*
 * Answers the staff paths of the simulated back end: finding and listing employees, adding and
 * changing them, and renewing a phone number or password. Handlers work on the rows that
 * `employees(db)` gives, so a change to a found row is a change to the store. Phone numbers pass
 * through `checkPhone` before the add, update and administrator paths write them, and `namesOf`
 * copies the shop and post names into the row beside their ids.
 */
import { isSame } from '../../src/services/values/isSame';
import { company, employees, shops, type Employee } from './company';
import { newId, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { checkCode, needProof, setPassword } from './login';
import { decrypt } from './keys';
import { posts } from './permission';
import { publishers } from './publishers';
import { findRow, listing, matching, type Filters } from './rows';
import { samplePicture } from './sample';

const filters: Filters<Employee> = {
  // Drops a row only if both flags are non-zero: a flag of 1 hides a row whose adminFlag is 1,
  // while a flag of 0 keeps everybody.
  excludeAdminFlag: (flag, { adminFlag }) => !Number(flag) || !Number(adminFlag),
  state: 'state',
  nameLike: 'name',
  phone: 'phone',
};

/**
 * Without an id, a match with any stored row counts as taken, which suits a new employee. With
 * one, the employee's own row is passed over, so saving an unchanged number works.
 */
function checkPhone(all: Employee[], phone: string, id?: string) {
  if (!/^1\d{10}$/.test(phone)) throw new ApiFailure('请输入正确的手机号');
  if (all.some((each) => each.phone === phone && each.id !== id)) {
    throw new ApiFailure('该手机号已被其他员工使用');
  }
}

/**
 * Compares as text, so 1 and '1' both count. The result is undefined if no row has the flag.
 */
const administratorOf = (db: Database) =>
  employees(db).find(({ adminFlag }) => String(adminFlag) === '1');

/** The names that go with the ids of a form, whatever it calls them. */
const namesOf = (db: Database, { shopId, powerGroupId }: Partial<Employee>) => ({
  shopName: findRow(shops(db), shopId).name,
  powerGroupName: posts(db).find(({ id }) => isSame(id, powerGroupId))?.name ?? '',
});

export const employee: Handlers = {
  '/b/employee/query': ({ db, body, user }) =>
    body.userId ? findRow(employees(db), body.userId) : user,
  '/b/employee/queryPageList': listing(employees, filters),
  '/b/employee/queryUseSystemDate': ({ db, body }) => ({
    useSystemDate: 412,
    ...[...publishers, ...employees(db)].find(({ id }) => isSame(id, body.id)),
  }),
  '/b/employee/queryList': (call) => matching(employees(call.db), filters, call),
  '/b/employee/queryAdmin': ({ db }) => administratorOf(db),

  '/b/employee/add': ({ db, body }) => {
    // The password is split off here so that it does not end up in the employee's row.
    const { loginPassword, ...record } = body;
    checkPhone(employees(db), record.phone);
    // Order matters in this literal: a state in the form replaces the default 1, but an id,
    // company or addTime in it is overwritten by the values after the spread.
    const added: Employee = {
      adminFlag: 0,
      state: 1,
      headImgUrl: '',
      ...record,
      id: `E${newId(db)}`,
      companyId: company(db).id,
      companyName: company(db).name,
      ...namesOf(db, record),
      addTime: Date.now(),
    };
    employees(db).push(added);
    if (loginPassword) setPassword(db, added.id, loginPassword);
    return null;
  },
  '/b/employee/update': ({ db, body }) => {
    // Runs before anything is written, so a refused number leaves the row as it was.
    checkPhone(employees(db), body.phone, body.id);
    const stored = findRow(employees(db), body.id);
    Object.assign(stored, body);
    // Works on the merged row, not the body: if only shopId was sent, the stored powerGroupId
    // still yields its name.
    Object.assign(stored, namesOf(db, stored));
    return null;
  },
  '/b/employee/updateInfo': ({ body, user }) => Object.assign(user, body),
  '/b/employee/defaultPersonQrCode': ({ user }) => {
    user.personQrcode = samplePicture(`qrcode-${user.id}.png`);
    return null;
  },
  '/b/employee/modifyPswByNew': ({ db, body, user }) => {
    needProof(db, user.phone, 2);
    setPassword(db, user.id, decrypt(body.newPassword));
    return null;
  },
  '/b/employee/changeAdminPhone': ({ db, body }) => {
    const administrator = administratorOf(db)!;
    checkCode(db, body.phone, 12, body.verifychkcode);
    checkPhone(employees(db), body.phone, administrator.id);
    // The proof is looked up by the old number, so this has to come before the assignment below.
    needProof(db, administrator.phone, 8);
    administrator.phone = body.phone;
    return null;
  },
};
