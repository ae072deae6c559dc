import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  type,
} from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import { chosenPermissions, powerIdList, prepareTree } from './powerTree';

const TREE = '/b/powergroup/queryTreeById';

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
  const backend = await openScreen('ChoosePostAuth', {});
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
  await tap('分享海报');
  await tap('邀请评价');
  await tap('返回');
  screen.getByText('已选3项');
  await tap('返回');
  screen.getByText('已选3项');

  // A tree that does not come takes nothing away.
  backend.state = 'error';
  await tap('权限配置');
  screen.getByText('刷新');
  await tap('返回');
  backend.state = 'ok';
  screen.getByText('已选3项');

  phone.calls = [];
  await tap('确认', 900);
  await tap('确认', 0);
  expect(shown().name).toBe('AddPostAuth');
  await after(600);
  expect(toasts()).toEqual(['保存成功']);
  expect(backend.bodiesTo('/b/powergroup/add')).toEqual([
    {
      haveRight: 1,
      name: '收银',
      powerIdList: ['101020101', '101', '10102', '1010201', '101020102', '1010202'],
      remark: '',
    },
  ]);
  expect(shown().name).toBe('ChoosePostAuth');
  screen.getByText('收银');
});

test('a post without data scope keeps none until one is chosen', async () => {
  const backend = await openScreen('ChoosePostAuth', {});
  const children = [{ ...leaf('G', 0), children: [leaf('A', 1)] }];
  backend.answers[TREE] = () => ({
    id: 'P2',
    name: '店长',
    haveRight: 0,
    treeContainer: [{ ...leaf('T', 0), children }],
  });
  backend.state = 'offline';
  await tap('编辑店长');
  expect(screen.queryByText('确认')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('没有数据权限');
  await tap('确认');
  expect(backend.bodiesTo('/b/powergroup/update')[0]).toMatchObject({
    id: 'P2',
    haveRight: 0,
    powerIdList: ['A', 'T', 'G'],
  });
  await after(1000);
});
