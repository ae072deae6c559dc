import { useState } from 'react';
import { failureText } from '../../services/hostCall';
import { confirm } from '../../services/confirm';
import { MessageTips } from '../../services/MessageTips';
import { media } from '../../services/nativeAPI/media';
import { useNewest } from '../../kit/useNewest';
import { useSend } from '../../kit/useSend';
import { keepPicture } from './api';

/** Cut to the shape of a poster. */
const POSTER_SHAPE = '?x-oss-process=image/resize,m_fill,w_750,h_1200';

/** Lets the user bring a background of his own. Before the first one he is told its shape. */
export function useOwnBackground(onAdd: (picture: string) => void): () => void {
  const [isTold, setTold] = useState(false);
  const { send: keep } = useSend(
    (picture: string) => keepPicture(picture + POSTER_SHAPE),
    { stays: true },
    (kept) => void (kept && onAdd(kept)),
  );
  const newest = useNewest();
  const choose = () =>
    newest(media.multiImagePickerAndUpload(1)).then(
      ([picture]) => void (picture && keep(picture)),
      // Giving up is no failure.
      (failure) => failure && MessageTips.showTips(failureText(failure)),
    );
  return () => {
    if (isTold) {
      void choose();
      return;
    }
    setTold(true);
    confirm('为了背景的美观性，图片尺寸最好是宽高比为5：8哦', '我知道了', () => void choose(), {
      title: '温馨提示',
    });
  };
}
