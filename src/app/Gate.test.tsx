import { screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, type } from '../../simulator/phone/openScreen';
import { refetchAll } from '../services/request/changes';

const REFUSED = /您的岗位没有此权限|仅管理员可见/;

describe.each([
  ...(['staffmanage', 'FundSetting', 'ShopManagger', 'ClueLoseShareSwitch'] as const),
  ...(['NewPhone', 'ShopDetail', 'ContractCancelAuthorization'] as const),
  ...(['ContractSizeBalance', 'PayContractSizeBalance'] as const),
])('%s, opened by a link', (route) => {
  test.each([
    ['sample-E1000', false],
    // A counsellor, whose menu has no way there.
    ['sample-E1009', true],
  ])('as %s', async (token, isRefused) => {
    const backend = await openScreen(route, {} as never, { token });
    expect(!!screen.queryByText(REFUSED)).toBe(isRefused);
    const asked = backend.requests.map(({ path }) => path);
    if (isRefused) expect(asked.every((path) => path.startsWith('/b/powergroup'))).toBe(true);
  });
});

const rightTo = (path: string) => ({
  treeContainer: [{ tree: { path: 'setting' }, children: [{ tree: { path } }] }],
});

test.each([
  [{ organizationType: 2 }, false],
  [{ organizationType: 1 }, true],
  // A link names none, which is the company.
  [{}, true],
])("who may set up the shop's contracts opens %j", async (params, isRefused) => {
  const answers = { '/b/powergroup/queryTree': () => rightTo('ShopContractSetup') };
  await openScreen('ContractSetup', params as never, { answers });
  expect(!!screen.queryByText(REFUSED)).toBe(isRefused);
});

test("a shop's settings are headed as such, also before somebody whom they are closed to", async () => {
  const answers = { '/b/powergroup/queryTree': () => ({ treeContainer: [] }) };
  await openScreen('ContractSetup', { organizationType: 2 }, { answers });
  screen.getByText(REFUSED);
  screen.getByText('门店合同设置');
});

test('everybody opens the record of his own shop', async () => {
  await openScreen('ShopDetail', { shopCode: 'S1003' }, { token: 'sample-E1009' });
  expect(screen.queryByText(REFUSED)).toBeNull();
});

test('what is being filled in stays when a later answer grants nothing', async () => {
  const answers = { '/b/powergroup/queryTree': () => ({ treeContainer: [] }) };
  const employee = { employeeInfo: {}, title: '新增员工' };
  const backend = await openScreen('EmployeeDetail', employee, { answers });
  await type('请输入姓名', '新员工');
  backend.answers['/b/powergroup/queryTreeNew'] = () => ({});
  await after(3000, refetchAll);
  expect(screen.getByDisplayValue('新员工')).toBeTruthy();
});

test.each([1, 2])(
  'whom the back end sends to the settings is let in (seal %s)',
  async (linkPage) => {
    const answers = {
      '/b/eleccontract/signValid': () => ({ state: 0, description: '', showSetting: 1, linkPage }),
    };
    await openScreen('ContractDetail', { id: 30001 }, { token: 'sample-E1002', answers });
    await tap('签署远程电子合同');
    await tap('去设置');
    expect(shown().name).toBe('ContractSetup');
    expect(screen.queryByText(REFUSED)).toBeNull();
  },
);
