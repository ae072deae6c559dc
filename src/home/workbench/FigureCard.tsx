/*
 * Draws the company's figures for a chosen period and the balance of its account. It keeps no
 * state: the period, the figures and the balance come in as props, and each tap goes back out
 * through a callback, so the owner must fetch new figures when the period changes. Values not
 * known yet are drawn as dashes in a paler colour, which keeps the layout steady while they load.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { yuanOf } from '../../services/values/money';
import { BANNER_EDGE } from '../../shared/advertising/Advertising';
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

/**
 * The number is what `onPeriod` reports and what `period` is compared with; the text serves as
 * both the label and the accessible name.
 */
const periods: [Period, string][] = [
  [1, '今日'],
  [2, '本周'],
  [3, '本月'],
];

/** How the company does: visits and records of a period, and what is on its account. */
export function FigureCard({
  period,
  onPeriod,
  figures,
  balance,
  onFigures,
  onBalance,
}: FigureCardProps) {
  // Joins counts with slashes in the order given. Counts of 3, null and 12 give "3/0/12", since a
  // missing count inside known figures is zero; without figures the result is "--/--/--".
  const joined = (...counts: (keyof Figures)[]) =>
    counts.map((count) => (figures ? figures[count] || 0 : '--')).join('/');
  // The balance has three cases: undefined is not known and gives dashes, null and 0 both give a
  // plain "0", and another amount is turned from fen into yuan. Testing for undefined rather than
  // for a falsy value is what keeps an empty account apart from an unknown one.
  return (
    <Card style={styles.card}>
      <CardTitle text="最近数据">
        <View style={styles.periods}>
          {periods.map(([value, text]) => {
            // Inside this callback `text` is the period's label and hides the text styles of the
            // same name. The tab is 26 high, and the reach of 9 above and below makes 44 to touch.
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
      </CardTitle>
      <View style={styles.figures}>
        <Figure
          text={joined('callPhoneCount', 'feedbackCount', 'browseCount')}
          caption="电话/留言/浏览"
          isKnown={!!figures}
          onPress={() => onFigures(4)}
        />
        <Figure
          text={joined('auntCount', 'clueCount', 'orderCount')}
          caption={`${getAuntCallName()}/客户/合同`}
          isKnown={!!figures}
          onPress={() => onFigures(2)}
        />
      </View>
      <Line />
      <TouchableOpacity accessibilityRole="button" style={styles.balance} onPress={onBalance}>
        <Text style={text.body}>
          账户余额{' '}
          <Text style={[styles.amount, balance === undefined && styles.unknown]}>
            {balance === undefined ? '--' : balance ? yuanOf(balance, 2) : '0'}
          </Text>
          元
        </Text>
        <RowArrow />
      </TouchableOpacity>
    </Card>
  );
}

interface FigureProps {
  text: string;
  caption: string;
  /**
   * Needed beside `text`, because the dashes are text as well and the colour could not be told
   * from it.
   */
  isKnown: boolean;
  onPress: () => void;
}

/**
 * Long counts shrink to stay on one line instead of being cut, so the last number remains
 * readable.
 */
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

const { text, space, grey, height, font } = viewStyle;
const { main, white, c666 } = font.color;
/**
 * Height of the period switch. Half of it, 13, is the radius of both the track and the chosen tab,
 * which gives them matching round ends.
 */
const SWITCH = 26;

/**
 * The card has no bottom padding because the balance row, its last, brings its own height.
 */
const styles = StyleSheet.create({
  card: { marginTop: 0, marginHorizontal: BANNER_EDGE, paddingBottom: 0 },
  periods: { flexDirection: 'row', borderRadius: SWITCH / 2, backgroundColor: grey.page },
  period: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: SWITCH,
    borderRadius: SWITCH / 2,
  },
  chosen: { backgroundColor: main },
  periodText: { fontSize: 12, color: c666 },
  chosenText: { fontWeight: '600', color: white },
  figures: { flexDirection: 'row', columnGap: space.gap, paddingBottom: space.gap },
  figure: { flex: 1, alignItems: 'center', rowGap: space.line, paddingVertical: space.gap },
  counts: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: main },
  unknown: { color: grey.hint },
  caption: { flexDirection: 'row', alignItems: 'center' },
  captionText: { ...text.note, flexShrink: 1 },
  smallArrow: { fontSize: 12, color: grey.hint },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: height.bar,
  },
  amount: { fontSize: 16, fontWeight: 'bold' },
});
