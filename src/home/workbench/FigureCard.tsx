import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import { yuanOf } from '../../services/money';
import type { Figures, Period } from './api';

interface FigureCardProps {
  period: Period;
  onPeriod: (period: Period) => void;
  /** Missing while they are not known. */
  figures?: Figures;
  /** Fen. Missing while it is not known. */
  balance?: number | null;
  /** Gets the page of the statistics. */
  onFigures: (page: number) => void;
  onBalance: () => void;
}

const periods: [Period, string][] = [
  [1, '今日'],
  [2, '本周'],
  [3, '本月'],
];

const joined = (...counts: (number | null | undefined)[]) =>
  counts.map((count) => count || 0).join('/');

/** How the company does: visits and records of a period, and what is on its account. */
export function FigureCard({
  period,
  onPeriod,
  figures,
  balance,
  onFigures,
  onBalance,
}: FigureCardProps) {
  const { callPhoneCount, feedbackCount, browseCount, auntCount, clueCount, orderCount } =
    figures ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.title}>最近数据</Text>
        <View style={styles.periods}>
          {periods.map(([value, text]) => {
            const isChosen = value === period;
            return (
              <TouchableOpacity
                key={value}
                accessibilityRole="tab"
                accessibilityLabel={text}
                accessibilityState={{ selected: isChosen }}
                hitSlop={{ top: 9, bottom: 9 }}
                style={[styles.period, isChosen && styles.chosen]}
                onPress={() => onPeriod(value)}
              >
                <Text style={[styles.periodText, isChosen && styles.chosenText]}>{text}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
      </View>
      <View style={styles.figures}>
        <Figure
          text={joined(callPhoneCount, feedbackCount, browseCount)}
          caption="电话/留言/浏览"
          isKnown={!!figures}
          onPress={() => onFigures(4)}
        />
        <Figure
          text={joined(auntCount, clueCount, orderCount)}
          caption={`${getAuntCallName()}/客户/合同`}
          isKnown={!!figures}
          onPress={() => onFigures(2)}
        />
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.balance} onPress={onBalance}>
        <Text style={styles.balanceText}>
          账户余额{' '}
          <Text style={[styles.amount, balance === undefined && styles.unknown]}>
            {balance ? yuanOf(balance, 2) : '0'}
          </Text>
          元
        </Text>
        <Icon iconCode={glyphs.arrow} style={styles.arrow} />
      </TouchableOpacity>
    </View>
  );
}

interface FigureProps {
  text: string;
  caption: string;
  isKnown: boolean;
  onPress: () => void;
}

const Figure = ({ text, caption, isKnown, onPress }: FigureProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.figure} onPress={onPress}>
    <Text
      style={[styles.counts, !isKnown && styles.unknown]}
      numberOfLines={1}
      adjustsFontSizeToFit
    >
      {text}
    </Text>
    <View style={styles.caption}>
      <Text style={styles.captionText} numberOfLines={1}>
        {caption}
      </Text>
      <Icon iconCode={glyphs.smallArrow} style={styles.smallArrow} />
    </View>
  </TouchableOpacity>
);

const { main, white, c333, c666, c999, cccc } = viewStyle.font.color;

const styles = StyleSheet.create({
  card: { marginHorizontal: 11, borderRadius: 8, backgroundColor: white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingHorizontal: 12,
  },
  title: { fontSize: 16, lineHeight: 26, fontWeight: 'bold', color: c333 },
  periods: { flexDirection: 'row', borderRadius: 13, backgroundColor: '#F2F5FA' },
  period: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 26,
    borderRadius: 13,
  },
  chosen: { backgroundColor: main },
  periodText: { fontSize: 12, color: c666 },
  chosenText: { fontWeight: '600', color: white },
  figures: { flexDirection: 'row', paddingVertical: 8 },
  figure: { flex: 1, alignItems: 'center', paddingVertical: 8, paddingHorizontal: 6 },
  counts: { fontSize: 18, lineHeight: 24, fontWeight: '600', color: main },
  unknown: { color: cccc },
  caption: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  captionText: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: c999 },
  smallArrow: { fontSize: 12, color: cccc },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.border.color.light_grey,
  },
  balanceText: { fontSize: 13, color: c666 },
  amount: { fontSize: 16, fontWeight: '600', color: c333 },
  arrow: { fontSize: 16, color: cccc },
});
