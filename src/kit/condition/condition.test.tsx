/*
 * Tests the condition bar as the module draws it and as the Android host does, then the floating
 * publish button. `Bar` plays the owner: it keeps the list and feeds each new one back, so later
 * taps build on earlier choices. In the Android tests the host view is mocked, its commands are
 * collected in `told`, and choices are sent as host events.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { hostTells } from '../../../simulator/phone/hostTells';
import { tap } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import * as hostViews from '../../services/nativeAPI/hostView';
import { withHostChoice, type ConditionItem } from './conditions';
import { PublishMergeOrderBtn } from '../buttons/PublishMergeOrderBtn';
import { SearchBarSelect, type SearchBarSelectProps } from './SearchBarSelect';

/**
 * The value is the position: "异常", "正常", "正常" get 0, 1 and 2, so equal texts still differ by
 * value.
 */
const optionsOf = (...texts: string[]) => texts.map((text, value) => ({ text, value }));
/**
 * One tab of each kind: with "全部", without it, grouped, and handled by the owner. As a function it
 * gives each `Bar` a fresh list.
 */
const conditions = (): ConditionItem[] => [
  { name: '保险状态', items: optionsOf('异常', '正常', '正常') },
  { name: '排序', needAllItem: false, items: optionsOf('从新到旧', '从旧到新') },
  {
    name: '跟进',
    items: [],
    mulitItems: [{ groupName: '时间', items: optionsOf('今天') }],
  },
  { name: '更多', items: optionsOf('甲'), selectType: 'more' },
];

const onSelectChange = jest.fn();
const otherSelect = jest.fn();

function Bar(props: Partial<SearchBarSelectProps>) {
  const [held, setHeld] = useState(conditions);
  return (
    <SearchBarSelect
      {...props}
      searchConditionItemData={held}
      otherSelect={otherSelect}
      onSelectChange={(next) => {
        // Only the chosen texts are recorded, one place for each tab, undefined where nothing is
        // chosen.
        onSelectChange(next.map(({ selectedItem }) => selectedItem?.text));
        setHeld([...next]);
      }}
    />
  );
}

const isShown = (text: string) => !!screen.queryByText(text);

beforeEach(() => {
  startPhone('ios');
  // The mocks are shared by the tests, so calls left over would spoil the counts.
  jest.clearAllMocks();
});

test('a tab opens its options, another tab changes them, and a choice closes them', async () => {
  render(<Bar needCheckedText />);
  await tap('保险状态');
  expect(isShown('全部')).toBe(true);
  await tap('排序');
  // "全部" is gone because this tab sets `needAllItem` to false, "正常" because the rows were
  // replaced.
  expect([isShown('全部'), isShown('正常')]).toEqual([false, false]);
  await tap('从旧到新');
  expect(isShown('从新到旧')).toBe(false);
  expect(onSelectChange).toHaveBeenLastCalledWith([undefined, '从旧到新', undefined, undefined]);

  await tap('跟进');
  await tap('今天');
  // The first tap hit the chip and closed the panel. The tab now reads "今天" itself, so this one
  // opens the panel again and the group's title shows.
  await tap('今天');
  expect(isShown('时间')).toBe(true);
  // Hits the tab of the earlier choice, which shows that choice as its text.
  await tap('从旧到新');
  await tap('保险状态');
  await tap('保险状态');
  expect(isShown('异常')).toBe(false);
  await tap('保险状态');
  await tap('关闭');
  expect(isShown('异常')).toBe(false);
  // Two choices were made, "从旧到新" and "今天"; opening and closing tell the owner nothing.
  expect(onSelectChange).toHaveBeenCalledTimes(2);
});

test('a tab that its owner handles closes the panel of another', async () => {
  render(<Bar />);
  await tap('保险状态');
  await tap('更多');
  expect(isShown('异常')).toBe(false);
  // The tab has an item, yet its `selectType` keeps a panel from opening.
  expect(isShown('甲')).toBe(false);
  expect(otherSelect).toHaveBeenCalledWith('more', expect.any(Function));
});

describe('the bar of the Android host', () => {
  const told = jest.fn();
  // `act` lets the new list settle in `Bar` before the next choice is sent.
  const choose = (event: object) => act(() => hostTells('onPopTabSet', event));

  beforeEach(() => {
    startPhone('android');
    jest.spyOn(hostViews, 'hostView').mockReturnValue(View as never);
    // True means the command was taken; anything falsy would bring up the module's own bar.
    jest.spyOn(hostViews, 'tellView').mockImplementation((_view, ...command) => {
      told(...command);
      return true;
    });
  });
  afterEach(() => jest.restoreAllMocks());

  test('gets the conditions and tells the choices', () => {
    render(<Bar bodyAmendTop={6} />);
    // The start runs once, on mounting, with 50 + 6 = 56 as the top.
    expect(told.mock.calls).toEqual([
      [
        'init',
        56,
        [
          expect.objectContaining({ groupName: '保险状态', type: 'single', selectType: 1 }),
          expect.objectContaining({ dataItems: optionsOf('从新到旧', '从旧到新') }),
          {
            groupName: '跟进',
            type: 'sort',
            selectType: 2,
            dataItems: [{ groupName: '时间', dataItems: optionsOf('今天') }],
          },
          expect.objectContaining({ groupName: '更多' }),
        ],
      ],
    ]);
    // This condition has no items of its own, so the option is looked up in its groups.
    choose({ groupIndex: 2, text: '今天', value: 0 });
    choose({ groupIndex: 0, text: '正常', value: 1 });
    // An unknown text leaves "正常" chosen, and the index -1 below touches no tab, but both still
    // tell the owner.
    choose({ groupIndex: 0, text: '没有这一项' });
    choose({ groupIndex: -1 });
    expect(onSelectChange).toHaveBeenLastCalledWith(['正常', undefined, '今天', undefined]);
    // "全部" clears the choice of its tab and leaves the others alone.
    choose({ groupIndex: 0, text: '全部', value: -1 });
    expect(onSelectChange).toHaveBeenLastCalledWith([undefined, undefined, '今天', undefined]);

    choose({ groupIndex: 3, text: '' });
    // The five calls come from the choices before; the tab with a `selectType` adds none.
    expect(onSelectChange).toHaveBeenCalledTimes(5);
    // The second argument is the callback that gives the tab its title.
    otherSelect.mock.calls[0][1]('已选');
    expect(told).toHaveBeenLastCalledWith('settingTabName', 3, '已选');
  });

  test('tells two colleagues of one name apart', () => {
    const held: ConditionItem[] = [{ name: '跟进人', items: optionsOf('王丽', '王丽') }];
    const [chosen] = withHostChoice(held, { groupIndex: 0, text: '王丽', value: 0 });
    // Without the comparison by value the last match, with value 1, would be taken.
    expect(chosen!.selectedItem).toEqual({ text: '王丽', value: 0 });
  });

  test('waits for an owner that starts it itself', () => {
    const manualInit = jest.fn();
    render(<Bar manualInit={manualInit} />);
    expect(told).not.toHaveBeenCalled();
    // The list passed here takes the place of the owner's, and without `bodyAmendTop` the top is
    // 50.
    manualInit.mock.calls[0][0]([{ name: '新条件', items: [] }]);
    expect(told).toHaveBeenCalledWith('init', 50, [
      expect.objectContaining({ groupName: '新条件' }),
    ]);
  });

  // Each row holds a name, what to set up before rendering, and whether the failure arrives as an
  // event.
  test.each([
    ['is not drawn', () => jest.spyOn(hostViews, 'tellView').mockReturnValue(false), false],
    [
      'refuses its start',
      () =>
        jest.spyOn(hostViews, 'tellView').mockImplementation(() => {
          throw new Error();
        }),
      false,
    ],
    ['reports an error', () => {}, true],
  ])("gives way to the module's own when it %s", async (_, fail, isReported) => {
    // Has to come before the render, because mounting already starts the bar.
    fail();
    render(<Bar />);
    if (isReported) act(() => hostTells('onPopTabSetInitError'));
    await tap('保险状态');
    expect(isShown('异常')).toBe(true);
  });
});

test('the floating button publishes a merged order, or does what its owner gives', async () => {
  startPhone('android');
  const navigation = { navigate: jest.fn() };
  const click = jest.fn();
  render(<PublishMergeOrderBtn navigation={navigation} config={{ name: '创建合同', click }} />);
  await tap('创建合同');
  expect(click).toHaveBeenCalledTimes(1);
  // The owner's own action replaces the default one, its usage events included.
  expect(phone.callsOf('Umeng.onEventWithMap')).toEqual([]);

  // Without a config the same button falls back to publishing and records two events.
  screen.rerender(<PublishMergeOrderBtn navigation={navigation} />);
  await tap('发布合单');
  expect(navigation.navigate).toHaveBeenCalledWith('THPublish', undefined, expect.anything());
  expect(phone.callsOf('Umeng.onEventWithMap')).toEqual([
    ['THPublish', {}],
    ['publishHedanClick', {}],
  ]);
});
