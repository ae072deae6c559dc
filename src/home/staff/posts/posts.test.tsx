import { fireEvent, screen } from '@testing-library/react-native';
import { phone } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { navigationRef } from '../../../services/navigationRef';
import { configureRequests } from '../../../services/request/defaultConfig';
import { after, openStack, routes, tap, toasts, type } from '../../account/testStack';
import { RouterStackScreen_StaffManage } from '../screens';
import { chosenPermissions, powerIdList, prepareTree } from './powerTree';

const TREE = '/b/powergroup/queryTreeById';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function openPosts() {
  const backend = startPhone('android');
  configureRequests('sample');
  await openStack('ChoosePostAuth', undefined, RouterStackScreen_StaffManage, []);
  return backend;
}
const back = () => after(500, () => navigationRef.goBack());
const press = (label: string) =>
  after(500, () => fireEvent.press(screen.getAllByLabelText(label).at(-1)!));

const leaf = (id: string, choiceFlag: number) => ({ tree: { id, name: id, choiceFlag } });

test('a post holds its permissions and their ancestors, each once', () => {
  const section = { ...leaf('S', 0), children: [leaf('A', 1), leaf('C', 1), leaf('D', 0)] };
  const groups = [
    { ...leaf('G', 0), children: [section] },
    { ...leaf('H', 0), children: [leaf('B', 1)] },
  ];
  const branches = prepareTree([{ ...leaf('T', 0), children: groups }]);
  const ids = powerIdList(chosenPermissions(branches));
  expect(ids).toEqual(['A', 'T', 'G', 'S', 'C', 'B', 'H']);
});

test('a new post is named, given its permissions and added once', async () => {
  const backend = await openPosts();
  await tap('新建岗位权限');
  await tap('确认');
  await type('请输入', '店'.repeat(21));
  await tap('确认');
  await type('请输入', '收银');
  await tap('确认');
  expect(toasts()).toEqual(['请输入岗位名称', '岗位名称最多20个字', '请配置操作权限']);

  await tap('权限配置');
  await tap('分享');
  await tap('全选');
  screen.getByText('取消全选');
  await press('分享海报');
  await press('邀请评价');
  await back();
  screen.getByText('已选3项');
  await back();
  screen.getByText('已选3项');

  // A tree that does not come takes nothing away.
  backend.state = 'error';
  await tap('权限配置');
  screen.getByText('刷新');
  await back();
  backend.state = 'ok';
  screen.getByText('已选3项');

  phone.calls = [];
  await tap('确认', 900);
  await tap('确认', 0);
  expect(routes()).toEqual(['ChoosePostAuth', 'AddPostAuth']);
  await after(600);
  expect(toasts()).toEqual(['保存成功']);
  expect(backend.requestsTo('/b/powergroup/add').map(({ body }) => body)).toEqual([
    {
      haveRight: 1,
      name: '收银',
      powerIdList: ['101020101', '101', '10102', '1010201', '101020102', '1010202'],
      remark: '',
    },
  ]);
  expect(routes()).toEqual(['ChoosePostAuth']);
  screen.getByText('收银');
});

test('a post without data scope is edited with the smallest one', async () => {
  const backend = await openPosts();
  const children = [{ ...leaf('G', 0), children: [leaf('A', 1)] }];
  backend.answers[TREE] = () => ({
    id: 'P2',
    name: '店长',
    haveRight: 0,
    treeContainer: [{ ...leaf('T', 0), children }],
  });
  backend.state = 'offline';
  await press('编辑店长');
  expect(screen.queryByText('确认')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('本人数据');
  await tap('确认');
  expect(backend.requestsTo('/b/powergroup/update')[0]!.body).toMatchObject({
    id: 'P2',
    haveRight: 1,
    powerIdList: ['A', 'T', 'G'],
  });
  await after(1000);
});
