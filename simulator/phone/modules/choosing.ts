import type { HostModule } from '../hostModule';
import { uploadByHost } from './files';

const PHOTOS = [
  'room-1.jpg',
  'room-2.jpg',
  'room-3.jpg',
  'woman-4.jpg',
  'woman-9.jpg',
  'man-5.jpg',
];
const VIDEOS = ['video-1.mp4', 'video-2.mp4'];

/** What the album offers, by `mediaType`. */
const albums: Record<number, string[]> = { 1: PHOTOS, 2: VIDEOS, 3: [...PHOTOS, ...VIDEOS] };

/** What stands before the camera, by `photoType`. */
const cameras: Record<number, { title: string; samples: string[] }> = {
  4: { title: '拍照', samples: [...PHOTOS, 'paper-护照.jpg'] },
  6: { title: '录制视频', samples: VIDEOS },
  7: { title: '拍摄身份证人像面', samples: ['paper-居民身份证.jpg'] },
  8: { title: '拍摄身份证国徽面', samples: ['paper-身份证国徽面.jpg'] },
  9: { title: '拍摄营业执照', samples: ['paper-营业执照.jpg'] },
};

// Loaded when asked for: these two draw with the module's own pieces, which a start does without.
/* eslint-disable @typescript-eslint/no-require-imports */
const album = () => require('../hostAlbum') as typeof import('../hostAlbum');
const pickers = () => require('../hostPickers') as typeof import('../hostPickers');
/* eslint-enable */

/** Operations of the host's `util` that take a picture or a video. */
export const camera = {
  photo: {
    run: async (request) => {
      const { photoType = 2, returnType, cropBoxRatioWidth, cropBoxRatioHeight } = request;
      const isVideo = photoType === 6 || returnType === 1;
      const scene = cameras[photoType] ?? { title: '相册', samples: isVideo ? VIDEOS : PHOTOS };
      const ratio =
        cropBoxRatioWidth && cropBoxRatioHeight && cropBoxRatioWidth / cropBoxRatioHeight;
      const files = await album().openAlbum({
        ...scene,
        most: 1,
        ratio: ratio || undefined,
      });
      return { filePath: files[0]!.uri };
    },
  },
} satisfies Partial<HostModule<'util'>>;

/** The host's poster editor, given no picture: it begins with one of the album. */
export async function editOwnPicture(ratio?: number) {
  const [picture] = await album().openAlbum({ title: '相册', most: 1, samples: PHOTOS, ratio });
  return { value: await uploadByHost(picture!) };
}

/** The host's page on which a customer signs. */
export async function signByHand() {
  const samples = ['paper-手写签名.jpg'];
  const [signature] = await album().openAlbum({ title: '手写签名', most: 1, samples });
  return { value: await uploadByHost(signature!) };
}

/** Operations of the host's `extra` that let the user choose. */
export const choosers = {
  showChoosePicker: {
    on: 'android',
    run: (request) => pickers().showHostPicker(request),
  },
  photoAndUpload: {
    run: async ({ maxSize, needUploadImage, mediaType }) => {
      const samples = albums[mediaType] ?? PHOTOS;
      const files = await album().openAlbum({ title: '相册', most: maxSize, samples });
      const stored = needUploadImage && (await Promise.all(files.map(uploadByHost)));
      return { imageList: stored || files.map(({ uri }) => uri) };
    },
  },
} satisfies Partial<HostModule<'extra'>>;
