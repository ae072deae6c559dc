/*
 * Draws a lead as a row with a check mark, for a list in which several can be chosen. The row
 * keeps no mark of its own: a press hands the lead to the caller, who answers with a new
 * `isMarked`. Its three lines give the customer and the demand, the place, and the last note with
 * a day.
 */
import { noteLines, productNames } from '../../shared/lead/clueTexts';
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { ClueInfo } from '../../shared/lead/records';
import { timeTool } from '../../services/publicTool/timeTool';

/** Name, way in and the number's end, each with a blank in place of what is missing. */
const nameOf = ({ customerName, source, customerPhone }: ClueInfo) =>
  `${customerName ?? ''}${source ? ` (${source})` : ' '}${customerPhone ? ` *${String(customerPhone).slice(-4)}` : ' '}`;

interface OfferedClueProps {
  clue: ClueInfo;
  isMarked: boolean;
  onPress: (clue: ClueInfo) => void;
}

/** A lead that may go into the column. */
export function OfferedClue({ clue, isMarked, onPress }: OfferedClueProps) {
  // The city decides for the whole place: without it the line reads 无, even if there is a district
  // or an address. `addTime` is the lead's own, so the day beside the last note is not the day of
  // that note.
  const { city, district, address, lastFollow, addTime } = clue;
  // Customer A from source B with a number ending in 1234 reads "A (B) *1234". A name line that is
  // too long is cut at its head, so the four digits stay readable.
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isMarked }}
      style={styles.row}
      onPress={() => onPress(clue)}
    >
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text
            numberOfLines={1}
            ellipsizeMode="head"
            style={[styles.name, isMarked && styles.bold]}
          >
            {nameOf(clue)}
          </Text>
          <Text numberOfLines={1} ellipsizeMode="head" style={styles.demand}>
            {productNames(clue, '、')}
          </Text>
        </View>
        <View style={styles.line}>
          <Icon iconCode={glyphs.place} style={styles.glyph} />
          <Text numberOfLines={1} style={styles.note}>
            {city ? `${city}${district ?? ''}${address ?? ''}` : '无'}
          </Text>
        </View>
        <View style={styles.line}>
          <Icon iconCode={glyphs.note} style={styles.glyph} />
          <Text numberOfLines={1} style={styles.note}>
            {noteLines(lastFollow?.content).join(' ') || '无'}
          </Text>
          <Text style={text.hint}>{addTime ? timeTool.YYYY_MM_DD(addTime) : ''}</Text>
        </View>
      </View>
      <ChoiceMark isOn={isMarked} />
    </TouchableOpacity>
  );
}

const { text, space, font, background } = viewStyle;

/**
 * The name takes the free room, and the demand may fill at most 45 percent of its line, so long
 * product names cannot push the customer out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: background.white,
  },
  texts: { flex: 1, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  name: { ...text.body, flex: 1 },
  bold: { fontWeight: 'bold' },
  demand: { ...text.note, flexShrink: 1, maxWidth: '45%' },
  glyph: { fontSize: 12, color: font.color.c999 },
  note: { ...text.note, flex: 1 },
});
