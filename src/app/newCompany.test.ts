import { screen } from '@testing-library/react-native';
import { openScreen, tap, toasts } from '../../simulator/phone/openScreen';
import type { RouteName, RouteParams } from '../services/navigation/routeGroup';

/** What a company has to make itself before its forms can offer it. */
const nothing = Object.fromEntries(
  ['product/queryPageList', 'product/queryDictionary', 'auntlevel/queryPageList'].map((path) => [
    `/b/${path}`,
    () => ({ dataList: [], total: 0 }),
  ]),
);
const services = '暂无服务类型，请到“设置>公司设置>服务项目”开通';
const levels = '暂无级别，请到“设置>公司设置>家政员级别和工资”添加';

const rows: [RouteName, object, string, string][] = [
  ['ClueAdd', {}, '请选择需求', services],
  ['ContractAdd', { addType: 1 }, '请选择合同类型', services],
  ['AuntFilterNew', {}, '级别', levels],
  ['AuntFilter', {}, '级别', levels],
];

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  test.each(rows)(
    '%s %j: %s tells where to make the first one',
    async (name, params, row, told) => {
      await openScreen(name, params as RouteParams[typeof name], { os, answers: nothing });
      await tap(row);
      expect(toasts()).toEqual([told]);
      expect(screen.queryByText('取消')).toBeNull();
    },
  );
});

test('a contract that wants a worker tells where to make the first one', async () => {
  const none = () => ({ dataList: [], totalCount: 0 });
  await openScreen('ContractAdd', { addType: 1 }, { answers: { '/b/aunt/list': none } });
  await tap('请选择家政员');
  expect(screen.getByText('暂无家政员\n请到“家政员”页添加')).toBeTruthy();
});
