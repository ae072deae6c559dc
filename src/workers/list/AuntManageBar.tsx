import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { AuntCounts } from '../api';

interface AuntManageBarProps {
  counts?: AuntCounts | null;
  box: number;
  onBox: (box: number) => void;
  /** The chosen service type, if any. */
  jobType?: string;
  isPanelOpen: boolean;
  onJobType: () => void;
  sortType: number;
  onSort: () => void;
}

const boxes = [
  { title: '全部', count: 'totalCount' },
  { title: '我收藏的', count: 'followCount' },
  { title: '我录入的', count: 'mineCount' },
] as const;
const sorts = ['更新时间', '录入时间', '距离排序'];

/** The counts, which choose whose workers are listed, over the service type and the order. */
export function AuntManageBar(props: AuntManageBarProps) {
  const { counts, box, onBox, jobType, isPanelOpen, onJobType, sortType, onSort } = props;
  const typeColor = jobType || isPanelOpen ? styles.chosen : undefined;
  return (
    <View style={styles.bar}>
      <View style={styles.boxes}>
        {boxes.map(({ title, count }, index) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === box }}
            style={styles.box}
            onPress={() => onBox(index)}
          >
            <Text numberOfLines={1} style={[viewStyle.text.figure, index === box && styles.chosen]}>
              {counts ? (counts[count] ?? 0) : '--'}
            </Text>
            <Text style={[viewStyle.text.note, index === box && styles.chosen]}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.selectors}>
        <TouchableOpacity accessibilityRole="button" style={styles.type} onPress={onJobType}>
          <Text numberOfLines={1} style={[viewStyle.text.body, styles.typeText, typeColor]}>
            {jobType ?? '全部类型'}
          </Text>
          <Icon
            iconCode={isPanelOpen ? glyphs.triangleUp : glyphs.triangleDown}
            style={[styles.arrow, typeColor]}
          />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`排序：${sorts[sortType]}`}
          style={styles.sort}
          onPress={onSort}
        >
          {sorts.map((title, index) => (
            <Fragment key={title}>
              {index > 0 && <Text style={styles.slash}>/</Text>}
              <Text style={[viewStyle.text.body, index === sortType && styles.chosen]}>
                {title}
              </Text>
            </Fragment>
          ))}
        </TouchableOpacity>
      </View>
    </View>
  );
}

const { text, space, grey, font, background } = viewStyle;

// The panel of the service types lies right below: with the screen's header the bar makes up its `PANEL_TOP`.
const styles = StyleSheet.create({
  bar: { height: 106, backgroundColor: background.white },
  boxes: { flexDirection: 'row', height: 62 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  selectors: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: grey.line,
  },
  type: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: space.edge,
  },
  typeText: { flexShrink: 1 },
  arrow: { fontSize: 12, color: font.color.c999 },
  sort: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.edge },
  slash: { ...text.hint, marginHorizontal: space.line },
  chosen: { color: font.color.main },
});
