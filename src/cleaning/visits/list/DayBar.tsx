/*
 * Draws a row of day choices and turns a tap into a position in that row. The caller owns both the
 * list, which daysToChoose builds, and the chosen position; the bar itself remembers only whether
 * the range picker is open. A tap on any place but the last reports its position at once, while
 * the last one opens the picker, whose result goes back through onPickRange.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectTimeRange } from '../../../kit/pickers/SelectTimeRange';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { dayjs } from '../../../services/values/dates';

/** Bounds are texts; without them any time counts. */
export interface Days {
  text: string;
  start?: string;
  end?: string;
}

/**
 * It has no start, which is how the bar tells that no range has been picked yet.
 */
export const ownRange: Days = { text: '自定义' };

/**
 * The bounds take in the whole day: for 2026-05-20 and a shift of -1 they are 2026-05-19 00:00:00
 * and 2026-05-19 23:59:59.
 */
function dayFrom(today: string, text: string, shift: number): Days {
  const day = dayjs(today).add(shift, 'day').format('YYYY-MM-DD');
  return { text, start: `${day} 00:00:00`, end: `${day} 23:59:59` };
}

/**
 * Callers keep a position, not a day, so the order matters: 0 has no bounds, and the range must
 * stay last because the bar opens the picker there.
 */
export const daysToChoose = (today: string, range: Days): Days[] => [
  { text: '全部' },
  dayFrom(today, '昨天', -1),
  dayFrom(today, '今天', 0),
  dayFrom(today, '明天', 1),
  range,
];

interface DayBarProps {
  /** The last one is a range of the user's own. */
  days: Days[];
  chosen: number;
  onChoose: (position: number) => void;
  onPickRange: (range: Days) => void;
}

/** Chooses the day of the visits. */
export function DayBar({ days, chosen, onChoose, onPickRange }: DayBarProps) {
  const [isPicking, setPicking] = useState(false);
  const last = days.length - 1;
  const isPicked = !!days[last]?.start;

  return (
    <View style={styles.bar}>
      {days.map(({ text }, position) => (
        <TouchableOpacity
          key={position}
          accessibilityRole="radio"
          accessibilityState={{ checked: position === chosen }}
          style={[styles.day, position === last && styles.last]}
          onPress={() => (position === last ? setPicking(true) : onChoose(position))}
        >
          {position > 0 && <View style={styles.divider} />}
          <Text numberOfLines={1} style={[styles.text, position === chosen && styles.chosen]}>
            {text}
          </Text>
        </TouchableOpacity>
      ))}
      <SelectTimeRange
        visiable={isPicking}
        onSelect={onPickRange}
        onClose={() => {
          setPicking(false);
          // Closing the picker goes back to a range picked earlier, even if another day was chosen
          // meanwhile. With no such range the former choice stays.
          if (isPicked) onChoose(last);
        }}
      />
    </View>
  );
}

const { text, height, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: height.bar,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: grey.line,
    backgroundColor: background.white,
  },
  day: { flexDirection: 'row', alignItems: 'center', width: 54 },
  last: { flex: 1 },
  divider: { width: 1, height: 14, backgroundColor: grey.line },
  text: { ...text.body, flex: 1, textAlign: 'center' },
  chosen: { color: font.color.main },
});
