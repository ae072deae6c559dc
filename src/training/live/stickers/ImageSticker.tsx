import { useState } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { DraggableView } from './DraggableView';
import { StickerFrame, type StickerActions } from './StickerFrame';

interface ImageStickerProps extends StickerActions {
  isEdit: boolean;
  image: string;
  style?: StyleProp<ImageStyle>;
  onPress: () => void;
}

export function ImageSticker({ isEdit, image, style, onPress, ...actions }: ImageStickerProps) {
  const [scale, setScale] = useState(1);
  return (
    <DraggableView style={styles.start}>
      <StickerFrame
        isEdit={isEdit}
        onEnlarge={() => setScale(scale * 2)}
        onSmaller={() => setScale(scale / 2)}
        {...actions}
      >
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel="贴图"
          onPress={onPress}
        >
          <Image
            source={{ uri: image }}
            resizeMode="contain"
            style={[{ width: 100 * scale, height: 60 * scale }, style]}
          />
        </TouchableOpacity>
      </StickerFrame>
    </DraggableView>
  );
}

const styles = StyleSheet.create({
  start: { top: viewStyle.space.wide, right: viewStyle.space.wide },
});
