import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { confirm } from '../../services/feedback/confirm';
import { getFileType } from '../../services/request/fileType';
import { hostPlayer } from '../viewers/hostPlayer';
import { useImageViewer } from '../viewers/useImageViewer';
import { usePhotoChoice } from './items/usePhotoChoice';
import { MediaGrid } from './MediaGrid';
import { AlbumKind, takeMedia } from './takeMedia';
import { useFollowedState } from './useFollowedState';
import { useTaking } from './useTaking';
import { useLatest } from '../useLatest';

export interface PhotoEntry {
  /** "photo". */
  type: string;
  uri: string;
}

export const photoEntry = (uri: string): PhotoEntry => ({ type: 'photo', uri });

/** After an upload or a drag: the whole list, and after an upload what it was before and what is new. */
export interface PhotosChanged {
  oldPicList?: PhotoEntry[];
  newPicList?: PhotoEntry[];
  allPicList: PhotoEntry[];
}

export interface PhotoDeleted {
  /** The whole list without the photo. */
  newPicList: PhotoEntry[];
  deleteIndex: number;
}

export interface SortablePhotoGridHandle {
  /** Has the user add photos. */
  uploadPhoto: () => void;
  photos: PhotoEntry[];
  /** Replaces the photos without telling the owner. */
  changePhotos: (photos: PhotoEntry[]) => void;
}

interface SortablePhotoGridProps {
  ref?: Ref<SortablePhotoGridHandle>;
  /** What the tiles are called for who cannot see them. */
  title: string;
  /** One line: at most three photos and the tile that adds. */
  onlyFour?: boolean;
  hideAddBtn?: boolean;
  /** Taken whenever it changes, unless it is empty. */
  imageList?: PhotoEntry[];
  /** May end when the change is stored. */
  finishUp: (change: PhotosChanged) => unknown;
  deletePic: (change: PhotoDeleted) => void;
  /** The page around the grid must not scroll meanwhile. */
  onDragging?: (isDragging: boolean) => void;
  /** Drawn while there are no photos. */
  emptyView?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const paperPhotos = { most: 10, watermark: true, kind: AlbumKind.picturesAndVideos };
const DRAWN_OF_FOUR = 3;

/** The album offers films, too. */
const isFilm = (photo?: PhotoEntry) => getFileType(photo?.uri.split('?')[0]).startsWith('video/');

/** Photos that the user adds, opens, deletes and puts in order. The grid holds them, its owner stores each change. */
export function SortablePhotoGrid({
  ref,
  title,
  onlyFour = false,
  hideAddBtn = false,
  imageList,
  finishUp,
  deletePic,
  onDragging,
  emptyView,
  style,
}: SortablePhotoGridProps) {
  const { showImages, imageViewer } = useImageViewer();
  const [photos, setPhotos] = useFollowedState<PhotoEntry[]>(imageList, (held = []) =>
    imageList?.length ? imageList : held,
  );
  const drawn = onlyFour ? photos.slice(0, DRAWN_OF_FOUR) : photos;

  // A question may be open meanwhile.
  const remove = useLatest((uri: string) => {
    const deleteIndex = photos.findIndex((photo) => photo.uri === uri);
    if (deleteIndex < 0) return;
    const newPicList = photos.filter((_, index) => index !== deleteIndex);
    setPhotos(newPicList);
    deletePic({ newPicList, deleteIndex });
  });

  const take = useTaking(
    (onChosen, fromCamera: boolean) => takeMedia(fromCamera, paperPhotos, onChosen),
    (addresses) => {
      if (!addresses.length) return undefined;
      const newPicList = addresses.map(photoEntry);
      const allPicList = [...photos, ...newPicList];
      setPhotos(allPicList);
      return finishUp({ oldPicList: photos, newPicList, allPicList });
    },
  );
  const { sheet, choose, ask } = usePhotoChoice(take);
  const askToRemove = (uri: string) =>
    confirm('是否删除照片，删除后不可恢复', '确定', () => remove(uri));
  function openMenu(index: number) {
    const { uri } = photos[index]!;
    const play = hostPlayer();
    const pictures = photos.filter((photo) => !isFilm(photo)).map((photo) => photo.uri);
    const show = () => showImages(pictures, pictures.indexOf(uri));
    const open = isFilm(photos[index]) ? play && (() => play(uri)) : show;
    ask(open ? ['打开', '删除'] : ['删除'], (choice) =>
      open && choice === 0 ? open() : askToRemove(uri),
    );
  }

  useImperativeHandle(ref, () => ({ uploadPhoto: choose, photos, changePhotos: setPhotos }));

  return (
    <View style={style}>
      <MediaGrid
        title={title}
        photos={drawn.map(({ uri }) => uri)}
        isVideo={(index) => isFilm(drawn[index])}
        onAdd={hideAddBtn ? undefined : choose}
        onPressPhoto={openMenu}
        onSort={(addresses) => {
          const allPicList = [...addresses.map(photoEntry), ...photos.slice(drawn.length)];
          setPhotos(allPicList);
          finishUp({ allPicList });
        }}
        onDragging={onDragging}
      />
      {!photos.length && emptyView}
      {imageViewer}
      {sheet}
    </View>
  );
}
