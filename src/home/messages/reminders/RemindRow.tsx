/*
 * Renders one reminder as a pressable row: a coloured square with the name, the content above its
 * creation time and author, and an arrow at the end. The record comes in as a prop, and a press
 * hands that same record back through `onPress`, so where a press leads is up to the owner. The
 * row keeps no state of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { viewStyle } from '../../../look/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import { graphemesOf } from '../../../services/values/graphemes';
import type { TaskRemind } from './records';

export interface RemindRowProps {
  reminder: TaskRemind;
  color: string;
  onPress: (reminder: TaskRemind) => void;
}

/** Longer names stand in two lines. */
function brokenName(name?: string | null): string {
  const graphemes = graphemesOf(name);
  // Four graphemes or more get a break after the second, so ABCD becomes AB over CD, while three
  // stay on one line.
  if (graphemes.length > 3) graphemes.splice(2, 0, '\n');
  return graphemes.join('');
}

/**
 * `memo` compares the three props by identity, so an owner that makes a new `onPress` at each
 * render loses its gain.
 */
export const RemindRow = memo(function RemindRow({ reminder, color, onPress }: RemindRowProps) {
  const { name, content, addTime, addUserName, linkPage } = reminder;
  // Missing, empty, zero and non-numeric values all count as no link. The arrow is then painted
  // white instead of left out.
  const hasLink = !!Number(linkPage);
  return (
    <TouchableOpacity activeOpacity={1} style={styles.row} onPress={() => onPress(reminder)}>
      <View style={[styles.tag, { backgroundColor: color }]}>
        <Text style={styles.name} numberOfLines={3}>
          {brokenName(name)}
        </Text>
      </View>
      <View style={styles.middle}>
        <Text style={text.body} numberOfLines={3}>
          {content}
        </Text>
        <View style={styles.foot}>
          <Text style={[text.hint, styles.added]} numberOfLines={1}>
            创建于{timeTool.format(addTime, 'YYYY年MM月DD日 HH:mm')}
          </Text>
          <Text style={[text.hint, styles.author]} numberOfLines={1}>
            {addUserName}
          </Text>
        </View>
      </View>
      <RowArrow color={hasLink ? undefined : viewStyle.background.white} />
    </TouchableOpacity>
  );
});

const { text, space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    minHeight: 76,
    padding: space.edge,
    backgroundColor: font.color.white,
  },
  tag: { width: 48, height: 48, justifyContent: 'center', borderRadius: radius.chip },
  name: { fontSize: 14, lineHeight: 16, textAlign: 'center', color: font.color.white },
  middle: { flex: 1, rowGap: space.line },
  foot: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space.gap },
  added: { maxWidth: '100%' },
  author: { flexShrink: 1, maxWidth: 72 },
});
