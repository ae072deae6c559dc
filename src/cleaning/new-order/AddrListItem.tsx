import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { _getAddr } from '../pieces/addressText';
import type { ClientAddress } from '../../shared/address/clientAddress';

interface AddrListItemProps {
  address: ClientAddress;
  onPress: () => void;
}

/** An address to choose. */
export const AddrListItem = ({ address, onPress }: AddrListItemProps) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={styles.contact}>
      <Text numberOfLines={1} style={styles.name}>
        {address.name}
      </Text>
      <Text style={styles.phone}>{address.phone}</Text>
    </View>
    <Text style={viewStyle.text.body}>{_getAddr(address)}</Text>
  </Card>
);

const strong = { ...viewStyle.text.row, fontWeight: '500' } as const;

const styles = StyleSheet.create({
  card: { minHeight: 77 },
  contact: { flexDirection: 'row', marginBottom: viewStyle.space.gap },
  name: { ...strong, flexShrink: 1 },
  phone: { ...strong, marginLeft: 22 },
});
