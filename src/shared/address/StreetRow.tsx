import { useRef } from 'react';
import { TextRow, type TextRowProps } from '../../kit/form/rows/TextRow';

/** The part of a place that is typed, and where the map has it: nowhere is 0, 0. */
interface Street {
  address: string;
  houseNumber: string;
  longitude?: number | null;
  latitude?: number | null;
}

interface StreetRowProps extends Omit<TextRowProps, 'value' | 'onChange'> {
  value: { [Field in keyof Street]?: Street[Field] | null };
  onChange: (street: Street) => void;
}

/** Street and door of a place in one field: what is typed there replaces both. */
export function StreetRow({ value, onChange, ...row }: StreetRowProps) {
  const found = useRef(value);
  function type(text: string) {
    if (value.latitude && value.latitude !== found.current.latitude) found.current = value;
    const { address, longitude, latitude } = found.current;
    // What follows the number of the house is a door there. Another street is elsewhere.
    const isThere = text.startsWith((address ?? '').replace(/号.*/, '号'));
    onChange({
      address: text,
      houseNumber: '',
      longitude: isThere ? longitude : 0,
      latitude: isThere ? latitude : 0,
    });
  }
  return (
    <TextRow
      grows
      {...row}
      value={`${value.address ?? ''}${value.houseNumber ?? ''}`}
      onChange={type}
    />
  );
}
