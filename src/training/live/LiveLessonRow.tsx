/*
 * Draws the fields for one lesson of a course being created: its begin time, its title and, where
 * allowed, a button to delete it. It keeps no state of its own; what is entered goes back to the
 * parent as a changed copy of the lesson, and the parent passes the new one in again.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FormRows } from '../../kit/form/FormPage';
import { DateRow, TextRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import type { FormLesson } from './newCourse';

interface LiveLessonRowProps {
  /**
   * Copied and never altered in place. The copy carries the key along, by which the parent finds
   * the lesson to replace.
   */
  item: FormLesson;
  /**
   * Left out, it means no delete button; the form withholds it from its first lesson.
   */
  showDelete?: boolean;
  onChange: (item: FormLesson) => void;
  /**
   * Receives the lesson as last drawn, of which the form needs just the key.
   */
  onDelete: (item: FormLesson) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Used both for the picked value and for the earliest time allowed, so the two are comparable
 * texts. The earliest is the current minute, taken anew whenever the row is drawn. The case
 * matters: MM is the month and mm the minute.
 */
const MINUTE = 'YYYY-MM-DD HH:mm';

/** When a lesson of a new live course begins, and what it is about. */
export const LiveLessonRow = ({
  item,
  showDelete,
  onChange,
  onDelete,
  style,
}: LiveLessonRowProps) => (
  <View style={style}>
    <FormRows>
      {showDelete && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.delete}
          onPress={() => onDelete(item)}
        >
          <Icon iconCode={glyphs.bin} style={styles.deleteText} />
          <Text style={styles.deleteText}>删除该课时</Text>
        </TouchableOpacity>
      )}
      <DateRow
        key="time"
        mode="datetime"
        format={MINUTE}
        label="开播时间"
        min={dayjs().format(MINUTE)}
        max="2100-01-01"
        value={item.beginTime}
        onChange={(beginTime) => onChange({ ...item, beginTime })}
      />
      <TextRow
        key="name"
        label="课时标题"
        placeholder="请输入课时标题"
        maxLength={100}
        value={item.name}
        onChange={(name) => onChange({ ...item, name })}
      />
    </FormRows>
    <Text style={styles.note}>该直播课时最长2小时，直播后超过2小时将会自动解散直播间</Text>
  </View>
);

const { text, space, colours } = viewStyle;

const styles = StyleSheet.create({
  delete: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    minHeight: viewStyle.height.bar,
    paddingHorizontal: space.edge,
  },
  deleteText: { fontSize: 14, color: colours.alarm },
  note: { ...text.hint, paddingTop: space.gap, paddingHorizontal: space.edge },
});
