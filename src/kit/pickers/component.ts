import { Keyboard } from 'react-native';
import type { DateMode } from './wheel/dateColumns';
import type { PickerData } from '../../services/values/pickerData';
import { showDatePicker } from './wheel/showDatePicker';
import { showPicker } from './wheel/showPicker';
import { dayjs } from '../../services/values/dates';
import { ChoosePickerType } from '../../services/enums';
import { callHost } from '../../services/host/hostCall';
import type { HostPicker, Wheels } from '../../services/nativeAPI/hostPickers';
import { hostDraws } from '../hostDraws';
import {
  showSelectBoxListChoosePicker,
  type SelectListConfig,
  type SelectListItem,
} from '../menus/SelectBoxList';
import { showSelectMenuPopup, type SelectMenuConfig } from '../menus/SelectMenuPopup';
import { MessageTips } from '../../services/feedback/MessageTips';
import { withoutNulls } from '../../services/values/withoutNulls';

export interface DatePickerConfig {
  mode?: DateMode;
  minDate?: string;
  maxDate?: string;
  format?: string;
  value?: string;
  title?: string;
  /** Label of a button of the host's picker that is itself an end, such as "至今". */
  titleBtnValue?: string;
  /** Asks for a start and an end; the host answers {startTime, endTime}. */
  doubleTime?: boolean;
  doubleTimeConfig?: Omit<DatePickerConfig, 'doubleTime' | 'doubleTimeConfig'>;
}

export interface SelectBoxConfig<Item = any> {
  title?: string;
  /** "single" for one choice, anything else for several. */
  type?: string;
  lineShowNum?: number;
  selectLimitSize?: number;
  dataSource: Item[];
  value?: unknown;
  needOkBtn?: boolean;
  needTick?: boolean;
  needCheckPre?: boolean;
  customDataHandlerConfig?: unknown;
  onSelect?: (value: Item[]) => void;
  onCancel?: () => void;
  onLongPress?: (item: Item) => void;
}

function askHost(picker: HostPicker) {
  // Else the keyboard would come back when the host's picker has gone.
  Keyboard.dismiss();
  return callHost('extra', 'showChoosePicker', picker);
}

const withSeconds = (date?: string) => (date?.length === 16 ? `${date}:00` : date);

function showOwnDatePicker(config: DatePickerConfig, callback: (text: string) => void) {
  if (config.doubleTime) {
    MessageTips.showTips('iOS 双段时间选择,请使用 SelectTimeRange 组件');
    return;
  }
  const { format, mode, title, value, minDate, maxDate } = withoutNulls(config);
  showDatePicker({
    mode,
    title,
    value,
    minDate,
    maxDate,
    onConfirm: (date) => callback(dayjs(date).format(format)),
  });
}

/**
 * Pickers, lists and menus: drawn by the Android host where it can, else by the module. A screen
 * comes here only for what the rows of a form, `openSheet`, `openWheels` and `openDate` do not ask.
 */
export const component = {
  /** A closed picker, and a host that fails, call nothing. */
  showChoosePicker(
    type: typeof ChoosePickerType.DATE | typeof ChoosePickerType.LIST_DATA,
    config: DatePickerConfig & Wheels,
    data: PickerData | undefined,
    callback: (value: any) => void = () => {},
  ): void {
    if (hostDraws()) {
      askHost({ type, config, data: data ?? [] }).then(
        (choice) => callback(choice?.value),
        (error) => console.warn('extra.showChoosePicker', error),
      );
    } else if (type === ChoosePickerType.DATE) {
      showOwnDatePicker(config, callback);
    } else if (type === ChoosePickerType.LIST_DATA) {
      showPicker({
        pickerTitleText: config.title || '请选择',
        pickerData: config.pickerData ?? data ?? [],
        selectedValue: config.selectedValue,
        onPickerConfirm: callback,
      });
    }
  },

  /** Gives the chosen time as text; nothing follows when the picker is closed. */
  showTimePicker(
    mode?: DateMode,
    minDate?: string,
    maxDate?: string,
    format?: string | null,
    value?: string,
  ): Promise<string> {
    const bounds = { minDate: withSeconds(minDate), maxDate: withSeconds(maxDate) };
    return new Promise((resolve) =>
      component.showChoosePicker(
        ChoosePickerType.DATE,
        { mode, ...bounds, format: format ?? 'YYYY-MM-DD HH:mm:ss', value },
        [],
        resolve,
      ),
    );
  },

  /** The chip and grid chooser of the Android host; elsewhere callers draw their own. */
  showSelectBoxByAndroid({
    type,
    onSelect,
    onCancel,
    onLongPress,
    ...config
  }: SelectBoxConfig): void {
    if (!hostDraws()) return;
    askHost({
      type: ChoosePickerType.SELECT_BOX,
      config: {
        ...config,
        selectType: type === 'single' ? 0 : 1,
        needLongPress: !!onLongPress,
      },
      data: [],
    }).then(
      (choice) => {
        if (choice?.longPressSelectValue) onLongPress?.(choice.longPressSelectValue[0]);
        else onSelect?.(choice?.value);
      },
      () => onCancel?.(),
    );
  },

  /** `useNative` lets the Android host draw the list, with its title. */
  showSelectList<Item extends SelectListItem>(
    config: SelectListConfig<Item> & { title?: string },
    useNative?: boolean,
  ): void {
    const { title, value, needTick, onSelect, onCancel } = config;
    const dataSource = config.dataSource ?? [];
    if (!useNative || !hostDraws()) {
      showSelectBoxListChoosePicker({ dataSource, value, needTick, onSelect, onCancel });
      return;
    }
    askHost({
      type: ChoosePickerType.SELECT_LIST,
      config: { title, dataSource, value: value ? [value] : [], needTick },
      data: [],
    }).then(
      (choice) => onSelect?.(choice?.value?.[0]),
      () => onCancel?.(),
    );
  },

  /** `useNative` lets the Android host draw the menu. */
  showSelectMenu(config: SelectMenuConfig, useNative?: boolean): void {
    const menuItems = config.menuItems ?? [];
    if (!useNative || !hostDraws()) {
      showSelectMenuPopup({ ...config, menuItems });
      return;
    }
    const { offsetX, offsetY } = config;
    askHost({
      type: ChoosePickerType.SELECT_MENU,
      config: {
        offsetX: Math.max(offsetX - 50, 0),
        offsetY: offsetY + 30,
        menuItems: menuItems.map(({ text, textColor, icon, iconColor }) => ({
          text,
          textColor,
          icon: String(icon ?? ''),
          iconColor,
        })),
      },
      data: [],
    }).then(
      (choice) => menuItems.find(({ text }) => text === choice?.value)?.onClick?.(),
      () => {},
    );
  },
};
