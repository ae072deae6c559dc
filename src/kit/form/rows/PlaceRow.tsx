import type { Navigation } from '../../../services/navigation';
import { AddressMapChooser } from '../../map/AddressMapChooser';
import type { HeldAddress, MapAddress } from '../../map/places';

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
}

/** A row for an address that is found on a map. */
export const PlaceRow = ({ label, onChange, hasStreet, numberOfLines, ...row }: PlaceRowProps) => (
  <AddressMapChooser
    {...row}
    leftText={label}
    needAddress={hasStreet}
    rightNumberOfLines={numberOfLines}
    onAddressChanged={onChange}
  />
);
