/*
 * Draws one reminder: a coloured block with the tag's name, the content, the time and author of
 * its creation, and an arrow if it leads somewhere. A tap hands the whole reminder back to the
 * owner, which decides what to open.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import type { TaskRemind } from './records';

export interface RemindRowProps {
  reminder: TaskRemind;
  color: string;
  /**
   * Takes the reminder as its argument, so a list can give the same function to each row instead
   * of a new closure that would defeat the memo.
   */
  onPress: (reminder: TaskRemind) => void;
}

/** Longer names stand in two lines. */
const brokenName = (name: string) =>
  name.length > 3 ? `${name.slice(0, 2)}\n${name.slice(2)}` : name;

/**
 * The memo compares props shallowly. A reminder changed in place keeps its identity and would not
 * be redrawn, so pass a new object.
 */
export const RemindRow = memo(function RemindRow({ reminder, color, onPress }: RemindRowProps) {
  // A missing name is drawn as empty text. A four-character name such as 生日提醒 is cut after the
  // second into 生日 above 提醒, while one of three stays whole.
  const { name, content, addTime, addUserName, linkPage } = reminder;
  // Null, an empty string, 0, '0' and text that is no number all count as having no link; '12'
  // counts as one.
  const hasLink = !!Number(linkPage);
  return (
    <TouchableOpacity activeOpacity={1} style={styles.row} onPress={() => onPress(reminder)}>
      <View style={[styles.tag, { backgroundColor: color }]}>
        <Text style={styles.name} numberOfLines={3}>
          {brokenName(name ?? '')}
        </Text>
      </View>
      <View style={styles.middle}>
        <Text style={styles.content} numberOfLines={3}>
          {content}
        </Text>
        <View style={styles.foot}>
          <Text style={[styles.note, styles.added]} numberOfLines={1}>
            创建于{timeTool.format(addTime, 'YYYY年MM月DD日 HH:mm')}
          </Text>
          <Text style={[styles.note, styles.author]} numberOfLines={1}>
            {addUserName}
          </Text>
        </View>
      </View>
      <Icon iconCode={glyphs.arrow} style={[styles.arrow, !hasLink && styles.hidden]} />
    </TouchableOpacity>
  );
});

const { c333, c999, cccc } = viewStyle.font.color;

/**
 * `hidden` paints the arrow in the row's own white instead of removing it, so the content keeps
 * the same width with or without a link. Change both colours together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    padding: 12,
    backgroundColor: '#FFFFFF',
  },
  tag: { width: 48, height: 48, justifyContent: 'center', borderRadius: 6, overflow: 'hidden' },
  name: { fontSize: 14, lineHeight: 16, textAlign: 'center', color: '#FFFFFF' },
  middle: { flex: 1, marginLeft: 12, marginRight: 6 },
  content: { fontSize: 14, lineHeight: 20, color: c333 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 },
  note: { fontSize: 12, lineHeight: 16, color: c999 },
  added: { flexShrink: 1 },
  author: { maxWidth: 72, marginLeft: 8 },
  arrow: { fontSize: 20, color: cccc },
  hidden: { color: '#FFFFFF' },
});
