import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface PictureBoxProps {
  /** What the empty box asks for. */
  text: string;
  /** Has the plus stand above the text. */
  isTall?: boolean;
  uri?: string | null;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A dashed box that takes a picture and then shows it. */
export function PictureBox({ text, isTall, uri, onPress, style }: PictureBoxProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      style={[styles.box, style, !!uri && styles.filled]}
      onPress={onPress}
    >
      {uri ? (
        <Image source={{ uri }} resizeMode="cover" style={styles.picture} />
      ) : (
        <>
          {isTall && <Text style={styles.plus}>+</Text>}
          <Text style={styles.text}>{isTall ? text : `+ ${text}`}</Text>
        </>
      )}
    </TouchableOpacity>
  );
}

const { c999, main } = viewStyle.font.color;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: viewStyle.colours.uploadFrame,
    borderRadius: 8,
    backgroundColor: viewStyle.colours.uploadGround,
    overflow: 'hidden',
  },
  filled: { borderStyle: 'solid', borderColor: viewStyle.border.color.light_grey },
  picture: { width: '100%', height: '100%' },
  plus: { fontSize: 32, lineHeight: 36, color: main },
  text: { fontSize: 14, lineHeight: 20, color: c999 },
});
