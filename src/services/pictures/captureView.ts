import type { RefObject } from 'react';
import { PixelRatio, Platform, type View } from 'react-native';
import { captureRef, releaseCapture } from 'react-native-view-shot';
import { Failure } from '../failure';
import { globalValueConfig } from '../login/globalValueConfig';
import { storedAddress } from '../request/envelope';
import { request } from '../request/request';

interface Pixels {
  width: number;
  height: number;
}

/** iPhones count the wanted size in points. */
const wanted = ({ width, height }: Pixels): Pixels => {
  const ratio = Platform.OS === 'ios' ? PixelRatio.get() : 1;
  return { width: width / ratio, height: height / ratio };
};

/** What has just changed is drawn by then. */
const drawn = () =>
  new Promise<void>((resolve) =>
    requestAnimationFrame(() => requestAnimationFrame(() => resolve())),
  );

/** Pixels above which an iPhone gives an empty picture, unless it draws the view in another way. */
const HIGHEST = 8000;

/** Of a picture that is needed no more. */
export { releaseCapture };

/**
 * A drawn view as a JPEG file, in the size it is laid out in, whatever scale it
 * is shown at, or in a size of its own. Resolves with the file's address. It
 * may show a signature or a phone number: whoever takes it releases it. A view
 * that may be higher than some screens comes with its height.
 */
export async function captureView(
  view: RefObject<View | null>,
  quality = 0.8,
  size?: Pixels,
  height = 0,
): Promise<string> {
  await drawn();
  const useRenderInContext = height * PixelRatio.get() > HIGHEST;
  return captureRef(view, {
    format: 'jpg',
    quality,
    useRenderInContext,
    ...(size && wanted(size)),
  });
}

/** Uploads a drawn view, and leaves no picture of it on the phone. */
export async function uploadView<Answer>(
  view: RefObject<View | null>,
  upload: (picture: string) => Promise<Answer>,
): Promise<Answer> {
  const picture = await captureView(view).catch(() => {
    throw new Failure('截取图片失败');
  });
  return upload(picture).finally(() => releaseCapture(picture));
}

/** Stores a drawn view among the public pictures, such as logos and covers; gives its address. */
export const storeCapture = async (picture: string): Promise<string> =>
  storedAddress(
    await request.upload(
      `${globalValueConfig.UPLOAD_HOST}/uploadPic`,
      { paths: [picture] },
      false,
      'code',
    ),
  );
