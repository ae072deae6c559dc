/*
 * Shows when a worker is booked in the coming year. Three layers share one width: twelve equal
 * month cells, the bars from bookedParts laid over them, and the month labels in a row below. The
 * bars are placed by percentage of the strip, but the labels by pixels worked out from the screen
 * width, so a change to the margins of one has to be matched in the other.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { Booking } from '../api';
import { bookedParts, monthLabels } from './bookedYear';

/**
 * Undefined and an empty list mean different things: the first hides the strip, the second shows a
 * year without bars.
 */
interface YearOverviewProps {
  /** While they are awaited, the strip is not drawn: it would show the worker free all year. */
  bookings?: readonly Booking[];
}

/** The coming year as a strip of months, with the worker's bookings over it. */
export function YearOverview({ bookings }: YearOverviewProps) {
  // The hook renders the component again when the window changes size, for instance on rotation,
  // so the label places follow.
  const { width: screen } = useWindowDimensions();
  const step = screen / 7 + 5;
  // Left edges of the first six of the seven labels; the seventh is pinned to the right instead.
  // On a screen 375 wide, step is about 58.6 and the places are 12, 60.6, 119.1, 176.7, 234.3 and
  // 291.9.
  const places = [12, step + 2, 2 * step + 2, 3 * step + 1, 4 * step, 5 * step - 1];
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Text style={[text.title, styles.title]}>未来一年排班概况</Text>
        <Legend color={colours.booked} name="已排班" />
        <Legend color={background.white} name="未排班" />
      </View>
      <View style={[styles.strip, !bookings && styles.awaited]}>
        {Array.from({ length: 12 }, (_, month) => (
          <View key={month} style={[styles.month, month % 2 === 1 && styles.odd]} />
        ))}
        {bookedParts(bookings ?? []).map(({ left, width }, index) => (
          <View
            key={index}
            style={[styles.bar, { left: `${left * 100}%`, width: `${width * 100}%` }]}
          />
        ))}
      </View>
      <View style={styles.labels}>
        {monthLabels().map((label, index) => (
          <Text
            key={index}
            style={[text.tag, styles.label, index < 6 ? { left: places[index] } : styles.last]}
          >
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The hairline border of the block matters for the white sample, which would otherwise vanish
 * against the white box.
 */
const Legend = ({ color, name }: { color: string; name: string }) => (
  <View style={styles.legend}>
    <View style={[styles.block, { backgroundColor: color }]} />
    <Text style={text.note}>{name}</Text>
  </View>
);

const { text, space, radius, grey, colours, background } = viewStyle;

/**
 * The awaited strip is made transparent and not removed, so it keeps its height and nothing below
 * jumps when the bookings arrive. The labels are positioned absolutely and add no height to their
 * parent, which therefore has a fixed one.
 */
const styles = StyleSheet.create({
  box: { marginTop: space.block, backgroundColor: background.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: viewStyle.height.listRow,
    paddingHorizontal: space.edge,
  },
  title: { flex: 1 },
  legend: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  block: {
    width: 16,
    height: 10,
    borderRadius: radius.tag,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: grey.frame,
  },
  strip: {
    flexDirection: 'row',
    height: 24,
    marginHorizontal: 19,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.chip,
    borderColor: grey.line,
    overflow: 'hidden',
  },
  awaited: { opacity: 0 },
  month: { flex: 1 },
  odd: { backgroundColor: grey.page },
  bar: {
    position: 'absolute',
    top: 0,
    height: 24,
    borderRadius: radius.chip,
    backgroundColor: colours.booked,
  },
  labels: { height: 32 },
  label: { position: 'absolute', top: space.line },
  last: { right: 12 },
});
