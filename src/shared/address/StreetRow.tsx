import { useRef } from 'react';
import { TextRow, type TextRowProps } from '../../kit/form/rows/TextRow';
import { withoutDoor } from './withoutDoor';

/** The part of a place that is typed, and where the map has it: nowhere is 0, 0. */
interface Street {
  address?: string | null;
  houseNumber?: string | null;
  longitude?: number | null;
  latitude?: number | null;
}

interface StreetRowProps extends Omit<TextRowProps, 'value' | 'onChange'> {
  value: Street;
  onChange: (street: Street) => void;
}

const textOf = ({ address, houseNumber }: Street) => `${address ?? ''}${houseNumber ?? ''}`;

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** What follows the number of the house is a door there. */
const streetOf = (text: string) => withoutBlanks(withoutDoor(text)).replace(/号.*/, '号');

/**
 * Whether the map has both at one place. It writes region, name and street in one, of which any
 * may be left out; whoever names a door alone means another one there.
 */
function isSameStreet(text: string, known: string): boolean {
  const street = streetOf(text);
  const isPart = withoutBlanks(known).includes(street);
  // Only a region may stand before it: 新阳光花园 is not 阳光花园.
  const start = street.indexOf(streetOf(known) || known);
  const isWhole = start >= 0 && /(^|[省市区县镇乡道])$/.test(street.slice(0, start));
  return !!text && (isPart || isWhole);
}

/** Street and door of a place in one field: what is typed there replaces both. */
export function StreetRow({ value, onChange, ...row }: StreetRowProps) {
  const found = useRef(value);
  function type(text: string) {
    if (value.latitude && value.latitude !== found.current.latitude) found.current = value;
    const { address, houseNumber, longitude, latitude } = found.current;
    // Taken back, it is no change.
    if (text === textOf(found.current)) {
      return onChange({ address, houseNumber, longitude, latitude });
    }
    const isThere = isSameStreet(text, address ?? '');
    onChange({
      address: text,
      houseNumber: '',
      longitude: isThere ? longitude : 0,
      latitude: isThere ? latitude : 0,
    });
  }
  return <TextRow grows {...row} value={textOf(value)} onChange={type} />;
}
