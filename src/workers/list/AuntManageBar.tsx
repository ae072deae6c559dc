import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { AuntCounts } from '../api';

interface AuntManageBarProps {
  counts: AuntCounts;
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
            <Text numberOfLines={1} style={[styles.count, index === box && styles.chosen]}>
              {counts[count] ?? 0}
            </Text>
            <Text style={[styles.title, index === box && styles.chosen]}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.selectors}>
        <TouchableOpacity accessibilityRole="button" style={styles.type} onPress={onJobType}>
          <Text numberOfLines={1} style={[styles.text, styles.typeText, typeColor]}>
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
            <View key={title} style={styles.order}>
              {index > 0 && <Text style={styles.slash}>/</Text>}
              <Text style={[styles.text, index === sortType && styles.chosen]}>{title}</Text>
            </View>
          ))}
        </TouchableOpacity>
      </View>
    </View>
  );
}

const { main, c333, c666, c999, white } = viewStyle.font.color;
const line = { height: StyleSheet.hairlineWidth, color: viewStyle.border.color.E0E0E0 };

// The panel of the service types lies right below: with the screen's header the bar makes up its `PANEL_TOP`.
const styles = StyleSheet.create({
  bar: { height: 106, backgroundColor: white },
  boxes: { flexDirection: 'row', height: 62 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: c333 },
  title: { fontSize: 12, lineHeight: 17, color: c666 },
  selectors: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 44,
    borderTopWidth: line.height,
    borderBottomWidth: line.height,
    borderColor: line.color,
  },
  type: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 14,
  },
  text: { fontSize: 13, color: c333 },
  typeText: { flexShrink: 1 },
  arrow: { fontSize: 12, color: c999 },
  sort: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  order: { flexDirection: 'row', alignItems: 'center' },
  slash: { marginHorizontal: 4, fontSize: 12, color: viewStyle.font.color.cccc },
  chosen: { color: main },
});
