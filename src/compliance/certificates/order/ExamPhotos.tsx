import type { ReactNode } from 'react';
import { usePhotoChoice } from '../../../kit/form/items/usePhotoChoice';
import { fitting, takeMedia } from '../../../kit/form/takeMedia';
import { useTaking } from '../../../kit/form/useTaking';
import { Grid } from '../../../kit/Grid';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { openSheet } from '../../../kit/pickers/openSheet';
import { AddPhotoCell } from './AddPhotoCell';
import { PhotoCell } from './PhotoCell';

export const MOST_PHOTOS = 6;
const REMOVE = '删除';

export const TOO_MANY = `照片最多可上传${MOST_PHOTOS}张`;
const tellMost = () => MessageTips.showTips(TOO_MANY);

export const photoSources: [string, string] = ['拍照', '从相册选'];

/** Asks what to do with a photo that was tapped. */
export const showPhotoMenu = (open: () => void, remove?: () => void) =>
  openSheet(remove ? ['打开', REMOVE] : ['打开'], undefined, (action) =>
    action === REMOVE ? remove?.() : open(),
  );

interface ExamPhotosProps {
  photos: string[];
  /** Caption of the cell that adds one. */
  title: string;
  canChange: boolean;
  /** Ends when they are saved. */
  onChange: (photos: string[]) => unknown;
  showImages: (urls: string[], index: number) => void;
  /** Cells before the photos. */
  children?: ReactNode;
}

/** Photos that prove something, four in a row. */
export function ExamPhotos({
  photos,
  title,
  canChange,
  onChange,
  showImages,
  children,
}: ExamPhotosProps) {
  const take = useTaking(
    (onChosen, fromCamera: boolean) =>
      takeMedia(fromCamera, { most: MOST_PHOTOS - photos.length }, onChosen),
    (taken) =>
      taken.length && onChange([...photos, ...fitting(taken, photos, MOST_PHOTOS, tellMost)]),
  );
  const { sheet, choose } = usePhotoChoice(take, photoSources);
  const add = () => (photos.length < MOST_PHOTOS ? choose() : tellMost());
  return (
    <>
      <Grid columns={4} gap={10}>
        {children}
        {photos.map((uri, index) => (
          <PhotoCell
            key={index}
            uri={uri}
            label={`照片${index + 1}`}
            onPress={() =>
              showPhotoMenu(
                () => showImages(photos, index),
                canChange ? () => onChange(photos.filter((photo) => photo !== uri)) : undefined,
              )
            }
          />
        ))}
        {canChange && <AddPhotoCell title={title} click={add} />}
      </Grid>
      {sheet}
    </>
  );
}
