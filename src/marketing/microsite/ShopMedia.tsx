import { useState } from 'react';
import { Platform } from 'react-native';
import { MediaBlock } from '../../kit/form/MediaBlock';
import { AlbumKind, takeMedia } from '../../kit/form/takeMedia';
import { openSheet } from '../../kit/pickers/openSheet';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { tellHost } from '../../services/hostCall';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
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
  hold: <Value>(upload: Promise<Value>) => Promise<Value>;
}

const MOST = 20;
const onePicture = { most: 1, watermark: true, kind: AlbumKind.pictures };

const addressOf = ({ photoUrl }: ShopMediaItem) => photoUrl ?? '';

/** What was not among the sorted ones, a film or a new picture, comes after them. */
function placeIn(addresses: string[], item: ShopMediaItem): number {
  const place = addresses.indexOf(addressOf(item));
  return place < 0 ? addresses.length : place;
}

/** One group of pictures and films that the site shows of the shop. */
export function ShopMedia({ title, photoType, items, onChange, onDragging, hold }: ShopMediaProps) {
  const { showImages, imageViewer } = useImageViewer();
  const [film, setFilm] = useState<string>();
  const films = items.filter(({ mediaType }) => isSame(mediaType, VIDEO));
  const pictures = items.filter((item) => !films.includes(item));

  const take = (mediaType: number, photoUrl?: string) =>
    photoUrl && onChange((held) => [...held, { photoUrl, mediaType, photoType }]);
  const add = () => {
    if (items.length >= MOST) return MessageTips.showTips(`最多只能上传${MOST}个`);
    openSheet(['照片', '视频'], undefined, (kind) => {
      const taken =
        kind === '照片'
          ? hold(takeMedia(false, onePicture)).then(([picture]) => take(PICTURE, picture))
          : media.selectVideo(false, hold).then((address) => take(VIDEO, address));
      // Whoever failed has told the user.
      taken.catch(() => {});
    });
  };
  const openMenu = (item: ShopMediaItem, open: (address: string) => void) =>
    openSheet(['打开', '删除'], undefined, (action) => {
      if (action === '打开') open(addressOf(item));
      else onChange((held) => held.filter((each) => each !== item));
    });
  const play = (url: string) =>
    Platform.OS === 'android' ? tellHost('VideoManager', 'fullScreenPlay', { url }) : setFilm(url);

  return (
    <>
      <MediaBlock
        title={title}
        photos={pictures.map(addressOf)}
        videos={films.map(addressOf)}
        onAdd={add}
        onPressPhoto={(index) => openMenu(pictures[index]!, (url) => showImages([url], 0))}
        onPressVideo={(index) => openMenu(films[index]!, play)}
        onSort={(addresses) =>
          onChange((held) =>
            [...held].sort((one, other) => placeIn(addresses, one) - placeIn(addresses, other)),
          )
        }
        onDragging={onDragging}
      />
      {imageViewer}
      {film && <VideoLayer url={film} onClose={() => setFilm(undefined)} />}
    </>
  );
}
