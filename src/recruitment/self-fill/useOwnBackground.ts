import { useState } from 'react';
import { confirm } from '../../services/feedback/confirm';
import { takeMedia } from '../../kit/form/takeMedia';
import { useTaking } from '../../kit/form/useTaking';
import { resized } from '../../look/pictures';
import { keepPicture } from './api';

/** Cut to the shape of a poster. */
const POSTER_SHAPE = '?x-oss-process=image/resize,m_fill,w_750,h_1200';

/** Lets the user bring a background of his own. Before the first one he is told its shape. */
export function useOwnBackground(onAdd: (picture: string) => void): () => void {
  const [isTold, setTold] = useState(false);
  const choose = useTaking(
    async () => {
      const [picture] = await takeMedia(false);
      return picture && keepPicture(resized(picture, POSTER_SHAPE));
    },
    (kept) => kept && onAdd(kept),
  );
  return () => {
    if (isTold) {
      choose();
      return;
    }
    setTold(true);
    confirm('为了背景的美观性，图片尺寸最好是宽高比为5：8哦', '我知道了', () => choose(), {
      title: '温馨提示',
    });
  };
}
