import { ShowPicker, HiddenPicker } from '../../src/kit/pickers/LQPicker';
import { SelectTimeRange } from '../../src/kit/pickers/SelectTimeRange';
import { showDatePicker } from '../../src/kit/pickers/wheel/showDatePicker';
import { showPicker } from '../../src/kit/pickers/wheel/showPicker';
import { SelectBoxGrid } from '../../src/kit/form/items/SelectBoxGrid';
import { dayjs } from '../../src/services/values/dates';
import { ChoosePickerType } from '../../src/services/enums';
import { showSelectBoxListChoosePicker } from '../../src/kit/menus/SelectBoxList';
import { showSelectMenuPopup } from '../../src/kit/menus/SelectMenuPopup';
import type { DatePickerConfig } from '../../src/kit/pickers/component';
import type { Wheels } from '../../src/services/nativeAPI/hostPickers';
import { showOverlay } from '../../src/look/layer/overlay';

export interface PickerRequest {
  type: ChoosePickerType;
  config: any;
}

type Answer = (value: unknown) => void;

const HOST_MENU_WIDER = 40;

function chooseDate({ title, format, ...config }: DatePickerConfig, answer: Answer) {
  showDatePicker({ ...config, title, onConfirm: (date) => answer(dayjs(date).format(format)) });
}

function chooseRange(config: DatePickerConfig, answer: Answer) {
  const { value, format, mode, titleBtnValue, doubleTimeConfig } = config;
  const text = (time: string) => (time === titleBtnValue ? time : dayjs(time).format(format));
  const layer = showOverlay(
    <SelectTimeRange
      visiable
      // The host also takes the wheels one by one: year, month, day and so on.
      type={mode?.startsWith('1-1-0') ? 'YM' : 'YMD'}
      timeRange={{ startValue: value, endValue: doubleTimeConfig?.value }}
      titleBtnValue={titleBtnValue}
      onSelect={({ start, end }) => {
        layer.remove();
        answer({ startTime: text(start), endTime: text(end) });
      }}
      onClose={() => layer.remove()}
    />,
  );
}

function chooseFromList(config: Wheels, answer: Answer) {
  const { title, pickerData = [], selectedValue, needInput, unit, optionsTitle } = config;
  // The host gives one column's choice as a bare text.
  const choose = (values: unknown[]) => answer(values.length === 1 ? values[0] : values);
  if (!needInput) {
    showPicker({ pickerTitleText: title, pickerData, selectedValue, onPickerConfirm: choose });
    return;
  }
  ShowPicker({
    pickerData: pickerData as string[],
    selectedValue,
    needInput,
    unit,
    selectDescList: optionsTitle,
    onPickerConfirm: (values) => {
      HiddenPicker();
      choose(values);
    },
    onPickerCancel: HiddenPicker,
  });
}

function chooseInGrid(config: any, settle: (answer: object) => void, cancel: () => void) {
  const { selectType, needLongPress, customDataHandlerConfig = [], ...grid } = config;
  const end = (answer?: object) => {
    layer.remove();
    if (answer) settle(answer);
    else cancel();
  };
  const select = (value: { value?: unknown }[]) => {
    const typed = customDataHandlerConfig.find((entry: { matchValue: string }) =>
      value.some((item) => item.value === entry.matchValue),
    );
    if (!typed) return end({ value });
    const text = globalThis.prompt?.(typed.title);
    const others = value.filter((item) => item.value !== typed.matchValue);
    end(text ? { value: [...others, { text, value: text }] } : undefined);
  };
  const layer = showOverlay(
    <SelectBoxGrid
      {...grid}
      visible
      usedRN
      type={selectType === 0 ? 'single' : 'multiple'}
      onSelect={select}
      onLongPress={needLongPress && ((item) => end({ longPressSelectValue: [item] }))}
      // A sheet for one choice closes before it tells the choice.
      onCancel={() => setTimeout(end)}
    />,
  );
}

/** What the Android host lets the user choose, on the module's own wheels and lists. */
export function showHostPicker({ type, config }: PickerRequest): Promise<object> {
  return new Promise((resolve, reject) => {
    const answer = (value: unknown) => resolve({ value });
    const cancel = () => reject('用户取消');
    if (type === ChoosePickerType.DATE) {
      (config.doubleTime ? chooseRange : chooseDate)(config, answer);
    } else if (type === ChoosePickerType.LIST_DATA) {
      chooseFromList(config, answer);
    } else if (type === ChoosePickerType.SELECT_BOX) {
      chooseInGrid(config, resolve, cancel);
    } else if (type === ChoosePickerType.SELECT_LIST) {
      showSelectBoxListChoosePicker({
        ...config,
        value: config.value[0],
        onSelect: (item) => answer([item]),
        onCancel: cancel,
      });
    } else {
      showSelectMenuPopup({
        ...config,
        // The host's menu is wide enough for its texts.
        offsetX: config.offsetX + HOST_MENU_WIDER,
        addWidth: HOST_MENU_WIDER,
        menuItems: config.menuItems.map((item: { text: string }) => ({
          ...item,
          onClick: () => answer(item.text),
        })),
      });
    }
  });
}
