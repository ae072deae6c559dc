import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { Booking } from '../api';
import { bookedParts, monthLabels } from './bookedYear';

const BOOKED = 'rgba(247, 110, 60, 0.3)';

/** The coming year as a strip of months, with the worker's bookings over it. */
export const YearOverview = ({ bookings }: { bookings: readonly Booking[] }) => (
  <View style={styles.box}>
    <View style={styles.head}>
      <Text style={styles.title}>未来一年排班概况</Text>
      <Legend color={BOOKED} text="已排班" />
      <Legend color="#FFFFFF" text="未排班" />
    </View>
    <View style={styles.strip}>
      {Array.from({ length: 12 }, (_, month) => (
        <View key={month} style={[styles.month, month % 2 === 1 && styles.odd]} />
      ))}
      {bookedParts(bookings).map(({ left, width }, index) => (
        <View
          key={index}
          style={[styles.bar, { left: `${left * 100}%`, width: `${width * 100}%` }]}
        />
      ))}
    </View>
    <View style={styles.labels}>
      {monthLabels().map((label, index) => (
        <Text key={index} style={styles.label}>
          {label}
        </Text>
      ))}
    </View>
  </View>
);

const Legend = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.legend}>
    <View style={[styles.block, { backgroundColor: color }]} />
    <Text style={styles.label}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { marginTop: 12, paddingBottom: 14, backgroundColor: '#FFFFFF' },
  head: { height: 48, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 15, fontWeight: '500', color: '#333333' },
  legend: { marginLeft: 12, flexDirection: 'row', alignItems: 'center' },
  block: {
    width: 16,
    height: 10,
    marginRight: 4,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#DCDCDC',
  },
  strip: {
    height: 24,
    marginHorizontal: 19,
    flexDirection: 'row',
    borderRadius: 4,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.border.color.E0E0E0,
  },
  month: { flex: 1 },
  odd: { backgroundColor: '#F7F7F7' },
  bar: { position: 'absolute', top: 0, height: 24, borderRadius: 4, backgroundColor: BOOKED },
  labels: {
    marginTop: 6,
    marginHorizontal: 8,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  label: { fontSize: 11, color: '#999999' },
});
