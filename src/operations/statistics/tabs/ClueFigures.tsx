/*
 * Draws the counts of leads as two sentences and a chart with one bar for each of four states.
 * Counts that are null or absent read as 0. The bars share one scale, worked out on each render
 * from the greatest of the four counts and the width of the window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { yuanOf } from '../../../services/values/money';
import type { ClueCounts } from '../records';

const { text, space, font, grey, colours } = viewStyle;

/**
 * Name, field and colour of each bar, in drawing order. `as const` keeps the field names as
 * literals, so that valueOf accepts just these and TypeScript can check them against ClueCounts.
 */
const bars = [
  ['待跟进', 'unContactNum', font.color.yellow1],
  ['跟进中', 'followingNum', font.color.main],
  ['已签约', 'signedNum', font.color.green],
  ['已失效', 'cancelNum', colours.alarm],
] as const;

const inYuan = (fen?: number | null) => yuanOf(fen, 2);

export function ClueFigures({ counts }: { counts: ClueCounts }) {
  // Of the greatest count; the others in proportion. Less on a phone that has no room for it.
  const longest = Math.min(220, useWindowDimensions().width - 140);
  // Number makes the maximum and the proportions numeric even if a count arrives as text.
  const valueOf = (field: (typeof bars)[number][1]) => Number(counts[field] ?? 0);
  // In a window 400 wide, `longest` is 220, so counts of 10, 5, 0 and 20 give bars of 110, 55, 0
  // and 220. If all four are 0, `greatest` is 0 and becomes the width itself, which avoids
  // dividing 0 by 0.
  const greatest = Math.max(...bars.map(([, field]) => valueOf(field)));
  return (
    <>
      <Text style={text.body}>共被指派了{counts.totalNum ?? 0}个客户线索，跟进情况如下:</Text>
      <Text style={text.body}>
        {`${counts.unContactNum ?? 0}个待跟进，${counts.signedNum ?? 0}个已签约（已完成：${inYuan(counts.completedContractAmount)}元；服务中：${inYuan(counts.inServiceContractAmount)}元），${counts.cancelNum ?? 0}个已失效`}
      </Text>
      <View style={styles.bars}>
        {bars.map(([name, field, backgroundColor]) => (
          <View key={field} style={styles.line}>
            <Text style={styles.name}>{name}</Text>
            <View style={styles.axis}>
              <View style={[styles.dot, { backgroundColor }]} />
            </View>
            <View style={styles.room}>
              <View
                testID={name}
                style={[
                  styles.bar,
                  { backgroundColor, width: greatest && (longest * valueOf(field)) / greatest },
                ]}
              />
              <Text style={text.note}>{valueOf(field)}</Text>
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * Height of a row and of its piece of the axis alike, so that the pieces of neighbouring rows join
 * into one unbroken line.
 */
const LINE = 36;
const DOT = 6;

const styles = StyleSheet.create({
  bars: { marginTop: space.edge },
  line: { flexDirection: 'row', alignItems: 'center', height: LINE },
  name: { ...text.note, width: 44 },
  axis: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 1,
    height: LINE,
    marginHorizontal: space.line,
    backgroundColor: grey.line,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  room: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.line },
  bar: {
    height: 8,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    opacity: 0.8,
  },
});
