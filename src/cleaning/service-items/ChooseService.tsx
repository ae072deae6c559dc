import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { PublicChooseBtn } from '../../kit/buttons/PublicChooseBtn';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { queryPricedProducts } from './api';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import { isChosen, isPriceChosen, togglePrice, toggleService } from './chosenServices';

/** Chooses the services that a package includes, each at some of its prices. */
export function ChooseService({ navigation, route }: ScreenProps<'ChooseService'>) {
  const { toList, excludeProductId, callback } = route.params;
  const [chosen, setChosen] = useState(toList ?? []);
  const pages = usePages({ pageSize: 20, excludeProductId }, queryPricedProducts, { quiet: true });
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        emptyText={'暂无单次项目\n请到保洁首页，点右上角“+”添加'}
        renderItem={(service) => {
          const isTicked = isChosen(chosen, service);
          const prices = service.priceList ?? [];
          return (
            <View style={styles.service}>
              <TouchableOpacity
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isTicked }}
                style={styles.row}
                onPress={() => setChosen((held) => toggleService(held, service))}
              >
                <ChoiceMark isOn={isTicked} style={styles.mark} />
                <Text numberOfLines={1} style={styles.name}>
                  {service.name}
                </Text>
              </TouchableOpacity>
              {prices.length > 1 && (
                <View style={styles.prices}>
                  {prices.map((price) => (
                    <PublicChooseBtn
                      key={price.id}
                      title={price.attrContent ?? ''}
                      checked={isPriceChosen(chosen, service, price)}
                      style={styles.price}
                      click={() => setChosen((held) => togglePrice(held, service, price))}
                    />
                  ))}
                </View>
              )}
            </View>
          );
        }}
      />
      <BottomConfirmBar onPress={() => leaveWith(navigation, () => callback?.(chosen))} />
    </View>
  );
}

const { text, space, height, background } = viewStyle;

const styles = StyleSheet.create({
  service: { paddingHorizontal: space.edge, backgroundColor: background.white },
  row: { flexDirection: 'row', alignItems: 'center', height: height.formRow },
  mark: { marginRight: space.gap },
  name: { ...text.row, flex: 1 },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.gap,
    paddingLeft: 20 + space.gap,
    paddingBottom: space.edge,
  },
  price: { minWidth: 78, maxWidth: '100%', height: height.chip, paddingHorizontal: space.gap },
});
