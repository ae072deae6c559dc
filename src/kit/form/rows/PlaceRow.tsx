import type { Navigation } from '../../../services/navigation/navigation';
import { addressText, type HeldAddress, type MapAddress } from '../../map/places';
import { useMapAddress } from '../../map/useMapAddress';
import { ChooseRow, type ChooseRowLooks } from './ChooseRow';

interface PlaceRowProps {
  label: string;
  required?: boolean;
  value?: HeldAddress | null;
  onChange: (place: MapAddress) => void;
  navigation: Pick<Navigation, 'navigate'>;
  placeholder?: string;
  /** Shows street and house, too. */
  hasStreet?: boolean;
  numberOfLines?: number;
  looks?: ChooseRowLooks;
}

/** A row for an address that is found on a map. */
export const PlaceRow = ({
  value,
  onChange,
  navigation,
  hasStreet = false,
  ...row
}: PlaceRowProps) => (
  <ChooseRow
    {...row}
    value={addressText(value, hasStreet).trim()}
    onPress={useMapAddress(navigation, value, onChange)}
  />
);
