import { fireEvent, screen } from '@testing-library/react-native';
import { resources } from '../../simulator/backend/resources';
import {
  after,
  openScreen,
  pull,
  tap,
  toasts,
  turnApp,
  type,
} from '../../simulator/phone/openScreen';
import type { RouteName } from '../services/navigation/routeGroup';

/*
 * A choice is the records that were chosen. A list to choose from gets a line in the first table,
 * an offer of which one is chosen in the second.
 */

const SEARCH = /姓名|搜索/;

test.each<[RouteName, string, object]>([
  ['ChooseAunt', '王桂兰', { multiple: true }],
  ['ChooseSmsPeople', '王桂兰', { typeId: 8 }],
  ['AuntSelect', '赵红霞', { type: 'dispatchOrder', serviceTime: 1800000000000 }],
  ['SelectResume', '王桂兰', { orderId: 710001 }],
  ['ChooseClue', '李女士', {}],
  ['CommerceMinistryAuntList', '王桂兰', {}],
])('%s: %s stays in sight under a search, and can be taken out', async (route, name, params) => {
  await openScreen(route, params);
  await tap(screen.queryByLabelText(`选择${name}`) ?? new RegExp(`^${name}`));
  await type(SEARCH, '陈');
  await after(500, () => fireEvent(screen.getByPlaceholderText(SEARCH), 'submitEditing'));
  await pull();
  await tap(`取消选择${name}`);
  expect(screen.queryByLabelText(`取消选择${name}`)).toBeNull();
});

/** Turns all lists of an answer round, and drops the rows that hold the field. */
const changed = (answer: unknown, [name, value]: [string?, unknown?]) =>
  JSON.parse(JSON.stringify(answer), (_, part) =>
    Array.isArray(part) ? part.filter((row) => !name || row?.[name] !== value).toReversed() : part,
  );

test.each<[RouteName, string, string, [string, unknown], string, string]>([
  [
    'Certificate',
    '/b/auntExamineCert/queryCertCate',
    '母婴护理',
    ['name', '母婴护理'],
    '提交订单',
    '请选择考试课程',
  ],
  [
    'SmsMarketingPay',
    '/b/shopsms/queryProductList',
    '1000条',
    ['name', '1000条'],
    '充值',
    '请选择短信套餐',
  ],
  [
    'insurance',
    '/b/insurance/queryGoodsList',
    '家政综合险',
    ['id', '501'],
    '立即投保',
    '请选择保险方案',
  ],
  ['insurance', '/b/insurance/queryGoods', '1 年', ['unitId', 1], '立即投保', '请选择保障期限'],
])(
  '%s: nothing takes the place of what %s offers no longer',
  async (route, from, choice, row, button, told) => {
    const backend = await openScreen(route);
    const comeBackTo = async (gone: [string?, unknown?]) => {
      backend.answers[from] = async (call) => changed(await resources[from]!(call), gone);
      await turnApp('background');
      await after(3600_000);
      await turnApp('active');
    };
    const isOn = () => {
      let option = screen.getAllByText(choice)[0]!;
      while (!option.props.accessibilityState) option = option.parent!;
      const { selected, checked } = option.props.accessibilityState;
      return selected ?? checked;
    };
    expect(isOn()).toBe(true);
    await comeBackTo([]);
    expect(isOn()).toBe(true);
    await comeBackTo(row);
    if (route === 'insurance') await tap('我已阅读并同意');
    await tap(button);
    expect(toasts().at(-1)).toBe(told);
  },
);
