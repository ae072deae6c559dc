import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Card } from '../../../kit/Card';
import { Icon } from '../../../look/Icon';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { Text } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/isSame';
import { leaveWith, type ScreenProps } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryAddresses } from '../../clients/api';

/** Chooses where an appointment takes place. */
export function CustomerAddressSelect({ navigation, route }: ScreenProps<'CustomerAddressSelect'>) {
  const { customerId, selectAddress, addressCallback } = route.params;
  const pages = usePages(customerId ? { customerId } : undefined, queryAddresses);
  const { refresh } = pages;
  useFocusEffect(
    useCallback(() => {
      refresh(true);
    }, [refresh]),
  );
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}

        renderItem={(address) => (
          <Card
            style={styles.card}
            onPress={() => leaveWith(navigation, () => addressCallback?.(address))}
          >
            <View style={styles.texts}>
              <Text numberOfLines={1} style={viewStyle.text.title}>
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
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          {
            text: '新建地址',
            click: () => pageTool.navigate(navigation, 'NewAddress', { id: customerId }),
          },
        ]}
      />
    </View>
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
