import { useRef, useState } from 'react';
import { MediaBlock } from '../../kit/form/MediaBlock';
import { takeMedia } from '../../kit/form/takeMedia';
import { useTaking } from '../../kit/form/useTaking';
import type { Hold } from '../../kit/form/useFilling';
import { openSheet } from '../../kit/pickers/openSheet';
import { hostPlayer } from '../../kit/viewers/hostPlayer';
import { Viewer, type ViewerHandle } from '../../kit/viewers/Viewer';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { media } from '../../services/nativeAPI/media';
import { PICTURE, VIDEO, type ShopMediaItem } from './records';
import { VideoLayer } from './VideoLayer';

interface ShopMediaProps {
  title: string;
  photoType: number;
  items: ShopMediaItem[];
  /** Uploads take a while: each change is made to what is held by then. */
  onChange: (change: (items: ShopMediaItem[]) => ShopMediaItem[]) => void;
  onDragging: (isDragging: boolean) => void;
  /** A save waits for the upload that it is given. */
  hold: Hold;
}

const MOST = 20;

const addressOf = ({ photoUrl }: ShopMediaItem) => photoUrl ?? '';

/** One address may stand twice; an item that came meanwhile follows the sorted ones. */
function inOrder(addresses: string[], held: ShopMediaItem[]): ShopMediaItem[] {
  const left = [...held];
  const sorted = addresses.flatMap((address) => {
    const place = left.findIndex((item) => addressOf(item) === address);
    return place < 0 ? [] : left.splice(place, 1);
  });
  return [...sorted, ...left];
}

/** The list may have been read anew since the item was tapped. */
function without(item: ShopMediaItem, held: ShopMediaItem[]): ShopMediaItem[] {
  const own = held.indexOf(item);
  const place = own < 0 ? held.findIndex((each) => addressOf(each) === addressOf(item)) : own;
  return held.filter((_, index) => index !== place);
}

/** One group of pictures and films that the site shows of the shop. */
export function ShopMedia({ title, photoType, items, onChange, onDragging, hold }: ShopMediaProps) {
  const viewer = useRef<ViewerHandle>(null);
  const [film, setFilm] = useState<string>();
  const isVideo = (index: number) => isSame(items[index]?.mediaType, VIDEO);

  const take = useTaking(
    (onChosen, mediaType: number) =>
      mediaType === VIDEO
        ? media.selectVideo(false, onChosen)
        : takeMedia(false, { watermark: true }, onChosen).then(([picture]) => picture),
    (photoUrl, mediaType) =>
      photoUrl && onChange((held) => [...held, { photoUrl, mediaType, photoType }]),
    { hold },
  );
  const add = () => {
    if (items.length >= MOST) return MessageTips.showTips(`最多只能上传${MOST}个`);
    openSheet(['照片', '视频'], undefined, (kind) => take(kind === '视频' ? VIDEO : PICTURE));
  };
  const play = (url: string) => (hostPlayer() ?? setFilm)(url);
  function openMenu(index: number) {
    const item = items[index]!;
    const show = (url: string) => viewer.current?.showImageViewer([{ url }]);
    const open = isVideo(index) ? play : show;
    openSheet(['打开', '删除'], undefined, (action) => {
      if (action === '打开') open(addressOf(item));
      else onChange((held) => without(item, held));
    });
  }

  return (
    <>
      <MediaBlock
        title={title}
        photos={items.map(addressOf)}
        isVideo={isVideo}
        onAdd={add}
        onPressPhoto={openMenu}
        onSort={(addresses) => onChange((held) => inOrder(addresses, held))}
        onDragging={onDragging}
      />
      <Viewer ref={viewer} closesOnTap />
      {film && <VideoLayer url={film} onClose={() => setFilm(undefined)} />}
    </>
  );
}
