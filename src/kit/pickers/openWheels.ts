import { ChoosePickerType } from '../../services/enums';
import type { LinkedItem, PickerValue } from '../../services/values/pickerData';
import { hostDraws } from '../hostDraws';
import { component } from './component';
import { HiddenPicker, ShowPicker, type LQPickerProps } from './LQPicker';
import { endsOf } from './pickerChoice';

interface WheelsQuestion<Value> {
  title: string;
  /** Where the host's wheels bear another than the title and "选择". */
  hostTitle?: string;
  /** One column, or a list of independent columns. */
  columns?: readonly (Value | readonly Value[] | null | undefined)[] | null;
  chosen: PickerValue[];
  /** Number of fields for values that are on no wheel, and what stands after each. */
  typedFields?: number;
  unit?: string;
  /** Above the wheels. */
  titles?: readonly string[];
  shadeColor?: string;
}

/** Has the user choose a value of each column, on the host's wheels or the module's own. False when there are none. */
export function openWheels<Value extends PickerValue>(
  question: WheelsQuestion<Value>,
  onChoose: (values: Value[]) => void,
): boolean {
  const { title, hostTitle = `${title}选择`, columns, chosen, typedFields = 0 } = question;
  const { unit, titles = [], shadeColor } = question;
  const pickerData = (columns ?? []).map((column) => column ?? []) as LQPickerProps['pickerData'];
  if (!pickerData.flat().length) return false;
  const isRange = Array.isArray(pickerData[0]) && pickerData.length > 1;
  function choose(answer?: PickerValue[] | PickerValue) {
    // A host may answer without a choice.
    if (answer === undefined || answer === null) return;
    const values = [answer].flat();
    // A host may answer a typed range as one text.
    const isOneText = isRange && values.length === 1;
    onChoose((isOneText ? endsOf(String(values[0])) : values) as Value[]);
  }
  if (hostDraws()) {
    component.showChoosePicker(
      ChoosePickerType.LIST_DATA,
      {
        title: hostTitle,
        selectedValue: chosen,
        pickerData,
        unit,
        needInput: typedFields,
        optionsTitle: titles,
      },
      [],
      choose,
    );
  } else {
    ShowPicker({
      pickerTitleText: title,
      pickerData,
      selectedValue: chosen,
      modalColor: shadeColor,
      needInput: typedFields,
      unit,
      selectDescList: titles,
      onPickerConfirm: (answer) => {
        HiddenPicker();
        choose(answer);
      },
      onPickerCancel: HiddenPicker,
    });
  }
  return true;
}

/** The same for columns that depend on one another, such as a day and its times. */
export const openLinkedWheels = (
  title: string,
  columns: readonly LinkedItem[],
  chosen: readonly string[],
  onChoose: (values: string[]) => void,
): void =>
  component.showChoosePicker(
    ChoosePickerType.LIST_DATA,
    { title, selectedValue: chosen, pickerData: columns },
    [],
    // A host may answer without a choice.
    (values: string | string[]) => void (Array.isArray(values) && onChoose(values)),
  );
