import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScheduleRow } from './records';
import { barOf, monthsFrom, type BoardMonth } from './scheduleBars';
import { firstGraphemes } from '../../services/values/graphemes';

/** Every second month is labelled, and has a line through all rows. */
const LABELLED = [2, 4, 6, 8, 10];
const STEPS = 11;
const percent = (part: number) => `${100 * part}%` as const;

/** The months over the timelines. */
export const TimelineHead = ({ month }: { month: number }) => {
  const months = monthsFrom(month);
  return (
    <View style={styles.head}>
      <View style={styles.name} />
      <View style={styles.first}>
        <Text style={styles.firstText}>{months[0]}月</Text>
      </View>
      {LABELLED.map((ahead) => (
        <Text key={ahead} style={[text.note, styles.month]}>
          {months[ahead]}月
        </Text>
      ))}
    </View>
  );
};

interface WorkerTimelineProps {
  row: ScheduleRow;
  board: BoardMonth;
  onName: (row: ScheduleRow) => void;
  onTimeline: (row: ScheduleRow) => void;
}

/** When a worker is booked in the coming twelve months. */
export const WorkerTimeline = memo(function WorkerTimeline({
  row,
  board,
  onName,
  onTimeline,
}: WorkerTimelineProps) {
  const name = row.auntName ?? '';
  return (
    <View style={styles.row}>
      <TouchableOpacity accessibilityRole="button" style={styles.name} onPress={() => onName(row)}>
        <Text numberOfLines={1} style={text.note}>
          {firstGraphemes(name, 3)}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${name}的档期`}
        style={styles.timeline}
        onPress={() => onTimeline(row)}
      >
        {LABELLED.map((ahead) => (
          <View key={ahead} style={[styles.line, { left: percent(ahead / STEPS) }]} />
        ))}
        {row.itemList?.map((span, index) => {
          const { left, width } = barOf(span, board);
          // A period that lacks a day has no place.
          if (Number.isNaN(width)) return null;
          return (
            <View
              key={index}
              testID="booked"
              style={[styles.bar, { left: percent(left), width: percent(width) }]}
            />
          );
        })}
      </TouchableOpacity>
    </View>
  );
});

const { text, grey, colours, background } = viewStyle;
const NAME = 50;
const HEAD = 33;
export const ROW = 46;
const line = { backgroundColor: grey.line, position: 'absolute' } as const;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEAD,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  first: { flex: 1 },
  // Wider than its place on a narrow phone, into the room that the next one leaves.
  firstText: { ...text.note, minWidth: 40 },
  // Twice as wide as the first one, so that each stands over its line.
  month: { flex: 2, textAlign: 'center' },
  row: { flexDirection: 'row', height: ROW, backgroundColor: background.white },
  name: { alignItems: 'center', justifyContent: 'center', width: NAME },
  timeline: {
    flex: 1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    overflow: 'hidden',
  },
  line: { ...line, top: 0, bottom: 0, width: StyleSheet.hairlineWidth },
  bar: { position: 'absolute', bottom: 0, height: 24, backgroundColor: colours.booked },
});
