import { AddressChooser } from '../../pickers/address/AddressChooser';

interface Region {
  province?: string | null;
  city?: string | null;
  district?: string | null;
}

interface RegionRowProps {
  label: string;
  required?: boolean;
  value?: Region | null;
  onChange: (region: { province: string; city: string; district: string }) => void;
}

/** A row for province, city and district, from wheels. */
export const RegionRow = ({ label, required, value, onChange }: RegionRowProps) => (
  <AddressChooser
    type="area"
    labelText={label}
    require={required}
    areaValue={[value?.province, value?.city, value?.district]}
    onSelect={({ area: [province = '', city = '', district = ''] }) =>
      onChange({ province, city, district })
    }
  />
);
