import { StyleSheet, View } from 'react-native';
import { Card } from '../../../kit/Card';
import { glyphs } from '../../../look/glyphs';
import { Icon } from '../../../look/Icon';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { leaveWith, type ScreenProps } from '../../../services/navigation/navigation';
import { AddressList } from '../../clients/AddressList';

/** Chooses where an appointment takes place. */
export function CustomerAddressSelect({ navigation, route }: ScreenProps<'CustomerAddressSelect'>) {
  const { customerId, selectAddress, addressCallback } = route.params;
  return (
    <AddressList
      navigation={navigation}
      query={{ customerId }}
      renderItem={(address) => (
        <Card
          style={styles.card}
          onPress={() => leaveWith(navigation, () => addressCallback?.(address))}
        >
          <View style={styles.texts}>
            <Text numberOfLines={2} style={viewStyle.text.title}>
              {`${address.name ?? ''} ${address.phone ?? ''}`}
            </Text>
            <Text numberOfLines={2} style={viewStyle.text.body}>
              {`${address.address ?? ''}${address.houseNumber ?? ''}`}
            </Text>
          </View>
          {isSame(address.id, selectAddress?.id) && (
            <Icon iconCode={glyphs.tick} style={styles.tick} />
          )}
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', minHeight: 77 },
  texts: { flex: 1 },
  tick: {
    marginLeft: viewStyle.space.edge,
    fontSize: 20,
    color: viewStyle.font.color.main,
  },
});
