/*
 * Drives the staff list and the employee form through a simulated phone and backend, from
 * searching to editing and adding. The tests act through visible labels, then check the toasts,
 * the page shown and the bodies the backend received. `backend.state` changes how requests fare
 * from then on, while `backend.answers` replaces the answer of a single path. Some tests also
 * change the backend's own records in the middle, to play a change made elsewhere.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { employees } from '../../../simulator/backend/company';
import {
  after,
  openScreen,
  shown,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';

const QUERY = '/b/employee/queryPageList';
const SEARCH = '请输入员工姓名/手机号';

test('a search begins with its key, by phone when the text holds a number', async () => {
  const backend = await openScreen('staffmanage');
  // Reduces each query to its page and its two search fields, so the expectations below read as a
  // list of searches.
  const asked = () =>
    backend.bodiesTo(QUERY).map((body) => [body.pageNum, body.nameLike, body.phone]);
  await type(SEARCH, '周倩');
  // Typing alone sends nothing; the one request is that of the opening.
  expect(asked()).toHaveLength(1);
  await tap('搜索');
  screen.getByText('13800000003');
  expect(screen.queryByText('13800000002')).toBeNull();
  // The whole text goes into `phone` as soon as it holds a number, 李 included, so nobody matches
  // although the number itself exists.
  await type(SEARCH, '李13800000002');
  await tap('搜索');
  screen.getByText('还没有员工加入哦快快喊他们上来');
  await type(SEARCH, '');
  await tap('搜索');
  screen.getByText('13800000002');
  // Requests for further pages are left out, as only the searches count here.
  expect(asked().filter(([page]) => page === 0)).toEqual([
    [0, '', ''],
    [0, '周倩', ''],
    [0, '', '李13800000002'],
    [0, '', ''],
  ]);

  // Repeating a search that fails gives a toast and keeps the rows. After a failed search for
  // another text, 刷新 must be there to ask again.
  backend.state = 'error';
  await tap('搜索');
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  screen.getByText('13800000002');
  await type(SEARCH, '李');
  await tap('搜索');
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('13800000002');
});

test('only who is known to be disabled is marked so', async () => {
  // Of the states 1, '2', 0 and undefined only the first two get a mark. The ids run from 0 to 3,
  // so finding 员工3 proves that the last row was drawn before the marks are counted.
  const dataList = [1, '2', 0, undefined].map((state, id) => ({ id, name: `员工${id}`, state }));
  await openScreen('staffmanage', undefined, { answers: { [QUERY]: () => ({ dataList }) } });
  screen.getByText(/员工3/);
  expect(screen.getAllByText(/^(正常|禁用)$/).map(({ props }) => props.children)).toEqual([
    '正常',
    '禁用',
  ]);
});

test('a form with something typed is not left without a question', async () => {
  await openScreen('EmployeeDetail', { employeeInfo: {} });
  await type('请输入姓名', '周小倩');
  await tap('返回');
  await tap('取消');
  screen.getByDisplayValue('周小倩');
  await tap('返回');
  await tap('确定');
  expect(shown().name).toBe('EmptyPageHint');
});

test('another card takes with it what was read in the former one', async () => {
  const stored = { idcard: '330199197001010017', idcardUrl: 'https://image.example.com/card.jpg' };
  const backend = await openScreen('EmployeeDetail', { employeeInfo: stored });
  phone.answers['util.photo'] = { filePath: '/photos/card.jpg' };
  const read = async (card: object) => {
    backend.answers['/core/idcard/getIdCardFullInfo'] = () => card;
    await tap('添加身份证');
    await tap('相机', 500);
  };
  // This card has a name but no number, and the stored number must go rather than stay beside
  // another person's name.
  await read({ name: '李梅' });
  expect(screen.queryByDisplayValue(stored.idcard)).toBeNull();
  await read({ name: '周玉梅', cardNo: '330199198806150025' });
  // The reverse case: a number without a name empties the name left by the card before.
  await read({ cardNo: '330199199003070011' });
  screen.getByDisplayValue('330199199003070011');
  expect(screen.getByLabelText('姓名').props.value).toBe('');
});

test('an edit stays in the row, so that the next one does not undo it', async () => {
  const backend = await openScreen('staffmanage');
  await tap('周倩(员工)');
  screen.getByText('登录记录');
  await tap('店长');
  fireEvent.changeText(screen.getByDisplayValue('周倩'), '周小倩');
  // The answer is lost, so the form cannot know whether the save arrived. It stays open and asks
  // the user to check.
  backend.state = 'lost';
  await tap('保存');
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对']);
  backend.state = 'ok';
  await tapQuickly('保存', '保存');
  // One request is the lost one and one comes from the double tap, whose second press sends
  // nothing.
  expect(backend.requestsTo('/b/employee/update')).toHaveLength(2);
  expect(shown().name).toBe('staffmanage');
  await tap('周小倩(店长)');
  // The reopened form gets the edited values from the row, with the flag as text.
  expect(shown().params).toMatchObject({
    employeeInfo: { name: '周小倩', managerFlag: '1' },
  });
});

test('whoever was disabled meanwhile is not let in again by an untouched save', async () => {
  const backend = await openScreen('staffmanage');
  // This is the backend's own record, so changing it leaves the list already on the screen out of
  // date.
  const colleague = employees(backend.db).find(({ name }) => name === '周倩')!;
  const saved = () => backend.bodiesTo('/b/employee/update').map(({ state }) => state);
  // The list is older than the change, and then the open form.
  colleague.state = 2;
  await tap('周倩(员工)');
  await tap('保存');
  expect(saved()).toEqual([2]);
  await after(1000);
  await tap(/^周倩/);
  // Changed while the form is open, and the untouched save must still send 1. A state remembered
  // from the opening would send 2 again.
  colleague.state = 1;
  await tap('保存');
  expect(saved()).toEqual([2, 1]);
});

test('nor is he by a save that is faster than his record', async () => {
  const backend = await openScreen('staffmanage');
  employees(backend.db).find(({ name }) => name === '周倩')!.state = 2;
  // Slow answers let the save be tapped before the employee's record has come. The two waits give
  // the requests that follow one another time to finish.
  backend.state = 'slow';
  await tap('周倩(员工)');
  await tap('保存');
  await after(5000);
  await after(5000);
  expect(backend.bodiesTo('/b/employee/update')).toMatchObject([{ state: 2 }]);
});

test('the administrator cannot be edited', async () => {
  const backend = await openScreen('staffmanage');
  // The flag is text here, and it has to count like the number 1.
  const boss = { id: 'E1', name: '陈安心', adminFlag: '1', state: 1 };
  backend.answers[QUERY] = () => ({ dataList: [boss], pageNum: 0, totalCount: 1 });
  await tap('搜索');
  await tap(/^陈安心/);
  expect(toasts()).toEqual(['管理员不能被编辑']);
  expect(shown().name).toBe('staffmanage');
});

test('a new employee is read from a document, checked in order and added', async () => {
  const backend = await openScreen('staffmanage');
  await tap('添加');
  await tap('保存');

  // The test renderer does not scroll, so the pager's handler is called by hand. An offset of one
  // full width, 750, means the second page, where the passport field is.
  const pager = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.pagingEnabled)!;
  const width = 750;
  await after(0, () =>
    pager.props.onMomentumScrollEnd({ nativeEvent: { contentOffset: { x: width, y: 0 } } }),
  );
  await type('请输入护照编号', 'E1');
  phone.answers['util.photo'] = { filePath: '/photos/card.jpg' };
  // Typed first so that the card has something to replace: 周 becomes 周玉梅.
  await type('请输入姓名', '周');
  await tap('添加身份证');
  await tap('相机');
  screen.getByDisplayValue('周玉梅');
  screen.getByDisplayValue('330199198806150025');
  expect(phone.callsOf('util.photo')[0]).toMatchObject([{ photoType: 7 }]);

  // Each save stops at the first field still missing. The five refused ones, counting the one on
  // the empty form, give the five toasts below in that order, and the sixth goes through.
  await tap('保存');
  await tap('所属门店');
  await tap('安心到家（滨江店）');
  await tap('保存');
  await type('请输入手机号', '13800000099');
  await tap('保存');
  await tap('岗位权限');
  await tap('售后专员');
  await tap('保存');
  expect(toasts()).toEqual([
    '请输入姓名',
    '请选择所属门店',
    '请输入手机号',
    '请选择岗位权限',
    '请选择能否发起电子合同签约',
  ]);
  phone.answers['extra.showChoosePicker'] = { value: [{ text: '不能', value: '0' }] };
  await tap('是否能发起电子合同签约');
  await tap('保存');
  // The first body to arrive is already the complete one, so none of the refused saves reached the
  // backend.
  expect(backend.bodiesTo('/b/employee/add')[0]).toMatchObject({
    name: '周玉梅',
    createType: '0',
    passportNum: 'E1',
    managerFlag: '0',
    shopId: 'S1002',
    shopName: '安心到家（滨江店）',
    powerGroupId: 'P4',
    canUseElecEontract: '0',
  });
  expect(shown().name).toBe('staffmanage');
});
