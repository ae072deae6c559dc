import { useRegionWheels } from '../../pickers/useRegionWheels';
import { ChooseRow } from './ChooseRow';

interface Region {
  province?: string | null;
  city?: string | null;
  district?: string | null;
}

interface RegionRowProps {
  label: string;
  value?: Region | null;
  onChange: (region: { province: string; city: string; district: string }) => void;
}

/** A row for province, city and district, from wheels. */
export function RegionRow({ label, value, onChange }: RegionRowProps) {
  const chosen = [value?.province, value?.city, value?.district].flatMap((name) => name || []);
  const { open, isLoading } = useRegionWheels({
    title: `${label}选择`,
    chosen,
    onChoose: ([province = '', city = '', district = '']) => onChange({ province, city, district }),
  });
  return (
    <ChooseRow
      label={label}
      value={chosen.join(' ')}
      placeholder="请选择省市区"
      numberOfLines={2}
      isWaiting={isLoading}
      onPress={open}
    />
  );
}
