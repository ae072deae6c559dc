/*
 * Draws one month as a grid of days under a row of weekdays and reports the day that is tapped. It
 * keeps no state: the month and the marked day both follow from `selectedDate`, so the parent must
 * pass the reported date back for anything to change. Stepping to another month is a choice of
 * date too, namely of that month's first day.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';

interface MonthCalendarProps {
  /** "YYYY-MM-DD"; its month is shown. */
  selectedDate: string;
  /**
   * Called with "YYYY-MM-DD", also when the month is changed.
   */
  dateChanged: (date: string) => void;
}

/**
 * Begins with Monday; the number of blanks in `cellsOf` relies on that.
 */
const weekdays = ['一', '二', '三', '四', '五', '六', '日'];

/** A blank for each weekday before the first, then the days. */
export function cellsOf(month: string): string[] {
  // Any day of the month will do as input, since it is moved to the first here.
  const first = dayjs(month).startOf('month');
  // `day()` is 0 for Sunday, and the shift makes Monday 0 and Sunday 6. May 2026 begins on a
  // Friday: (5 + 6) % 7 = 4 blanks.
  const blanks = Array<string>((first.day() + 6) % 7).fill('');
  // For that month 31 days follow the 4 blanks, 35 cells in all. The last week is not filled up.
  return [...blanks, ...Array.from({ length: first.daysInMonth() }, (_, day) => String(day + 1))];
}

export function MonthCalendar({ selectedDate, dateChanged }: MonthCalendarProps) {
  // Months are counted from the first, because a day such as the 31st does not exist in every
  // month. The chosen day is set after that step.
  const first = dayjs(selectedDate).startOf('month');
  // A blank stands for the first.
  const choose = (day: string, months = 0) =>
    dateChanged(
      first
        .add(months, 'month')
        .date(Number(day) || 1)
        .format('YYYY-MM-DD'),
    );
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.step}
          onPress={() => choose('', -1)}
        >
          <Icon iconCode={glyphs.back} style={styles.glyph} />
          <Text style={styles.month}>上个月</Text>
        </TouchableOpacity>
        <Text style={styles.month}>{first.format('YYYY年MM月')}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.step}
          onPress={() => choose('', 1)}
        >
          <Text style={styles.month}>下个月</Text>
          <Icon iconCode={glyphs.arrow} style={styles.glyph} />
        </TouchableOpacity>
      </View>
      <Line />
      <View style={styles.cells}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={styles.cell}>
            <Text style={text.note}>{weekday}</Text>
          </View>
        ))}
        {cellsOf(selectedDate).map((day, index) => {
          // Both sides are texts without a leading zero, and a blank never equals a day, so one
          // cell at most is marked.
          const isSelected = day === String(dayjs(selectedDate).date());
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              accessibilityState={{ selected: isSelected }}
              style={styles.cell}
              onPress={() => choose(day)}
            >
              <View style={[styles.disc, isSelected && styles.selected]}>
                <Text style={[text.body, isSelected && styles.selectedText]}>{day}</Text>
              </View>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const { text, space, radius, font, background } = viewStyle;
/**
 * The height of a cell. The disc is 4 smaller, which keeps discs of neighbouring weeks apart, and
 * half of this is enough to round it fully.
 */
const CELL = 40;

const styles = StyleSheet.create({
  calendar: {
    margin: space.edge,
    marginBottom: 0,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 50 },
  step: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: space.gap },
  month: { ...text.body, fontWeight: 'bold', color: font.color.main },
  glyph: { fontSize: 16, color: font.color.main },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    // A little less than a seventh, or a rounded width pushes the last day down.
    width: '14.28%',
    height: CELL,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: CELL - 4,
    height: CELL - 4,
    borderRadius: CELL / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: font.color.main },
  selectedText: { color: font.color.white },
});
