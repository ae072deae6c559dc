import { useCallback, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { isMeant } from '../../look/secondTap';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { onPicture, ZoomGallery, type ZoomGalleryProps } from './ZoomGallery';

export interface ViewerHandle {
  showImageViewer: (imageUrls: ZoomGalleryProps['imageUrls'], index?: number) => void;
}

export interface ViewerProps extends Omit<ZoomGalleryProps, 'imageUrls' | 'imageIndex'> {
  ref?: Ref<ViewerHandle>;
  /** A tap on the picture closes it as well. */
  closesOnTap?: boolean;
}

/**
 * Zoomable pictures over the whole screen, which cannot be saved. A screen places it once
 * and opens it by its reference. Usually pictures are opened by `useImageViewer`.
 */
export function Viewer({ ref, closesOnTap, ...props }: ViewerProps) {
  const [shown, setShown] = useState<{
    imageUrls: ZoomGalleryProps['imageUrls'];
    index: number;
    opening: number;
  }>();
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  const closeByTap = useCallback<NonNullable<ZoomGalleryProps['onTap']>>(
    ({ absoluteX: pageX, absoluteY: pageY }) => {
      if (isMeant({ pageX, pageY }, 'picture')) setVisible(false);
    },
    [],
  );

  useImperativeHandle(ref, () => ({
    showImageViewer(imageUrls, index = 0) {
      setShown((last) => ({ imageUrls, index, opening: (last?.opening ?? 0) + 1 }));
      setVisible(true);
    },
  }));

  return (
    <Layer
      visible={visible}
      onClose={hide}
      shade={viewStyle.background.black_0_8}
      at="whole"
      ignoresTaps
    >
      {shown && (
        <ZoomGallery
          key={shown.opening}
          {...(closesOnTap && { onTap: closeByTap })}
          {...props}
          imageUrls={shown.imageUrls}
          imageIndex={shown.index}
        />
      )}
      <TouchableOpacity
        style={styles.close}
        hitSlop={12}
        onPress={hide}
        accessibilityRole="button"
        accessibilityLabel="关闭"
      >
        <Icon iconCode={glyphs.close} style={styles.glyph} />
      </TouchableOpacity>
    </Layer>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 54, left: 15 },
  glyph: { fontSize: 24, color: viewStyle.font.color.white, ...onPicture },
});
