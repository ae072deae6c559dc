/*
 * Shows one picture on a cover that can be dragged, resized and tapped. DraggableView keeps the
 * place and StickerFrame the box with its handles, while the size of the picture is kept here and
 * follows the frame's callbacks.
 */
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { DraggableView } from './DraggableView';
import { StickerFrame, type StickerActions } from './StickerFrame';

interface ImageStickerProps extends StickerActions {
  isEdit: boolean;
  /** From the upper right corner of the cover. */
  start: number;
  image: string;
  style?: StyleProp<ImageStyle>;
  onPress: () => void;
}

export function ImageSticker({
  isEdit,
  start,
  image,
  style,
  onPress,
  ...actions
}: ImageStickerProps) {
  // Runs alongside the frame's own scale: both start at 100 by 60, and one enlargement makes both
  // 200 by 120.
  const [scale, setScale] = useState(1);
  return (
    <DraggableView style={{ top: start, right: start }}>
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
