import { act, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { after, tap } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { ChoosePickerType } from '../../services/enums';
import { OverlayHost } from '../../look/layer/overlay';
import { component } from './component';

const request = () => phone.callsOf('extra.showChoosePicker')[0]?.[0] as any;

describe('showTimePicker', () => {
  test('Android: bounds to the minute get their seconds', async () => {
    startPhone('android');
    phone.answers['extra.showChoosePicker'] = { value: '2024-05-01 10:00:00' };
    const time = component.showTimePicker('datetime', '2024-01-01 08:00', '2024-12-31');
    await expect(time).resolves.toBe('2024-05-01 10:00:00');
    expect(request()).toEqual({
      type: 1,
      config: {
        mode: 'datetime',
        minDate: '2024-01-01 08:00:00',
        maxDate: '2024-12-31',
        format: 'YYYY-MM-DD HH:mm:ss',
      },
      data: [],
    });
  });

  test.each([
    ['ios', []],
    ['android', ['extra.showChoosePicker']],
  ] as const)(
    '%s without a host’s picker: own wheels; a press beside them ends it',
    async (os, lack) => {
      startPhone(os, { lack: [...lack] });
      render(<OverlayHost />);
      const onTime = jest.fn();
      const open = () =>
        act(async () => {
          component.showTimePicker('date', '', '', 'YYYY/MM/DD', '2024-05-01').then(onTime);
        });
      await open();
      await tap('关闭');
      expect(onTime).not.toHaveBeenCalled();
      await open();
      await tap('2日');
      await tap('确定');
      expect(onTime).toHaveBeenCalledWith('2024/05/02');
    },
  );

  test('a mode that there is not counts as a date, and null as no format', async () => {
    startPhone('ios');
    render(<OverlayHost />);
    const onTime = jest.fn();
    await after(500, () => {
      component.showTimePicker('YMD' as never, '', '', null, '2024-05-01').then(onTime);
    });
    await tap('确定');
    expect(onTime).toHaveBeenCalledWith('2024-05-01 00:00:00');
  });
});

test.each([
  ['android', ['extra.showChoosePicker']],
  ['ios', []],
] as const)('%s without a host’s picker shows lists on the own wheels', async (os, lack) => {
  startPhone(os, { lack: [...lack] });
  render(<OverlayHost />);
  const callback = jest.fn();
  act(() => component.showChoosePicker(ChoosePickerType.LIST_DATA, {}, ['大专', '本科'], callback));
  expect(screen.getByText('请选择')).toBeTruthy();
  await tap('确认');
  expect(callback).toHaveBeenCalledWith(['大专']);
});

describe('showSelectBoxByAndroid', () => {
  const open = async (answer: object | undefined) => {
    startPhone('android');
    if (answer) phone.answers['extra.showChoosePicker'] = answer;
    else phone.failures['extra.showChoosePicker'] = '用户取消';
    const calls = { onSelect: jest.fn(), onCancel: jest.fn(), onLongPress: jest.fn() };
    await after(0, () =>
      component.showSelectBoxByAndroid({ type: 'single', dataSource: [], ...calls }),
    );
    return calls;
  };

  test('hands each answer to its own callback', async () => {
    const chosen = [{ text: '做饭' }];
    expect((await open({ value: chosen })).onSelect).toHaveBeenCalledWith(chosen);
    expect(request().config).toEqual({ dataSource: [], selectType: 0, needLongPress: true });
    const { onLongPress, onSelect } = await open({ longPressSelectValue: chosen });
    expect(onLongPress).toHaveBeenCalledWith(chosen[0]);
    expect(onSelect).not.toHaveBeenCalled();
    expect((await open(undefined)).onCancel).toHaveBeenCalled();
  });
});

describe('showSelectMenu', () => {
  test.each([
    [80, 30],
    [30, 0],
  ])('the host gets an offset of %i as %i, and no functions', async (offsetX, sent) => {
    startPhone('android');
    phone.answers['extra.showChoosePicker'] = { value: '删除' };
    const onClick = jest.fn();
    const menuItems = [
      { text: '编辑', icon: 58914 },
      { text: '删除', onClick },
    ];
    await after(0, () => component.showSelectMenu({ menuItems, offsetX, offsetY: 100 }, true));
    expect(request().config).toEqual({
      offsetX: sent,
      offsetY: 130,
      menuItems: [
        { text: '编辑', icon: '58914' },
        { text: '删除', icon: '' },
      ],
    });
    expect(onClick).toHaveBeenCalledTimes(1);
  });
});

test('showSelectList: the host gives back the whole entry; iOS draws its own list', async () => {
  const list = { dataSource: [{ text: '最新' }, { text: '最早', value: 2 }], onSelect: jest.fn() };
  startPhone('android');
  phone.answers['extra.showChoosePicker'] = { value: [list.dataSource[1]] };
  await after(0, () => component.showSelectList(list, true));
  expect(request().config.value).toEqual([]);
  expect(list.onSelect).toHaveBeenCalledWith({ text: '最早', value: 2 });

  startPhone('ios');
  render(<OverlayHost />);
  act(() => component.showSelectList(list, true));
  await tap('最新');
  expect(list.onSelect).toHaveBeenLastCalledWith({ text: '最新' });
});

test('what the host draws takes the keyboard away first', async () => {
  startPhone('android');
  const hide = jest.spyOn(Keyboard, 'dismiss');
  component.showChoosePicker(ChoosePickerType.LIST_DATA, { pickerData: ['甲'] }, []);
  expect(hide).toHaveBeenCalledTimes(1);
  await after(0);
});
