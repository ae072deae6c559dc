import { ChoosePickerType } from '../../services/enums';
import { staleFailure } from '../../services/failure';
import { watchFront } from '../../services/navigation/navigationRef';
import {
  cutRegions,
  loadRegions,
  regionChain,
  regionColumns,
  type Region,
} from '../../services/places/regions';
import { component } from './component';

const asList = <T>(value: T | T[]): T[] => (Array.isArray(value) ? value : [value]);

/** Chooses a place by province, city and district; rejects with a text when the regions are missing. */
export async function selectNativePlace(
  names: string[] | undefined,
  withCity = true,
  withDistrict = true,
  title = '籍贯选择',
): Promise<{ area: string[]; selectDataSource: Region[] }> {
  const isHere = watchFront();
  const regions = await loadRegions();
  // Who has left meanwhile chooses nothing.
  if (!isHere()) throw staleFailure();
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
