import { Platform } from 'react-native';
import { ChoosePickerType } from '../../services/enums';
import type { PickerData, PickerValue } from '../../services/pickerData';
import {
  cutRegions,
  loadRegions,
  regionChain,
  regionColumns,
  type Region,
} from '../../services/regions';
import { component } from './component';
import { showPicker } from './wheel/showPicker';

const asList = <T>(value: T | T[]): T[] => (Array.isArray(value) ? value : [value]);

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
    const choose = (value: PickerValue | PickerValue[]) => resolve(asList(value));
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

/** Chooses a place by province, city and district; rejects with a text when the regions are missing. */
export async function selectNativePlace(
  names: string[] | undefined,
  withCity = true,
  withDistrict = true,
  title = '籍贯选择',
): Promise<{ area: string[]; selectDataSource: Region[] }> {
  const regions = await loadRegions();
  const level = !withCity ? 1 : withDistrict ? 3 : 2;
  return new Promise((resolve) => {
    component.showChoosePicker(
      ChoosePickerType.LIST_DATA,
      { title, selectedValue: names ?? [], pickerData: regionColumns(regions, level) },
      [],
      (value: string | string[]) => {
        const area = asList(value);
        resolve({ area, selectDataSource: regionChain(cutRegions(regions, level), area) });
      },
    );
  });
}
