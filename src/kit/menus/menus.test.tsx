import { createRef } from 'react';
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { after, tap } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import * as device from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { OverlayHost } from '../../look/layer/overlay';
import { ActionSheetModal, type ActionSheetHandle } from './ActionSheetModal';
import { componentTool } from './componentTool';
import { showSelectBoxListChoosePicker, type SelectListConfig } from './SelectBoxList';
import { showSelectMenuPopup } from './SelectMenuPopup';

/** Whether any shown view has all of this style. */
const hasView = (style: object) =>
  screen.UNSAFE_root.findAll((node) => {
    const own = StyleSheet.flatten(node.props.style) ?? {};
    return Object.entries(style).every(([key, value]) => own[key] === value);
  }).length > 0;

beforeEach(() => {
  startPhone('android');
});

describe('pop-up menu', () => {
  const onClick = jest.fn();
  const open = () =>
    act(() =>
      showSelectMenuPopup({
        offsetX: 50,
        offsetY: 30,
        addWidth: 40,
        menuItems: [{ text: '操作记录', icon: '0xe622', onClick }, { text: '删除合同' }],
      }),
    );

  test('stands by its offsets, lower below a notch', () => {
    render(<OverlayHost />);
    open();
    const left = device.device.width - 128 - 50;
    expect(hasView({ left, top: 30, width: 168 })).toBe(true);

    jest.spyOn(device, 'isHaveCatHeader').mockReturnValue(true);
    jest.spyOn(device, 'navBarToStatusBar').mockReturnValue(59);
    open();
    expect(hasView({ left, top: 89, width: 168 })).toBe(true);
    jest.restoreAllMocks();
  });

  test('a row acts, a tap beside it only closes', async () => {
    render(<OverlayHost />);
    open();
    await tap('操作记录');
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(screen.toJSON()).toBeNull();
    open();
    await tap('关闭');
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(screen.toJSON()).toBeNull();
  });
});

describe('bottom list', () => {
  const entries = (count: number) =>
    Array.from({ length: count }, (_, index) => ({ text: `第${index + 1}项`, value: index }));
  const open = (config: SelectListConfig) => {
    render(<OverlayHost />);
    act(() => showSelectBoxListChoosePicker(config));
  };

  test.each([
    [12, 308],
    [2, 88],
  ])('%d entries stand %d high', async (count, height) => {
    open({ dataSource: entries(count) });
    expect(hasView({ height })).toBe(true);
    await tap('取消');
  });

  test('marks what is chosen by its text or checked', async () => {
    const dataSource = [{ text: '全部' }, { text: '在职', checked: true }, { text: '离职' }];
    open({ dataSource, value: { text: '全部' }, needTick: true });
    const colours = dataSource.map(
      ({ text }) => StyleSheet.flatten(screen.getByText(text).props.style).color,
    );
    const { main } = viewStyle.font.color;
    expect(colours.map((colour) => colour === main)).toEqual([true, true, false]);
    expect(screen.getAllByText(String.fromCharCode(59650))).toHaveLength(2);
    await tap('取消');
  });

  test('a choice and a cancel each call their own', async () => {
    const calls = { onSelect: jest.fn(), onCancel: jest.fn() };
    const dataSource = entries(3);
    open({ dataSource, ...calls });
    await tap('第2项');
    expect(calls.onSelect).toHaveBeenCalledWith(dataSource[1]);
    expect(calls.onCancel).not.toHaveBeenCalled();
    expect(screen.toJSON()).toBeNull();

    act(() => showSelectBoxListChoosePicker({ dataSource, ...calls }));
    await tap('关闭');
    expect(calls.onCancel).toHaveBeenCalledTimes(1);
    expect(calls.onSelect).toHaveBeenCalledTimes(1);
    // Who waits for an answer gets one without entries, too.
    act(() => componentTool.showSelectList({ dataSource: [], ...calls }));
    expect(calls.onCancel).toHaveBeenCalledTimes(2);
  });
});

test('the action sheet tells the row 100 ms after it has gone', async () => {
  const sheet = createRef<ActionSheetHandle>();
  const callback = jest.fn();
  const open = () => act(() => sheet.current!.showActionSheet(['相机', '从相册选择'], callback));
  render(<ActionSheetModal ref={sheet} />);

  open();
  await tap('取消');
  expect(screen.queryByText('相机')).toBeNull();
  expect(callback).not.toHaveBeenCalled();

  open();
  await tap('从相册选择', 99);
  expect(screen.queryByText('相机')).toBeNull();
  expect(callback).not.toHaveBeenCalled();
  await after(1);
  expect(callback).toHaveBeenCalledWith(1);
});
