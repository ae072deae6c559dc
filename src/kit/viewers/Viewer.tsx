import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { useIsMeant } from '../../look/secondTap';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLatest } from '../useLatest';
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
        <Pictures
          key={shown.opening}
          onTapPicture={closesOnTap ? hide : undefined}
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

/** Within the layer, whose window counts the finger's place from an edge of its own. */
function Pictures({ onTapPicture, ...props }: ZoomGalleryProps & { onTapPicture?: () => void }) {
  const isMeant = useIsMeant();
  const tap = useLatest(
    ({ absoluteX: pageX, absoluteY: pageY }: { absoluteX: number; absoluteY: number }) => {
      if (isMeant({ pageX, pageY }, 'picture')) onTapPicture?.();
    },
  );
  return <ZoomGallery {...(onTapPicture && { onTap: tap })} {...props} />;
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 54, left: 15 },
  glyph: { fontSize: 24, color: viewStyle.font.color.white, ...onPicture },
});
