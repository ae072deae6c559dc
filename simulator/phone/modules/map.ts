/*
 * Opens the simulator's map picker for `view`, an operation marked for Android.
 */
import type { HostModule } from '../hostModule';
import { openMapPicker } from '../map/hostMapPicker';

export const map: HostModule<'map'> = {
  view: { on: 'android', run: openMapPicker },
};
