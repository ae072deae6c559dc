import { useCallback, useState } from 'react';
import { ImageViewerModal } from './ImageViewerModal';

/** Pictures over the whole screen, from one of them on. The screen draws `imageViewer` above everything else. */
export function useImageViewer() {
  const [opened, setOpened] = useState({ isShown: false, urls: [] as string[], index: 0 });
  return {
    showImages: useCallback(
      (urls: string[], index: number) => setOpened({ isShown: true, urls, index }),
      [],
    ),
    imageViewer: (
      <ImageViewerModal
        visible={opened.isShown}
        imageUrls={opened.urls.map((url) => ({ url }))}
        imageIndex={opened.index}
        onDismiss={() => setOpened({ ...opened, isShown: false })}
      />
    ),
  };
}
