/*
 * Shows one text on a cover that can be dragged and tapped, in the same frame as a picture. It
 * passes no resize callbacks, so the handles change the box while the letters keep their size; a
 * larger box makes room for more text within the two lines.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { DraggableView } from './DraggableView';
import { StickerFrame, type StickerActions } from './StickerFrame';

interface TextStickerProps extends StickerActions {
  isEdit: boolean;
  /** From the upper left corner of the cover. */
  start: number;
  text: string;
  style?: StyleProp<TextStyle>;
  onPress: () => void;
}

export const TextSticker = ({
  isEdit,
  start,
  text,
  style,
  onPress,
  ...actions
}: TextStickerProps) => (
  <DraggableView style={{ top: start, left: start }}>
    <StickerFrame isEdit={isEdit} {...actions}>
      <TouchableOpacity accessibilityRole="button" style={styles.fill} onPress={onPress}>
        <Text
          selectable={false}
          numberOfLines={2}
          ellipsizeMode="tail"
          style={[styles.text, style]}
        >
          {text}
        </Text>
      </TouchableOpacity>
    </StickerFrame>
  </DraggableView>
);

/**
 * `fill` stretches over the whole box, so a tap beside the letters counts too.
 */
const styles = StyleSheet.create({
  fill: { alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, textAlign: 'center' },
});
