import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { TitledSheet } from '../pieces/TitledSheet';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { ServiceItem, ServicePrice } from '../service-items/records';

interface SelectPriceItemModalProps {
  visible: boolean;
  hide: () => void;
  curName: string;
  titleName?: string;
  /** Prices to choose from. */
  prices?: readonly ServicePrice[];
  unitName?: string | null;
  onChoose?: (price: ServicePrice) => void;
  /** The contents of a package, to be read. */
  contents?: ServiceItem['packagePublishRelVoList'];
}

export const priceText = (salePrice?: number | null, unitName?: string | null) =>
  salePrice ? `${yuanOf(salePrice)}元${unitName ? `/${unitName}` : ''}` : '';

/** The specifications of a service, or what a package includes. */
export function SelectPriceItemModal(props: SelectPriceItemModalProps) {
  const { visible, hide, curName, titleName = '选择规格' } = props;
  const { prices = [], unitName, onChoose, contents } = props;
  const { width, height: window } = useWindowDimensions();
  const least = Math.min(width, window * 0.6);
  const included = (contents ?? []).flatMap(({ name, unitName: unit, priceList }) =>
    (priceList ?? []).map(({ attrContent, num }) => ({
      text: [name, attrContent].filter(Boolean).join('-'),
      count: `${num ?? ''}${unit ?? ''}`,
    })),
  );
  return (
    <TitledSheet
      visible={visible}
      title={titleName}
      headHeight={60}
      style={{ minHeight: least, maxHeight: least * 1.4 }}
      onClose={hide}
    >
      <ScrollView>
        {prices.map((price) => (
          <View key={price.id}>
            <Line />
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.row}
              onPress={() => {
                hide();
                onChoose?.(price);
              }}
            >
              <ChoiceMark style={styles.mark} />
              <Text style={styles.name}>{`${curName} - ${price.attrContent ?? ''}`}</Text>
              <Text style={styles.price}>{priceText(price.salePrice, unitName)}</Text>
            </TouchableOpacity>
          </View>
        ))}
        {included.map(({ text, count }, index) => (
          <View key={index}>
            <Line />
            <View style={styles.row}>
              <Text style={styles.name}>{text}</Text>
              <Text style={viewStyle.text.body}>{count}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </TitledSheet>
  );
}

const { text: texts, space, height, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.formRow,
    paddingHorizontal: space.edge,
  },
  mark: { marginRight: space.edge },
  name: { ...texts.row, flex: 1 },
  price: { ...texts.body, marginLeft: space.gap, color: font.color.orange },
});
