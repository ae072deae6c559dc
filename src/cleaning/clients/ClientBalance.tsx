/*
 * Shows a client's prepaid balance on a coloured card, split into principal and gift money, with
 * the list of entries below. The account and the entries are two separate requests that share the
 * same reload options. If the account fails with nothing to show, the whole page gives way to a
 * retry that asks for both again.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { askNobody, queryOfflineAccount, queryOfflineEntries } from './api';
import { balanceOf } from './balanceOf';
import { PriceListItem } from './PriceListItem';

/**
 * The loose comparison catches both null and undefined, while a real balance of 0 still goes
 * through yuanOf and is shown as a sum.
 */
const sumText = (fen?: number | null) => (fen == null ? '--' : yuanOf(fen, 2));

/** The sums and their entries must fit, so both are asked again at the same times. */
const together = { onlyAfterChange: true };

/** What a client has paid in advance, and how it came and went. */
export function ClientBalance({ route }: ScreenProps<'ClientBalance'>) {
  const { id } = route.params;
  // Without an id the result is null, not undefined. The card keeps the two apart: undefined means
  // not yet known, null means there is no account.
  const held = useLoad(async () => (id ? queryOfflineAccount(id) : null), [id], together);
  const entries = usePages({ userId: id }, id ? queryOfflineEntries : askNobody, together);
  const { value: account } = held;
  // An account that was loaded earlier stays on screen when a later reload fails; the error takes
  // over the page only if there is nothing to show.
  if (held.state === 'failed' && !account) {
    // Replaces the load of the account alone, since fresh sums above old entries might not add up.
    const retry = () => {
      held.load();
      entries.refresh();
    };
    return <WhyEmpty from={{ ...held, load: retry }} />;
  }
  // The fallback object lets both halves be read while the account is undefined or null.
  const { principal, giveCash } = account ?? {};
  // Each half shows '--' as long as the account is undefined. Once it is known, a missing amount
  // counts as 0, so a null account gives two zero sums, not dashes.
  const halves = [
    ['本金余额（元）', principal],
    ['赠金余额（元）', giveCash],
  ] as const;

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.card}>
        <Icon iconCode={glyphs.purse} style={styles.glyph} />
        <Text style={styles.caption}>余额（元）</Text>
        <Text style={styles.total}>{sumText(balanceOf(account))}</Text>
        <View style={styles.halves}>
          {halves.map(([caption, amount]) => (
            <View key={caption} style={styles.half}>
              <Text style={styles.caption}>{caption}</Text>
              <Text style={styles.amount}>
                {sumText(account === undefined ? account : (amount ?? 0))}
              </Text>
            </View>
          ))}
        </View>
      </View>
      <PagedRows pages={entries} renderItem={(entry) => <PriceListItem {...entry} />} />
    </View>
  );
}

const { text, space, radius, font, background } = viewStyle;
/**
 * Spread after the text styles in the sheet below, so that white wins over their own colour.
 */
const white = { color: font.color.white };

/**
 * The purse glyph is set 8 units beyond the top and right edges, and the hidden overflow cuts it
 * off at the card's border.
 */
const styles = StyleSheet.create({
  card: {
    margin: space.edge,
    padding: space.edge,
    borderRadius: radius.card,
    backgroundColor: font.color.main,
    overflow: 'hidden',
  },
  glyph: {
    position: 'absolute',
    top: -8,
    right: -8,
    fontSize: 96,
    color: background.white_0_2,
  },
  caption: { ...text.note, ...white },
  total: { ...text.sum, ...white },
  halves: { flexDirection: 'row', marginTop: space.edge },
  half: { flex: 1 },
  amount: { ...text.title, ...white },
});
