/*
 * Shows the time left until a given moment as boxes for days, hours, minutes and seconds.
 * LiveCountdown turns the begin time into an epoch number, and Countdown works out the whole
 * seconds left and splits them by the units table. A past moment starts at zero.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useCountdown } from '../../kit/time/useCountdown';
import { timeTool } from '../../services/publicTool/timeTool';

interface LiveCountdownProps {
  /** Epoch milliseconds or the text of a date. */
  beginTime?: number | string | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberStyle?: StyleProp<TextStyle>;
  numberBgStyle?: StyleProp<ViewStyle>;
}

/**
 * Label, length in seconds, and where the count wraps. With 93784 seconds left the boxes show 01,
 * 02, 03 and 04: hours are 26 % 24 and minutes 1563 % 60. Days have no larger unit, and a
 * remainder by Infinity leaves them as they are.
 */
const units = [
  ['天', 86400, Infinity],
  ['时', 3600, 24],
  ['分', 60, 60],
  ['秒', 1, 60],
] as const;

/** The time until a lesson begins. */
export function LiveCountdown({ beginTime, ...look }: LiveCountdownProps) {
  const end = timeTool.epoch(beginTime);
  // The key makes a new end mount a fresh Countdown; without it atFirst would keep the seconds
  // computed for the old one.
  return <Countdown key={end} end={end} {...look} />;
}

type CountdownProps = Omit<LiveCountdownProps, 'beginTime'> & { end: number };

function Countdown({ end, style, textStyle, numberStyle, numberBgStyle }: CountdownProps) {
  // Computed once per mount, to have a number for the first drawing. It rounds down, so 2500 ms
  // ahead gives 2, and a moment already past gives 0.
  const [atFirst] = useState(() => Math.max(0, Math.floor((end - Date.now()) / 1000)));
  // Because of ??, a running count that has reached 0 stays 0 and does not jump back to the first
  // value.
  const left = useCountdown(end) ?? atFirst;
  // Padding only lengthens: 7 becomes 07, while 120 days stay three digits.
  return (
    <View style={[styles.row, style]}>
      {units.map(([unit, seconds, most]) => (
        <Fragment key={unit}>
          <View style={[styles.box, numberBgStyle]}>
            <Text style={[styles.number, numberStyle]}>
              {String(Math.floor(left / seconds) % most).padStart(2, '0')}
            </Text>
          </View>
          <Text style={[styles.unit, textStyle]}>{unit}</Text>
        </Fragment>
      ))}
    </View>
  );
}

const { font, background, radius, space } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.line,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    // Three digits are rare, but must not be cut.
    minWidth: 30,
    height: 30,
    paddingHorizontal: 4,
    borderRadius: radius.chip,
    backgroundColor: background.white,
  },
  number: { fontSize: 18, fontWeight: 'bold', color: font.color.c333 },
  unit: { fontSize: 14, color: font.color.white },
});
