/*
 * Draws one account entry as a row, with title, time and the person who entered it on the left and
 * the signed amount on the right. The direction of the entry decides which money field is read,
 * which sign it gets and whether it is coloured.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { signed, yuanOf } from '../../services/values/money';
import type { OfflineBookkeepEntry } from './records';

/** A movement of a client's account. */
export function PriceListItem(entry: OfflineBookkeepEntry) {
  const { title, addTime, addUserName, inOutType, inMoney, payMoney } = entry;
  // Income is read from inMoney, all else from payMoney. The latter loses its own sign first, so
  // -500 and 500 both appear as the same outgoing amount.
  const isIn = isSame(inOutType, 1);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={viewStyle.text.row}>{title}</Text>
        <Text style={viewStyle.text.note}>{`${addTime ?? ''} ${addUserName ?? ''}`}</Text>
      </View>
      <Text style={[styles.amount, isIn && styles.received]}>
        {signed(yuanOf(isIn ? inMoney : Math.abs(payMoney ?? 0)), isIn)}
      </Text>
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: background.white,
  },
  texts: { flex: 1 },
  amount: text.title,
  received: { color: font.color.orange },
});
