/*
 * Lists one worker's visits on a day in a layer, under a head with the worker's name and the day.
 * It loads nothing and keeps no state: the schedule comes in through `auntWork`, and presses go
 * out through `onClose` and `onSelectWork`. A missing schedule and one without visits look alike,
 * both ending in the hint that there is no work. The head stands outside the scrolling part, so
 * the close button stays in reach however long the list is.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import type { AuntCleanServiceSchedule } from './api';
import { timeWithDay, type ScheduleDay, type ScheduleItem } from './scheduleDays';
import { shortened } from '../../services/values/graphemes';

interface AuntDayWorkModalProps {
  visiable: boolean;
  /**
   * Only its `timeDetail` is read, for the title. The list is not filtered by it, so `auntWork`
   * must already belong to this day.
   */
  workTime: ScheduleDay;
  /**
   * May be absent while the layer is shown; the title then has an empty name.
   */
  auntWork?: AuntCleanServiceSchedule;
  onClose: () => void;
  /**
   * Gets the whole visit. The layer does not close itself afterwards, which is up to the parent.
   */
  onSelectWork: (item: ScheduleItem) => void;
}

const NO_WORK = `${settings.hosts.objectStore}/velto/veltoimg/prod/kit/workEmpty.png`;
/**
 * Limit handed to `shortened`. The address does not shrink in its row, so a long one would take
 * the room of the client's name, which does.
 */
const ADDRESS_LENGTH = 8;

/** What one worker has to do on a day. */
export function AuntDayWorkModal(props: AuntDayWorkModalProps) {
  const { visiable, workTime, auntWork, onClose, onSelectWork } = props;
  // Covers both a missing schedule and a missing list, so the code below can rely on an array.
  const items = auntWork?.itemList ?? [];
  // A line is drawn before each visit but the first, so three visits have two lines between them
  // and none at the edges.
  return (
    <Layer visible={visiable} onClose={onClose} ignoresTaps shade={background.black_0_6}>
      <View style={styles.box}>
        <View style={styles.head}>
          <Text style={styles.title}>
            {`${auntWork?.auntName ?? ''} (${workTime.timeDetail}) 工作安排：`}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="关闭"
            style={styles.close}
            onPress={onClose}
          >
            <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
          </TouchableOpacity>
        </View>
        <ScrollView style={styles.list}>
          {items.map((item, index) => (
            <View key={item.id}>
              {index > 0 && <Line inset />}
              <TouchableOpacity
                accessibilityRole="button"
                style={styles.item}
                onPress={() => onSelectWork(item)}
              >
                <View style={styles.line}>
                  <View style={styles.dot} />
                  <View style={styles.times}>
                    <Text style={viewStyle.text.body}>{`${timeWithDay(item.startTime)} - `}</Text>
                    <Text style={viewStyle.text.body}>{timeWithDay(item.endTime)}</Text>
                  </View>
                  <Text numberOfLines={1} style={styles.product}>
                    {item.productName}
                  </Text>
                </View>
                <View style={styles.line}>
                  <Text numberOfLines={1} style={styles.customer}>
                    {item.customerName}
                  </Text>
                  <Text style={viewStyle.text.note}>{shortened(item.address, ADDRESS_LENGTH)}</Text>
                </View>
              </TouchableOpacity>
            </View>
          ))}
          {!items.length && (
            <View style={styles.empty}>
              <ListEmptyView hintImageUri={NO_WORK} noDataTipText="暂无订单，快去新增吧" top={0} />
            </View>
          )}
        </ScrollView>
      </View>
    </Layer>
  );
}

const { text, space, radius, height, font, background } = viewStyle;
/**
 * Also part of the left margin of `customer`: dot plus gap puts the client's name exactly under
 * the times in the row above.
 */
const DOT = 8;

/**
 * `list` may shrink but not grow, so the box is as high as a short list needs, while a long one
 * scrolls once the box reaches 70%. `overflow` on the box clips the coloured head to the round
 * corners.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    margin: space.edge,
    maxHeight: '70%',
    borderRadius: radius.card,
    backgroundColor: background.white,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.bar,
    paddingLeft: space.edge,
    backgroundColor: font.color.main,
  },
  title: { ...text.body, flex: 1, paddingVertical: space.line, color: font.color.white },
  close: {
    width: height.bar,
    height: height.bar,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeGlyph: { fontSize: 16, color: font.color.white },
  list: { flexGrow: 0, flexShrink: 1 },
  item: { padding: space.edge, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    marginRight: space.gap,
    borderRadius: DOT / 2,
    backgroundColor: font.color.orange,
  },
  // On a narrow phone the end of a later day goes to a line of its own.
  times: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  product: { ...text.body, maxWidth: '40%', marginLeft: space.gap },
  customer: { ...text.note, flex: 1, marginLeft: DOT + space.gap, marginRight: space.gap },
  empty: { paddingVertical: space.wide },
});
