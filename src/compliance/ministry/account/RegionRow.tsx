/*
 * Translates between a Region object and the three-part array of AddressChooser. Parts that a
 * choice lacks become empty strings, so a choice without a district clears the old one.
 */
import { AddressChooser } from '../../../kit/pickers/address/AddressChooser';
import type { Region } from '../records';

interface RegionRowProps {
  label: string;
  value: Region;
  onChange: (region: Region) => void;
}

/** Chooses province, city and district. */
export const RegionRow = ({ label, value, onChange }: RegionRowProps) => (
  <AddressChooser
    type="area"
    labelText={label}
    areaValue={[value.province, value.city, value.district]}
    onSelect={({ area: [province = '', city = '', district = ''] }) =>
      onChange({ province, city, district })
    }
  />
);
