import { Platform } from 'react-native';
import { ChoosePickerType } from '../services/enums';
import type { PickerData, PickerValue } from '../services/values/pickerData';
import { component } from '../kit/pickers/component';
import { showPicker } from '../kit/pickers/wheel/showPicker';

/** Chooses one item of each column; rejects when there are none. */
export function openDataChoosePicker(
  selectedValue: PickerValue[] | undefined,
  pickerData: PickerData | undefined,
  titleWord?: string,
): Promise<PickerValue[]> {
  return new Promise((resolve, reject) => {
    if (!pickerData?.length) {
      reject();
      return;
    }
    const title = titleWord ? `${titleWord}选择` : '';
    const choose = (value: PickerValue | PickerValue[]) =>
      resolve(Array.isArray(value) ? value : [value]);
    if (Platform.OS === 'android') {
      component.showChoosePicker(
        ChoosePickerType.LIST_DATA,
        { title, selectedValue: selectedValue ?? [], pickerData },
        [],
        choose,
      );
    } else {
      showPicker({
        pickerTitleText: title,
        pickerData,
        selectedValue,
        onPickerConfirm: choose,
      });
    }
  });
}
