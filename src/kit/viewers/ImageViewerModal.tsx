import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { settings } from '../../config/settings';
import { ActionSheetModal, type ActionSheetHandle } from '../menus/ActionSheetModal';
import { MessageTips } from '../../services/feedback/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { Image, TouchableOpacity } from '../../look/primitives';
import { isHaveCatHeader, navBarToStatusBar } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { ZoomGallery, type ViewerImage } from './ZoomGallery';

export interface ImageViewerModalProps {
  visible: boolean;
  imageUrls: ViewerImage[] | null | undefined;
  /** The picture shown first. */
  imageIndex?: number;
  /** Asks the owner to hide the viewer. */
  onDismiss: () => void;
}

async function saveToAlbum(url: string) {
  try {
    await file.saveNetImageToAlbum(url, 'jpg');
  } catch {
    // The user has been told.
    return;
  }
  MessageTips.showTips('保存成功');
}

/** Zoomable pictures over the whole screen; a long press saves the shown one to the album. */
export function ImageViewerModal({
  visible,
  imageUrls,
  imageIndex,
  onDismiss,
}: ImageViewerModalProps) {
  const menu = useRef<ActionSheetHandle>(null);
  const offerSaving = useCallback(({ url }: ViewerImage) => {
    if (url) menu.current?.showActionSheet(['保存到相册'], () => saveToAlbum(url));
  }, []);
  return (
    <Layer
      visible={visible}
      onClose={onDismiss}
      shade={viewStyle.font.color.black}
      at="whole"
      ignoresTaps
    >
      <ZoomGallery imageUrls={imageUrls} imageIndex={imageIndex} onLongPress={offerSaving} />
      <TouchableOpacity
        style={styles.close}
        onPress={onDismiss}
        accessibilityRole="button"
        accessibilityLabel="关闭"
      >
        <Image
          source={{ uri: `${settings.hosts.image}/queloresource/appimage/iconClose.png` }}
          style={styles.picture}
        />
      </TouchableOpacity>
      <ActionSheetModal ref={menu} />
    </Layer>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: isHaveCatHeader() ? navBarToStatusBar() - 4 : 10, right: 15 },
  picture: { width: 36, height: 36 },
});
