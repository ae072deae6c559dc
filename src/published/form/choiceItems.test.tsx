/*
 * Checks the components that let a user choose among options: the form line, the grid sheet, the
 * chip grid and the choice panel. Most tests draw a component, tap chips by their text and compare
 * what was reported or is marked. The sheet tests run on a simulated phone, because an Android
 * host may draw the sheet in place of the app. They share one call log, which is emptied before
 * each of them.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { OverlayHost } from '../../look/layer/overlay';
import { LatticePickerItem } from './LatticePickerItem';
import { SelectBoxFormLine, type SelectBoxFormLineProps } from './SelectBoxFormLine';
import { SelectBoxGrid, type SelectBoxGridProps } from '../../kit/form/items/SelectBoxGrid';
import { SelectView } from './SelectView';

/**
 * Values are strings, "1" for 选项1 and so on; the tests pass numbers where they want to check loose
 * matching.
 */
const options = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    text: `选项${index + 1}`,
    value: `${index + 1}`,
  }));
/**
 * Matches only texts that begin with 选项, so extra chips such as 添加 or 不限 are not counted.
 */
const chips = () => screen.queryAllByText(/^选项/).map((chip) => chip.props.children);
/**
 * Reads the marks from the accessibility state, not from colours. Each marked button must hold
 * exactly one text, or `getByText` throws.
 */
const chosen = () =>
  screen
    .queryAllByRole('button', { selected: true })
    .map((chip) => within(chip).getByText(/./).props.children);

describe('form line', () => {
  const line = (props: Partial<SelectBoxFormLineProps>) => (
    <SelectBoxFormLine outWidth={360} dataSource={options(6)} {...props} />
  );

  // A choice may be named by value, with 2 and "2" being equal, or by text, and a list may mix
  // plain values with option objects. An unknown value marks nothing. In the last row the option's
  // own `checked: false` wins over the `value` that names it.
  test.each([
    [{ value: '2' }, ['选项2']],
    [{ value: 2 }, ['选项2']],
    [{ value: '选项2' }, ['选项2']],
    [{ value: '9' }, []],
    [{ value: '2', needSelectState: false }, []],
    [{ value: ['2', { text: '', value: 3 }], needMulitChoose: true }, ['选项2', '选项3']],
    [{ value: ['选项2'], needMulitChoose: true, usedTextKeyCheck: true }, ['选项2']],
    [{ value: '1', dataSource: [{ text: '甲', value: 1, checked: false }] }, []],
  ])('%j shows %j as chosen', (props, shown) => {
    render(line(props));
    expect(chosen()).toEqual(shown);
  });

  // Starting from 1, the taps give [1, 2] and then [2], hence the lengths 2 and 1. The next
  // drawing passes a new array with the same content, which must not undo the taps; only different
  // content replaces the choice.
  test('the choice stays while its owner passes equal lists, and follows a new value', async () => {
    const onMulitSelect = jest.fn();
    const several = (value: string[]) => line({ needMulitChoose: true, value, onMulitSelect });
    render(several(['1']));
    await tap('选项2');
    await tap('选项1');
    expect(onMulitSelect.mock.calls.map(([list]) => list.length)).toEqual([2, 1]);
    screen.rerender(several(['1']));
    expect(chosen()).toEqual(['选项2']);
    screen.rerender(several(['4']));
    expect(chosen()).toEqual(['选项4']);
  });

  // An unknown value and an empty one differ: "9" matches no option and leaves the old mark
  // standing, while an empty value removes it.
  test.each(['', null, undefined])(
    'a value that its owner clears to %j clears the mark',
    (none) => {
      render(line({ value: '1' }));
      screen.rerender(line({ value: '9' }));
      expect(chosen()).toEqual(['选项1']);
      screen.rerender(line({ value: none }));
      expect(chosen()).toEqual([]);
    },
  );

  // The fixed `outWidth` of 360 makes the length of a row predictable: four of the six chips fit.
  // The add chip appears only once the line is unfolded.
  test('folded it shows one row, unfolded all chips and the add chip', async () => {
    render(line({ needExpansionBtn: true, needAddBtn: true }));
    expect([chips().length, screen.queryByText('+ 添加')]).toEqual([4, null]);
    await tap('展开');
    expect([chips().length, !!screen.queryByText('+ 添加')]).toEqual([6, true]);
  });
});

describe('grid sheet', () => {
  // Records reports and cancels in one list, so that the tests can check their order too.
  const calls: string[] = [];
  const sheet = (props: Partial<SelectBoxGridProps>) => (
    <>
      <SelectBoxGrid
        visible
        dataSource={options(5)}
        onSelect={(list) => calls.push(list.map(({ text }: { text: string }) => text).join())}
        onCancel={() => calls.push('cancel')}
        {...props}
      />
      <OverlayHost />
    </>
  );
  // iOS is the base because there the app draws the sheet itself. The log is emptied in place,
  // since the handlers above hold on to this very array.
  beforeEach(() => {
    startPhone('ios');
    calls.length = 0;
  });

  // The owner hears `onCancel` first even though something was chosen, so a cancel does not mean
  // that no choice follows.
  test('a single choice closes the sheet, then reports', async () => {
    render(sheet({}));
    await tap('选项3');
    expect(calls).toEqual(['cancel', '选项3']);
  });

  // The third tap is refused with a message and leaves 1 and 2 chosen; taking 1 back leaves 2.
  // Unlike a single choice, confirming reports without a cancel.
  test('several choices stop at the limit and are reported by "确定"', async () => {
    render(sheet({ type: 'multiple', selectLimitSize: 2 }));
    for (const text of ['选项1', '选项2', '选项3']) await tap(text);
    expect(toasts().at(-1)).toBe('最多可以选择2个');
    await tap('选项1');
    await tap('确定');
    expect(calls).toEqual(['选项2']);
  });

  // No limit is given here, and the message names 1: the list has two entries, but one of them
  // only opens the input. As 选项1 is already held, the dialog must not open.
  test('the limit is told before anything is typed', async () => {
    const custom = [{ matchValue: '-999', title: '自定义' }];
    const dataSource = [...options(1), { text: '添加', value: -999 }];
    const sheetProps = { dataSource, customDataHandlerConfig: custom, value: options(1) };
    render(sheet({ ...sheetProps, type: 'multiple' }));
    await tap('添加');
    expect(toasts().at(-1)).toBe('最多可以选择1个');
    expect(calls).toEqual([]);
  });

  // Opening the input closes the sheet in both modes. The typed entry is reported with an empty
  // value, behind what was held.
  test.each([
    ['single', []],
    ['multiple', [{ text: '选项1', value: '1' }]],
  ] as const)('what is typed joins a %s choice and is reported at once', async (type, held) => {
    const typed = jest.fn();
    const custom = [{ matchValue: '-999', title: '自定义', maxInputLength: 3 }];
    const dataSource = [...options(2), { text: '添加', value: -999 }];
    const sheetProps = { dataSource, customDataHandlerConfig: custom, onSelect: typed };
    render(sheet({ ...sheetProps, type, value: held, selectLimitSize: 2 }));
    await tap('添加');
    expect(calls).toEqual(['cancel']);
    fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '  ');
    // The multiple sheet may have a 确定 of its own, so the last one on screen is taken as the
    // dialog's.
    await tap(screen.getAllByText('确定').at(-1)!);
    expect(toasts().at(-1)).toBe('输入不能为空');
    fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '带娃');
    await tap(screen.getAllByText('确定').at(-1)!);
    expect(typed.mock.calls).toEqual([[[...held, { text: '带娃', value: '' }]]]);
    // The typed entry is drawn before the held one, though it is reported after it.
    expect(chosen()).toEqual(['带娃', ...held.map(({ text }) => text)]);
  });

  // The host draws the sheet from 2.0.5 on, but with a long-press handler 2.0.5 is not enough and
  // 2.0.7 is. `usedRN` keeps the drawing in the app whatever the host can do.
  test.each([
    ['2.0.2', {}, false],
    ['2.0.5', {}, true],
    ['2.0.5', { usedRN: true }, false],
    ['2.0.5', { onLongPress: () => {} }, false],
    ['2.0.7', { onLongPress: () => {} }, true],
  ])('an Android host %s with %j draws it: %s', async (version, props, isHosts) => {
    startPhone('android', { version, package: 'default' });
    phone.answers['extra.showChoosePicker'] = { value: [] };
    render(sheet(props));
    // Lets the pending promises settle, so that the host's answer has been handled before the
    // checks.
    await act(async () => {});
    expect(phone.callsOf('extra.showChoosePicker')).toHaveLength(Number(isHosts));
    expect(chips()).toHaveLength(isHosts ? 0 : 5);
  });

  test('a host that tells nothing of a closed sheet leaves its owner free to open it again', async () => {
    startPhone('android');
    // This promise never settles, so the cancel has to come without waiting for the host.
    phone.answers['extra.showChoosePicker'] = () => new Promise(() => {});
    render(sheet({}));
    await act(async () => {});
    expect(calls).toEqual(['cancel']);
  });

  // The host returns bare text and value, with 2 where the list has "2". The owner must get its
  // own option back, including fields such as `id` that the host did not return. An entry marked
  // "typed" gets an empty value, and no answer counts as an empty choice.
  test.each([
    [[{ text: '选项2', value: 2 }], [{ text: '选项2', value: '2', id: 7 }]],
    [
      [
        { text: '收纳', value: 'typed' },
        { text: '选项2', value: 2 },
      ],
      [
        { text: '收纳', value: '' },
        { text: '选项2', value: '2', id: 7 },
      ],
    ],
    [undefined, []],
  ])('the host’s answer %j is reported as %j', async (answer, reported) => {
    startPhone('android');
    phone.answers['extra.showChoosePicker'] = { value: answer };
    const onSelect = jest.fn();
    const dataSource = [{ text: '选项2', value: '2', id: 7 }];
    render(sheet({ dataSource, onSelect }));
    await act(async () => {});
    expect(calls).toEqual(['cancel']);
    expect(onSelect.mock.calls).toEqual([[reported]]);
  });
});

// No `value` is passed at first, so the grid keeps the choice itself: one chip, then all twelve,
// then none, as the second 全选 drops everything.
test('the chip grid folds after nine, and takes and drops all', async () => {
  const onSelect = jest.fn();
  const dataSource = options(12);
  const extraButton = [{ text: '不限' }];
  const grid = { title: '技能', dataSource, onSelect, extraButton };
  render(<LatticePickerItem {...grid} needExpandBtn />);
  expect([chips().length, screen.queryByText('不限')]).toEqual([9, null]);
  await tap('展开更多选项');
  expect([chips().length, !!screen.queryByText('不限')]).toEqual([12, true]);
  await tap('选项12');
  await tap('全选');
  await tap('全选');
  expect(onSelect.mock.calls).toEqual([[[dataSource[11]]], [dataSource], [[]]]);

  // In single mode a tap on the chip that is already chosen reports it again instead of clearing
  // it.
  screen.rerender(<LatticePickerItem {...grid} type="single" value={[dataSource[1]!]} />);
  await tap('选项2');
  expect(onSelect).toHaveBeenLastCalledWith([dataSource[1]]);
});

// Drawing must not throw on null lists, titles, texts or choices. `usedRN` makes sure that the app
// draws the grid.
test('options without a list, a text or a choice draw an empty choice', async () => {
  const none = { dataSource: null, value: null, onSelect: jest.fn() };
  render(
    <>
      <LatticePickerItem {...none} title="技能" />
      <SelectBoxFormLine {...none} />
      <SelectBoxGrid {...none} visible usedRN onCancel={jest.fn()} />
      <SelectView listSource={null} lsIndex={null} />
      <SelectView type="lattice" latticeSource={[{ title: null, items: null }]} laIndex={null} />
      <SelectView listSource={[{ text: null }]} />
    </>,
  );
  await tap('全选');
  expect(none.onSelect).toHaveBeenCalledWith([]);
  expect(chosen()).toEqual([]);
});

// Each report holds one list per group, and a tap alters only its own group's list.
test('a group of the choice panel changes alone', async () => {
  const [first, second, third] = options(3);
  const onLatticeSelect = jest.fn();
  const groups = [{ items: [first!] }, { multiple: true, items: [second!, third!] }];
  const panel = { type: 'lattice', latticeSource: groups, onLatticeSelect };
  render(<SelectView {...panel} />);
  await tap('选项2');
  // From here the owner's `laIndex` is the base of every tap. It is not updated after 选项3, so
  // tapping 选项2 removes it from [second] and leaves an empty list, not [third].
  screen.rerender(<SelectView {...panel} laIndex={[[first!], [second!]]} />);
  await tap('选项3');
  await tap('选项2');
  expect(onLatticeSelect.mock.calls.map(([chosenNow]) => chosenNow)).toEqual([
    [[], [second]],
    [[first], [second, third]],
    [[first], []],
  ]);
});
