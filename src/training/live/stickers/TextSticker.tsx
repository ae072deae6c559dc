import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { DraggableView } from './DraggableView';
import { StickerFrame, type StickerActions } from './StickerFrame';

interface TextStickerProps extends StickerActions {
  isEdit: boolean;
  text: string;
  style?: StyleProp<TextStyle>;
  onPress: () => void;
}

export const TextSticker = ({ isEdit, text, style, onPress, ...actions }: TextStickerProps) => (
  <DraggableView style={styles.start}>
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

const styles = StyleSheet.create({
  start: { top: viewStyle.space.wide, left: viewStyle.space.wide },
  fill: { alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, textAlign: 'center' },
});
