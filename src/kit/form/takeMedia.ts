import { keepTouchesUntilTap } from '../../look/layer/keepTouches';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { MessageTips } from '../../services/feedback/MessageTips';
import { media, type OnChosen } from '../../services/nativeAPI/media';
import { record } from '../../services/nativeAPI/record';
import { told } from '../../services/feedback/tellFailure';
import { checkAppVersion } from '../../services/nativeAPI/versionGate';

/** Kinds of media as the host's album knows them. */
export enum AlbumKind {
  pictures = 1,
  videos = 2,
  picturesAndVideos = 3,
}

interface Wanted {
  /** Most from the album. */
  most?: number;
  /** Left out where pictures never get one. */
  watermark?: boolean;
  kind?: AlbumKind;
  /** Beside the indicator. */
  loading?: string;
}

/** Milliseconds for which a host that uploads keeps the screen: enough for most films. */
const LONGEST_UPLOAD = 300_000;

async function chooseMedia(
  { most = 1, watermark, kind = AlbumKind.pictures, loading = '上传中...' }: Wanted,
  onChosen?: OnChosen,
): Promise<string[]> {
  // Newer hosts put the watermark on and upload by themselves.
  const hostUploads =
    watermark !== undefined && checkAppVersion(hostVersions.photoAndUpload.withWatermark) >= 0;
  // The host uploads unseen: its album opens above the indicator, which stays until the answer.
  const endLoading = MessageTips.showLoading(loading, LONGEST_UPLOAD);
  // Some hosts never answer for an album that was closed: who can touch the screen again may go on.
  const free = keepTouchesUntilTap(() =>
    MessageTips.showTips('选好的内容传完会自动添加，请先不要离开本页'),
  );
  try {
    const chosen = await media
      .multiImagePickerAndUpload(most, watermark, true, kind, hostUploads, onChosen)
      .finally(() => {
        free();
        endLoading();
      });
    if (!chosen.length) record.error('家政员--上传照片--失败');
    return chosen;
  } catch (failure) {
    throw told(failure);
  }
}

/**
 * Has the user take a picture or choose from the album; gives the stored
 * addresses. It fails when there are none because the upload failed, which the
 * user has been told, or because he cancelled. For `useTaking`.
 */
export const takeMedia = async (
  fromCamera: boolean,
  wanted: Wanted = {},
  onChosen?: OnChosen,
): Promise<string[]> =>
  fromCamera
    ? [await media.openCamera(undefined, undefined, wanted.watermark, true, false, onChosen)]
    : chooseMedia(wanted, onChosen);

/** Those that still fit beside what is held by now: others may have come while these were on their way. */
export function fitting(
  taken: readonly string[],
  held: readonly string[],
  most: number,
  tellMost: () => void,
): string[] {
  const room = Math.max(most - held.length, 0);
  if (taken.length > room) tellMost();
  return taken.slice(0, room);
}

/** Width and height to which the user cuts a picture. */
export type Shape = readonly [width: number, height: number];

/** The same for one picture that the user cuts to its shape. Without the camera the host offers both. */
export const takePicture = (
  fromCamera: boolean,
  [width, height]: Shape | [] = [],
  onChosen?: () => void,
): Promise<string> =>
  fromCamera
    ? media.openCamera(width, height, false, true, false, onChosen)
    : media.singleImagePickerAndClipUpload(width, height, false, false, onChosen);
