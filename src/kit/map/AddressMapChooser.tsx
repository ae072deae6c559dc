import { useContext, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { callHost, hostOperation } from '../../services/hostCall';
import { location, type Position } from '../../services/nativeAPI/location';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/checks';
import { FormLabel, formLook, InFormRows } from '../form/formLook';
import { Icon } from '../../look/Icon';
import { isSameRecord } from '../../services/isSameRecord';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { addressOfPlace, addressText, type HeldAddress, type MapAddress } from './places';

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

/** A form row that shows an address and lets the user find it on a map. */
export function AddressMapChooser(props: AddressMapChooserProps) {
  const { value, leftText, required, placeholder = '请选择', needAddress = false } = props;
  const { ref, rightNumberOfLines = 1, navigation, onAddressChanged } = props;
  const inRows = useContext(InFormRows);
  const [given, setGiven] = useState(value);
  const [held, setHeld] = useState(value);
  const fix = useRef<Position>(undefined);
  if (!isSameRecord(given, value)) {
    setGiven(value);
    if (value) setHeld(value);
  }
  useImperativeHandle(ref, () => ({ getValue: () => held ?? '', setValue: setHeld }), [held]);

  useEffect(() => {
    if (!isEmpty(held?.latitude)) return;
    location.singleLocation(100, false).then(
      (position) => {
        fix.current = position;
      },
      () => {},
    );
    // Once, when the row appears.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const isBlank = isEmpty(addressText(value, needAddress));
  const shown = isBlank ? held : value;
  const text = addressText(shown, needAddress);
  const hasText = !isEmpty(text);

  const openHostMap = async () => {
    const coordinate = (name: 'latitude' | 'longitude') =>
      Number(held?.[name]) || fix.current?.[name] || 0;
    const start = {
      latitude: coordinate('latitude'),
      longitude: coordinate('longitude'),
      city: value?.city ?? '',
      address: value?.address ?? '',
    };
    const chosen = await callHost<MapAddress | undefined>('map', 'view', start).catch(() => {});
    if (!chosen) return;
    setHeld(chosen);
    onAddressChanged?.(chosen);
  };
  const openMap = () => {
    const { province, city, district } = shown ?? {};
    pageTool.navigate(navigation, 'MapSelect', {
      center: province ? [province, city, district].join('') : undefined,
      onAddressSelect: (place) => onAddressChanged?.(addressOfPlace(place)),
    });
  };

  const isHostDrawn = Platform.OS === 'android' && hostOperation('map', 'view');

  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[formLook.row, !inRows && styles.row, props.style]}
      onPress={isHostDrawn ? openHostMap : openMap}
    >
      <FormLabel
        text={leftText || '小区/大厦/街道'}
        mark={required && '*'}
        style={styles.label}
        textStyle={props.leftStyle}
      />
      <Text
        numberOfLines={rightNumberOfLines}
        style={[styles.text, !hasText && { color: font.color.cccc }]}
      >
        {hasText ? text : placeholder}
      </Text>
      <Icon iconCode={glyphs.arrow} style={[formLook.arrow, props.iconArrowStyle]} />
    </TouchableOpacity>
  );
}

const { font } = viewStyle;

const styles = StyleSheet.create({
  row: { height: 60, paddingHorizontal: 15 },
  label: { maxWidth: 180, marginRight: 12 },
  text: {
    flex: 1,
    fontSize: font.size.size16,
    color: font.color.c333,
    textAlign: 'right',
  },
});
