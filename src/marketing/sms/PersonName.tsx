import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { maskedPhone } from './records';

interface PersonNameProps {
  name?: string | null;
  phone?: string | null;
  style: StyleProp<TextStyle>;
}

/** A name gives way to the digits that tell two equal ones apart. */
export const PersonName = ({ name, phone, style }: PersonNameProps) => (
  <View style={styles.line}>
    <Text numberOfLines={1} style={[style, styles.name]}>
      {name || '--'}
    </Text>
    {!!phone && <Text style={style}>{` (${maskedPhone(phone)})`}</Text>}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  name: { flexShrink: 1 },
});
