/*
 * Shows the head photo and three blocks of media, and writes each addition, removal or new order
 * to the record at once. An addition runs from `add` through the sheet of `usePhotoChoice` to
 * `take`, which fetches the media, and ends in `join`, which sorts the addresses into their
 * fields. A press on a tile opens a menu from that same sheet, to view or delete. `held` is the
 * common ground: tiles, positions and written lists all refer to it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../../../kit/useLatest';
import { usePhotoChoice } from '../../../kit/form/items/usePhotoChoice';
import { PictureBox } from '../../../kit/form/PictureBox';
import { AlbumKind, fitting, takeMedia } from '../../../kit/form/takeMedia';
import { useTaking } from '../../../kit/form/useTaking';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useImageViewer } from '../../../kit/viewers/useImageViewer';
import { hostPlayer } from '../../../kit/viewers/hostPlayer';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { withoutEmpty } from '../../../services/values/withoutEmpty';
import type { AuntPhotoVideo } from '../../../shared/worker/records';
import { MediaBlock } from '../../../kit/form/MediaBlock';
import type { StepProps } from './stepProps';
import { StepPage } from './StepPage';

/** What a picture is added to: the field of the record that holds it. */
type MediaTarget = 'auntHeadPhoto' | Exclude<keyof AuntPhotoVideo, 'videos'>;

/**
 * Checked three times: before the sheet opens, in the number asked for, and again in `join` when
 * the pictures arrive.
 */
const MOST_INNER = 12;
const MOST = 50;

/**
 * Goes by the ending of the address, whatever its case. In `join`, an address among the photos
 * that does not match is filed as a video.
 */
const isPicture = (address: string) => /\.(?:gif|jpe?g|bmp|png|webp|hei[cf])$/i.test(address);

const tellMostInner = () => MessageTips.showTips(`内部可见照片最多上传${MOST_INNER}张!`);

/** The worker's pictures and videos, stored as soon as they are taken. */
export function PhotosStep({ aunt, dispatch, hold }: StepProps<'auntHeadPhoto' | 'photoVideo'>) {
  const { showImages, imageViewer } = useImageViewer();
  const [isDragging, setDragging] = useState(false);
  // Tiles are numbered by these lists without empty entries, so a position must be looked up here
  // and not in `aunt.photoVideo`. The next write of a list stores it without the empties.
  const held = {
    photos: withoutEmpty(aunt.photoVideo?.photos),
    videos: withoutEmpty(aunt.photoVideo?.videos),
    certPhotos: withoutEmpty(aunt.photoVideo?.certPhotos),
    innerPhotos: withoutEmpty(aunt.photoVideo?.innerPhotos),
  };
  const change = (value: AuntPhotoVideo) => dispatch({ type: 'photoVideo', value });

  // Called once the addresses are there, which may be long after the choice. An empty list means
  // nothing was obtained, and the record stays untouched.
  function join(added: string[], _fromCamera: boolean, target: MediaTarget) {
    if (!added.length) return;
    if (target === 'auntHeadPhoto') {
      dispatch({ type: 'base', value: { auntHeadPhoto: added[0] } });
    } else if (target === 'photos') {
      // Both lists go in one change: `2.PNG` and `film.mp4` chosen together end up one in each.
      change({
        photos: [...held.photos, ...added.filter(isPicture)],
        videos: [...held.videos, ...added.filter((address) => !isPicture(address))],
      });
    } else {
      const isInner = target === 'innerPhotos';
      // The room may have shrunk since the choice: with 10 held, two choices of 2 may be under
      // way, and the second to arrive finds 12 and is cut to nothing.
      const more = isInner ? fitting(added, held[target], MOST_INNER, tellMostInner) : added;
      change({ [target]: [...held[target], ...more] });
    }
  }
  // A sheet may be open meanwhile.
  const remove = useLatest((field: keyof AuntPhotoVideo, index: number) =>
    change({ [field]: held[field].filter((_, position) => position !== index) }),
  );

  const room = MOST_INNER - held.innerPhotos.length;
  // `hold` lets the next save wait for what is under way. The head photo is marked as replacing,
  // since there is just one; the other targets add to their list.
  const take = useTaking(
    (onChosen, fromCamera: boolean, target: MediaTarget) => {
      const wanted = {
        most: { auntHeadPhoto: 1, photos: MOST, certPhotos: MOST, innerPhotos: room }[target],
        // Customers see these.
        watermark: target === 'photos' || target === 'certPhotos',
        kind: target === 'photos' ? AlbumKind.picturesAndVideos : AlbumKind.pictures,
      };
      return takeMedia(fromCamera, wanted, onChosen);
    },
    join,
    { hold, replaces: (_, target) => target === 'auntHeadPhoto' },
  );
  const { sheet, choose, ask } = usePhotoChoice(take);
  function add(target: MediaTarget) {
    // `room` is below zero when the record already holds more than the limit.
    if (target === 'innerPhotos' && room <= 0) {
      tellMostInner();
    } else choose(target);
  }

  // `choice` is the position in the labels. With `open` given, 0 opens and 1 deletes; without it
  // deletion is itself at 0, so `open` has to be tested first.
  const openMenu = (field: keyof AuntPhotoVideo, index: number, open?: () => void) =>
    ask(open ? ['打开', '删除'] : ['删除'], (choice) =>
      open && choice === 0 ? open() : remove(field, index),
    );
  const pressVideo = (index: number) => {
    // `hostPlayer` may give nothing, and then the menu has no entry for opening.
    const play = hostPlayer();
    openMenu('videos', index, play && (() => play(held.videos[index]!)));
  };

  // What the three blocks share, bound to one field. Sorting writes that field alone, so ordering
  // photos leaves the videos beside them as they are.
  const section = (field: 'photos' | 'certPhotos' | 'innerPhotos') => ({
    photos: held[field],
    onAdd: () => add(field),
    onPressPhoto: (index: number) => openMenu(field, index, () => showImages(held[field], index)),
    onSort: (photos: string[]) => change({ [field]: photos }),
    onDragging: setDragging,
  });

  // The page must not scroll while a tile is dragged. The viewer and the sheet stand beside the
  // page, not within its scrolled content.
  return (
    <>
      <StepPage scrollEnabled={!isDragging}>
        <View style={styles.head}>
          <PictureBox
            text="上传生活照"
            isTall
            uri={aunt.auntHeadPhoto}
            onPress={() => add('auntHeadPhoto')}
            style={styles.avatar}
          />
          <Text style={styles.caption}>上传头像和生活照</Text>
        </View>
        <MediaBlock
          title="添加照片或视频"
          videos={held.videos}
          onPressVideo={pressVideo}
          {...section('photos')}
        />
        <MediaBlock title="添加资格证照片" {...section('certPhotos')} />
        <MediaBlock
          title="添加内部可见照片"
          note="  (仅对内展示,分享后不会显示在简历)"
          {...section('innerPhotos')}
        />
      </StepPage>
      {imageViewer}
      {sheet}
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    marginTop: viewStyle.space.block,
    paddingVertical: viewStyle.space.edge,
    backgroundColor: viewStyle.background.white,
  },
  avatar: { width: 116, height: 116 },
  caption: { ...viewStyle.text.body, marginTop: viewStyle.space.gap },
});
