/*
 * Shows five earnings figures on a coloured card, with a switch that hides the amounts and a way
 * to the referral settings. The card holds no state: the caller passes the figures and isHidden,
 * and acts on both presses. Each amount goes through amountText together with isHidden, so hiding
 * works in one place for all figures.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { amountText } from './amountText';
import type { EarningsSummary } from './api';

interface EarningsCardProps {
  /** Missing before the first answer. */
  earnings?: EarningsSummary | null;
  /**
   * Reaches every amount and also picks the eye sign and the checked state of the switch.
   */
  isHidden: boolean;
  /**
   * Called to hide and to show again; the caller has to flip isHidden itself.
   */
  onHide: () => void;
  onSettings: () => void;
}

/**
 * Drawn first and stretched over the whole card, so it lies beneath the texts. The card's own
 * colour is seen until the picture has come.
 */
const ground = `${settings.hosts.image}/queloresource/appimage/order_earnings_header_bg.png`;

/**
 * Pairs of caption and field of the summary, one inner list for each line of the card. The const
 * assertion keeps the field names as literals, so that reading them from the earnings is checked
 * by type. The first caption of a line is also its React key and must differ from the other
 * line's.
 */
const rows = [
  [
    ['昨日', 'yesterdayNum'],
    ['今日', 'todayNum'],
  ],
  [
    ['本月', 'thisMonthNum'],
    ['上月', 'lastMonthNum'],
    ['累计', 'totalNum'],
  ],
] as const;

/** What the company has earned with its courses. */
export const EarningsCard = ({ earnings, isHidden, onHide, onSettings }: EarningsCardProps) => (
  <View style={styles.card}>
    <Image source={{ uri: ground }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    <View style={styles.head}>
      <Text style={styles.title}>
        累计收益<Text style={styles.caption}>(元)</Text>
      </Text>
      <TouchableOpacity
        accessibilityRole="switch"
        accessibilityLabel="隐藏金额"
        accessibilityState={{ checked: isHidden }}
        hitSlop={space.edge}
        onPress={onHide}
      >
        <Icon iconCode={isHidden ? glyphs.closedEye : glyphs.eye} style={styles.glyph} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={space.edge}
        style={styles.settings}
        onPress={onSettings}
      >
        <Text style={styles.settingsText}>转介绍设置</Text>
        <RowArrow size={16} color={font.color.white} />
      </TouchableOpacity>
    </View>
    {rows.map((figures) => (
      <View key={figures[0][0]} style={styles.figures}>
        {figures.map(([caption, field]) => (
          <View key={field} style={styles.figure}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
              {amountText(earnings?.[field], isHidden)}
            </Text>
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const { text, space, radius, font } = viewStyle;

/**
 * The card clips its content, or the picture would cover the round corners. The automatic left
 * margin pushes the settings to the right end of the head.
 */
const styles = StyleSheet.create({
  card: {
    margin: space.edge,
    padding: space.edge,
    rowGap: space.edge,
    overflow: 'hidden',
    borderRadius: radius.card,
    backgroundColor: font.color.main,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  title: { ...text.title, color: font.color.white },
  glyph: { fontSize: 20, color: font.color.white },
  settings: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  settingsText: { ...text.body, color: font.color.white },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
  amount: { ...text.figure, color: font.color.white },
  caption: { ...text.note, color: font.color.white },
});
