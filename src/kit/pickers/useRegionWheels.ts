import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { ChoosePickerType } from '../../services/enums';
import type { Failure } from '../../services/failure';
import type { LinkedItem, PickerValue } from '../../services/values/pickerData';
import { heldShapes, loadRegions } from '../../services/places/regions';
import { tellFailure } from '../../services/feedback/tellFailure';
import { viewStyle } from '../../look/viewStyle';
import { hostDraws } from '../hostDraws';
import { useLatest } from '../useLatest';
import { useNewest } from '../loading/useNewest';
import { component } from './component';
import { showPicker } from './wheel/showPicker';

interface RegionWheels {
  title: string;
  /** Names, province first. */
  chosen: string[];
  onChoose: (names: string[]) => void;
  /** 3 chooses down to the district, 2 down to the city. */
  level?: 2 | 3;
  /** Takes the place of the country's regions. */
  datasource?: LinkedItem[] | null;
}

/** Counts the presses that found no regions yet: the last one alone opens a picker. */
let presses = 0;

/** Has the user choose a region on linked wheels, which wait for the country's regions. */
export function useRegionWheels({ title, chosen, onChoose, level = 3, datasource }: RegionWheels) {
  const [isLoading, setLoading] = useState(false);
  const navigation = useContext(NavigationContext);
  const newest = useNewest();
  const hasOwnData = !!datasource?.length;
  // What has failed is asked again by a tap, which would wait for any load that had begun before.
  useEffect(() => {
    if (!hasOwnData && !heldShapes(level)) loadRegions().catch(() => {});
  }, [hasOwnData, level]);

  const choose = useLatest((answer: PickerValue[] | PickerValue | undefined) => {
    const names = [answer ?? []].flat().map(String);
    // A picker that had nothing to offer takes nothing away.
    if (names.length) onChoose(names);
  });
  const openPicker = useLatest(() => {
    const pickerData = hasOwnData ? datasource : (heldShapes(level)?.columns ?? []);
    if (hostDraws()) {
      const config = { title, selectedValue: chosen, pickerData };
      component.showChoosePicker(ChoosePickerType.LIST_DATA, config, [], choose);
    } else {
      showPicker({
        pickerTitleText: title,
        pickerData,
        selectedValue: chosen,
        modalColor: viewStyle.background.white_0_3,
        onPickerConfirm: choose,
      });
    }
  });
  const open = () => {
    if (hasOwnData || heldShapes(level)) return openPicker();
    const number = ++presses;
    const end = (next: () => void) => {
      setLoading(false);
      if (number === presses && navigation?.isFocused() !== false) next();
    };
    setLoading(true);
    newest(loadRegions()).then(
      () => end(openPicker),
      (failure: Failure) => failure.isStale || end(() => tellFailure(failure)),
    );
  };
  return { open, isLoading };
}
