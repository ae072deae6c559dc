/*
 * Opens the staff chooser on a simulated phone and checks where its list comes from and where a
 * choice goes. The first test uses the backend and the stored list; the others pass `dataSource`,
 * which replaces both.
 */
import { screen } from '@testing-library/react-native';
import type { BackendState } from '../../../../simulator/backend/server';
import { after, openScreen, tap, tapQuickly, toasts } from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { deviceStorage } from '../../../services/login/deviceStorage';

const CACHE = 'StaffSelectCache';
const QUERY = '/b/employee/queryPageList';
/**
 * The flags cover the cases of the role: the first employee has both and must show as 店长, the
 * second has its flag as text, the third has none and is a plain 员工.
 */
const staff = [
  { id: 1, name: '甲', shopName: '南店', managerFlag: 1, adminFlag: 1, companyId: 'C1001' },
  { id: 2, name: '乙', shopName: '北店', adminFlag: '1', companyId: 'C1001' },
  { id: 3, name: '丙', shopName: '南店', companyId: 'C1001' },
];

test('the last list stands in for the new one, and stays when that fails', async () => {
  const backend = startPhone('android');
  await deviceStorage.set('userInfoStorageKey', '{"id":"E1001"}');
  await deviceStorage.set(CACHE, JSON.stringify(staff));
  const open = (state: BackendState) => openScreen('StaffSelect', undefined, { backend, state });
  await open('slow');
  screen.getByText('丙(员工)');
  backend.state = 'ok';
  await after(3000);
  screen.getByText('冯秀英(店长)');
  expect(screen.queryByText('丙(员工)')).toBeNull();
  // The backend's ten employees have replaced the three stored ones.
  expect(JSON.parse((await deviceStorage.get(CACHE))!)).toHaveLength(10);

  await open('error');
  screen.getByText('冯秀英(店长)');
  expect(toasts()).toEqual(['查询员工列表失败,请稍后重试']);

  // Another company's staff is nobody's to see.
  await deviceStorage.set(CACHE, JSON.stringify([{ ...staff[0], companyId: 'C2002' }]));
  // With the query failing, only the stored list could put a name on the screen, so its absence
  // shows that the list was passed over.
  await open('error');
  expect(screen.queryByText('甲(店长)')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('冯秀英(店长)');
});

test('a given list is grouped by shop, and a tap hands one employee over once', async () => {
  const callback = jest.fn();
  const backend = await openScreen('StaffSelect', {
    dataSource: staff,
    selectStaffId: [2, '3'],
    callback,
  });
  // A name with a role has several children, of which the first is the name. Shops follow their
  // first employee, so 丙 stands before 乙.
  expect(
    screen.getAllByText(/店$|^[甲乙丙]/).map(({ props }) => [props.children].flat()[0]),
  ).toEqual(['南店', '甲', '丙', '北店', '乙']);
  screen.getByText('甲(店长)');
  screen.getByText('乙(管理员)');
  await tapQuickly('乙(管理员)', '甲(店长)');
  // The record is handed over as a marked copy, because id 2 was among the chosen.
  expect(callback.mock.calls).toEqual([[[{ ...staff[1], checked: true }]]]);
  expect(backend.requestsTo(QUERY)).toHaveLength(0);
  expect(await deviceStorage.get(CACHE)).toBeNull();
});

test('several chosen before are handed back by the button', async () => {
  const callback = jest.fn();
  await openScreen('StaffSelect', {
    dataSource: staff,
    selectMode: 'mulit',
    selectStaffId: [2, 3],
    showGroupName: false,
    callback,
  });
  screen.getByText('乙');
  await tap('确定');
  // The order is that of the sections, not of `selectStaffId`: 南店 with 3 comes before 北店 with 2.
  expect(callback.mock.calls[0]![0].map(({ id }: { id: number }) => id)).toEqual([3, 2]);
});

test("the host's page gets the record itself", async () => {
  const callback = jest.fn();
  await openScreen('StaffSelect', { dataSource: staff, requestPage: 'nativePage', callback });
  await tapQuickly('丙(员工)', /^甲/);
  const answers = phone.callsOf('micro.closeAndReturnParam') as [[{ value: string }]];
  expect(answers).toHaveLength(1);
  const [[{ value }]] = answers;
  expect(JSON.parse(value)).toMatchObject(staff[2]!);
  expect(callback).not.toHaveBeenCalled();
});
