import type { ChoosePickerType } from '../enums';
import type { PickerData, PickerValue } from '../values/pickerData';

interface DateWheels {
  title?: string;
  /** Which wheels turn; or 0 or 1 for each of year, month, day, hour, minute and second. */
  mode?: 'date' | 'datetime' | 'time' | '1-1-0-0-0-0';
  /** Of the answer, such as "YYYY-MM-DD HH:mm". */
  format?: string;
  /** "YYYY-MM-DD HH:mm:ss" or a day. */
  minDate?: string;
  maxDate?: string;
  value?: string;
  /** A button that is itself an answer, such as "至今". */
  titleBtnValue?: string;
}

export interface Wheels {
  title?: string;
  selectedValue?: readonly PickerValue[];
  pickerData?: PickerData;
  /** Fields for values that are on no wheel: their number, what stands after each, and titles. */
  needInput?: number;
  unit?: string;
  optionsTitle?: readonly string[];
}

interface Grid {
  title?: string;
  /** 0 for one choice, 1 for several. */
  selectType: 0 | 1;
  dataSource: readonly object[];
  value?: unknown;
  /** Columns. */
  lineShowNum?: number;
  /** Most choices. */
  selectLimitSize?: number;
  needOkBtn?: boolean;
  needTick?: boolean;
  needCheckPre?: boolean;
  needLongPress: boolean;
  /** Cells that ask for a typed value of their own. */
  customDataHandlerConfig?: unknown;
}

interface List {
  title?: string;
  dataSource: readonly { text: string; value?: unknown }[];
  /** Holds the chosen entry, or nothing. */
  value: readonly { text?: string }[];
  needTick?: boolean;
}

interface Menu {
  /** From the right and from the top of the screen. */
  offsetX: number;
  offsetY: number;
  menuItems: readonly { text: string; textColor?: unknown; icon: string; iconColor?: unknown }[];
}

/**
 * What an Android host is asked to let the user choose, and what it answers as `value`:
 * - 1, a date: its text; with `doubleTime` {startTime, endTime}
 * - 2, wheels: the value of the only one, or a list
 * - 3, a grid: the list of chosen entries; for a long press `longPressSelectValue` in its place
 * - 4, a list: a list with the chosen entry
 * - 5, a menu: the text of the chosen entry
 */
export type HostPicker = { data: readonly unknown[] } & (
  | {
      type: typeof ChoosePickerType.DATE;
      config: DateWheels & { doubleTime?: boolean; doubleTimeConfig?: DateWheels };
    }
  | { type: typeof ChoosePickerType.LIST_DATA; config: Wheels }
  | { type: typeof ChoosePickerType.SELECT_BOX; config: Grid }
  | { type: typeof ChoosePickerType.SELECT_LIST; config: List }
  | { type: typeof ChoosePickerType.SELECT_MENU; config: Menu }
);
