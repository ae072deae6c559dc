/*
 * Draws one quota record as a row: its time, what happened, and the signed number of
 * consultations. The type decides both the label and the sign.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import type { QuotaRecord } from './records';

/**
 * The one type that takes consultations away. It is also the key in labels, so the wording and the
 * minus sign hang on the same number.
 */
const USED = 2;
/**
 * A type without an entry here leaves the label empty, while the row still shows its number.
 */
const labels: Record<number, string> = {
  1: '购买次数',
  [USED]: '咨询律师',
  3: '次数返还',
  4: '活动奖励',
};

/** Consultations that came or went. */
export function LegalAdviceRecordCell({ item: { type, num, addTime } }: { item: QuotaRecord }) {
  // A record of type 2 with num 3 reads "-3 次", one of type 1 reads "+3 次". A missing num counts
  // as 0.
  const isUsed = isSame(type, USED);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!addTime && <Text style={text.note}>{timeTool.YYYY_MM_DD_HH_mm_ss(addTime)}</Text>}
        <Text style={text.row}>{labels[Number(type)]}</Text>
      </View>
      <Text style={[styles.count, isUsed && styles.used]}>
        {isUsed ? '-' : '+'}
        {num ?? 0} 次
      </Text>
    </View>
  );
}

const { text, space, font, height, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.listRow2,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  texts: { flex: 1 },
  count: { ...text.row, fontWeight: '500', color: font.color.orange },
  used: { color: font.color.c333 },
});
