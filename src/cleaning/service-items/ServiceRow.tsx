import { StyleSheet, View } from 'react-native';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import type { ServiceItem } from './records';

/** The back end's codes: of placements, which have no price, and of services sold by the unit. */
const PLACEMENT_CODE = 101;
const UNIT_CODE = 102;

function summaryOf({ itemId, sellingPoint, minSalePrice, unitName }: ServiceItem): string {
  if (isSame(itemId, PLACEMENT_CODE)) return sellingPoint || '无';
  if (!Number(minSalePrice)) return '无';
  const price = yuanOf(minSalePrice);
  if (!isSame(itemId, UNIT_CODE)) return `${price}元`;
  return unitName ? `${price}元/${unitName}` : price;
}

interface ServiceRowProps {
  item: ServiceItem;
  onSwitch: (item: ServiceItem) => void;
}

/** A service of the company, with the switch that puts it on sale. */
export const ServiceRow = ({ item, onSwitch }: ServiceRowProps) => (
  <View style={styles.row}>
    <Image source={{ uri: item.icon || item.bgPicUrl || '' }} style={styles.picture} />
    <SwitchBtn
      titleCustom={
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
          {isSame(item.showCateId, 1) && (
            <View style={styles.tag}>
              <Text style={styles.tagText}>家政</Text>
            </View>
          )}
        </View>
      }
      customViceTitle={
        <View style={styles.summary}>
          <Icon
            iconCode={isSame(item.itemId, PLACEMENT_CODE) ? glyphs.comment : glyphs.label}
            style={styles.glyph}
          />
          <Text numberOfLines={1} style={styles.summaryText}>
            {summaryOf(item)}
          </Text>
        </View>
      }
      switchStatus={isSame(item.state, 1)}
      switch={() => onSwitch(item)}
      style={styles.texts}
    />
  </View>
);

const { text, space, radius, font, background, colours } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.edge,
    backgroundColor: background.white,
  },
  picture: { width: 56, height: 56, borderRadius: 28 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.row, flexShrink: 1 },
  tag: { paddingHorizontal: 6, borderRadius: radius.tag, backgroundColor: colours.orangeTag },
  tagText: { ...text.tag, color: font.color.orange },
  summary: { flexDirection: 'row', alignItems: 'center', height: 35, columnGap: space.line },
  glyph: { fontSize: 14, color: font.color.c999 },
  summaryText: { ...text.body, flex: 1, color: font.color.c666 },
});
