/*
 * Lists the records of contracts bought and used, under one heading per month. `usePages` asks for
 * them 200 at a time, `byMonth` cuts the rows into sections, and `drawMonth` and `drawEntry` draw
 * these. The three helpers need nothing from the component, so they stand outside it and stay the
 * same functions at every render.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { sectionsBy } from '../../kit/list/sectionsBy';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { timeTool } from '../../services/publicTool/timeTool';
import { isSame } from '../../services/values/isSame';
import { queryQuotaEntries } from './api';
import type { ElecPackConsumeRecord } from './records';

const BOUGHT = 1;

/** How the contracts that the company may still sign were bought and used up. */
export function ContractSizeBalance({ navigation, route }: ScreenProps<'ContractSizeBalance'>) {
  const { title } = route.params;
  const entries = usePages({ pageSize: 200 }, queryQuotaEntries, { failed: '获取合同列表失败' });

  // The title is optional: without one the screen keeps the title it already has. A layout effect
  // sets it before the first paint, so no other title flashes up.
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  return (
    <PagedSectionList
      pages={entries}
      groups={byMonth}
      renderHeading={drawMonth}
      renderItem={drawEntry}
      gap={1}
      gapColor={viewStyle.grey.page}
    />
  );
}

/**
 * The heading text is the key of the group. 20 May and 1 May 2026 both give 2026年05月 and share a
 * section. The year belongs to the key, or May of two years would get the same heading.
 */
const byMonth = (entries: readonly ElecPackConsumeRecord[]) =>
  sectionsBy(entries, ({ addTime }) => timeTool.format(addTime, 'YYYY年MM月'));

const drawMonth = (month: string) => <Text style={styles.month}>{month}</Text>;

const drawEntry = ({
  description,
  type,
  actNum,
  packRemainNum,
  addTime,
}: ElecPackConsumeRecord) => {
  // Anything but type 1 counts as used, a missing type included. An `actNum` of 3 shows as +3 when
  // bought and as -3 in orange when used. A missing number shows as -- without a sign.
  const isBought = isSame(type, BOUGHT);
  return (
    <View style={styles.entry}>
      <View style={styles.line}>
        <Text style={styles.description}>{description}</Text>
        <Text style={[text.row, !isBought && styles.used]}>
          {actNum == null ? '--' : `${isBought ? '+' : '-'}${actNum}`}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={text.note}>{timeTool.YYYY_MM_DD_HH_mm_ss(addTime)}</Text>
        <Text style={text.note}>{`剩余${packRemainNum ?? '-'}份`}</Text>
      </View>
    </View>
  );
};

const { text, space } = viewStyle;
/**
 * Used as both height and line height, which centres the single line of a heading.
 */
const MONTH = 42;

const styles = StyleSheet.create({
  month: { ...text.note, height: MONTH, lineHeight: MONTH, paddingHorizontal: space.edge },
  entry: { padding: space.edge, rowGap: space.line, backgroundColor: viewStyle.background.white },
  line: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space.edge },
  description: { ...text.row, flex: 1 },
  used: { color: viewStyle.font.color.orange },
});
