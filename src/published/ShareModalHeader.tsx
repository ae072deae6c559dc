/*
 * Draws an optional title and, below it, an optional check box with its text. The tick shows what
 * `checkBox.check` says and nothing is stored here, so a tap changes the picture only once the
 * owner passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { INSET } from '../kit/form/formLook';
import { Icon } from '../look/Icon';
import { Text } from '../look/primitives';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';

export interface ShareModalHeaderProps {
  titleText?: string;
  checkBox?: { check?: boolean; content?: string };
  /**
   * Gets no value: the owner works out the new state from the `check` it passed.
   */
  onChecked?: () => void;
}

/** What stands above the targets of a share sheet: a title, and a choice that goes with the share. */
export function ShareModalHeader({ titleText, checkBox, onChecked }: ShareModalHeaderProps) {
  // An empty title counts as none. A `checkBox` object counts even when it is empty, and then
  // shows an unticked box.
  if (!titleText && !checkBox) return null;
  return (
    <View style={styles.header}>
      {!!titleText && <Text style={styles.title}>{titleText}</Text>}
      {checkBox && (
        <View style={styles.line}>
          <Icon
            iconCode={checkBox.check ? glyphs.tickedBox : glyphs.box}
            accessibilityRole="checkbox"
            accessibilityLabel={checkBox.content}
            accessibilityState={{ checked: !!checkBox.check }}
            style={[styles.box, checkBox.check && styles.checked]}
            onPress={() => onChecked?.()}
          />
          <Text style={styles.content}>{checkBox.content}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The box's padding of 4 widens the area that takes a tap; the margin of -4 takes it back on the
 * left, so the glyph still lines up with the title above.
 */
const styles = StyleSheet.create({
  header: { gap: 8, paddingTop: 16, paddingHorizontal: INSET },
  title: { fontSize: 12, color: viewStyle.background.black_0_4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  box: { padding: 4, marginLeft: -4, fontSize: 18, color: viewStyle.background.black_0_3 },
  checked: { color: viewStyle.font.color.main },
  content: { flexShrink: 1, marginLeft: 4, fontSize: 14, color: viewStyle.font.color.c333 },
});
