import { useImperativeHandle, useState, type Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PlaceRow } from '../../kit/form/rows';
import { addressText, type HeldAddress, type MapAddress } from '../../kit/map/places';
import { isEmpty } from '../../services/values/checks';
import { isSameRecord } from '../../services/values/isSameRecord';
import type { Navigation } from '../../services/navigation/navigation';

export interface AddressMapChooserHandle {
  /** The last address that the row was given or has chosen; the empty text before. */
  getValue: () => HeldAddress | '';
  setValue: (value: HeldAddress) => void;
}

export interface AddressMapChooserProps {
  ref?: Ref<AddressMapChooserHandle>;
  value?: HeldAddress | null;
  leftText?: string;
  leftStyle?: StyleProp<TextStyle>;
  required?: boolean;
  placeholder?: string;
  /** Shows street and house, too. */
  needAddress?: boolean;
  rightNumberOfLines?: number;
  iconArrowStyle?: StyleProp<TextStyle>;
  /** Accepted; a tap opens the chooser whatever its value. */
  editable?: boolean;
  navigation: Pick<Navigation, 'navigate'>;
  onAddressChanged?: (value: MapAddress) => void;
  style?: StyleProp<ViewStyle>;
}

/** A `PlaceRow` that keeps the address that was chosen. */
export function AddressMapChooser(props: AddressMapChooserProps) {
  const { ref, value, needAddress = false } = props;
  const [given, setGiven] = useState(value);
  const [held, setHeld] = useState(value);
  if (!isSameRecord(given, value)) {
    setGiven(value);
    if (value) setHeld(value);
  }
  useImperativeHandle(ref, () => ({ getValue: () => held ?? '', setValue: setHeld }), [held]);
  return (
    <PlaceRow
      label={props.leftText || '小区/大厦/街道'}
      required={props.required}
      placeholder={props.placeholder}
      hasStreet={needAddress}
      numberOfLines={props.rightNumberOfLines}
      navigation={props.navigation}
      value={isEmpty(addressText(value, needAddress)) ? held : value}
      onChange={(chosen) => {
        setHeld(chosen);
        props.onAddressChanged?.(chosen);
      }}
      looks={{ row: props.style, label: props.leftStyle, arrow: props.iconArrowStyle }}
    />
  );
}
