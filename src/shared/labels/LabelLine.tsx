/*
 * Draws a person's labels as a wrapping row of bordered chips and ends the row with a fixed chip
 * for more. Touching any of them calls the same onPress, which isn't told which chip was hit. With
 * a null, missing or empty list only the last chip shows.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Sent } from '../../services/request/sent';

interface LabelLineProps {
  /**
   * Entries may be null; such a gap draws nothing but still counts towards the index used as key.
   */
  labels?: readonly (Sent<{ content: string; color: string }> | null)[] | null;
  /** Of labels without a colour. */
  color?: string;
  /** Opens the choice of labels. */
  onPress: () => void;
}

/** The labels of a person, and the way to more. */
export const LabelLine = ({ labels, color: usual, onPress }: LabelLineProps) => (
  <View style={styles.labels}>
    {labels?.map((label, index) => {
      // An empty colour falls back to the usual one too, which ?? would not do. With neither set,
      // the border turns grey and the text keeps its note style.
      const color = label?.color || usual;
      return (
        label && (
          <TouchableOpacity
            key={index}
            style={[styles.label, { borderColor: color ?? viewStyle.grey.frame }]}
            onPress={onPress}
          >
            <Text style={[viewStyle.text.note, !!color && { color }]}>{label.content}</Text>
          </TouchableOpacity>
        )
      );
    })}
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.label, styles.add]}
      onPress={onPress}
    >
      <Icon iconCode={glyphs.plus} style={viewStyle.text.note} />
      <Text style={viewStyle.text.note}>标签</Text>
    </TouchableOpacity>
  </View>
);

const { space, radius, grey } = viewStyle;

const styles = StyleSheet.create({
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.gap,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
  },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 22,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderRadius: radius.chip,
  },
  add: { borderColor: grey.page, backgroundColor: grey.page },
});
