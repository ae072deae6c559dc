import { CertificatePhotoType } from '../../../services/enums';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { nativeAPI } from '../../../services/nativeAPI';
import { readIdCard, readPassport, type ReadDocument } from '../api';
import { ID_CARD, PASSPORT, type EmployeeDraft } from './employeeDraft';

export type PictureKind = 'ID_CARD' | 'PASSPORT' | 'HEAD_IMG';

const { media } = nativeAPI;

/** Documents stay on the phone: the recognition stores them. */
function takePhoto(kind: PictureKind): Promise<string> {
  return kind === 'ID_CARD'
    ? media.certificatePhoto(CertificatePhotoType.ID_CARD_FRONT, false)
    : media.openCamera(undefined, undefined, false, kind === 'HEAD_IMG');
}

async function choosePhoto(kind: PictureKind): Promise<string | undefined> {
  try {
    const [picture] = await media.multiImagePickerAndUpload(1, false, kind === 'HEAD_IMG');
    return picture;
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
    throw failure;
  }
}

/** What could not be read leaves the form as it is. */
const onlyRead = (values: Record<string, string | null | undefined>): EmployeeDraft =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value));

async function readOrTell(reading: Promise<ReadDocument | null>): Promise<ReadDocument> {
  const read = await reading;
  if (read) return read;
  const message = '未识别到证件信息，请重新拍摄';
  MessageTips.showTips(message);
  throw new Error(message);
}

/**
 * Has the user take or choose a picture and gives what it changes of the
 * employee. Rejects when nothing changes; the user then knows why.
 */
export async function takePicture(kind: PictureKind, fromCamera: boolean): Promise<EmployeeDraft> {
  const picture = await (fromCamera ? takePhoto(kind) : choosePhoto(kind));
  if (!picture) return {};
  if (kind === 'HEAD_IMG') return { headImgUrl: picture };
  if (kind === 'ID_CARD') {
    const { name, cardNo, imgUrl } = await readOrTell(readIdCard(picture));
    return onlyRead({ name, idcard: cardNo, idcardUrl: imgUrl, createType: ID_CARD });
  }
  const { name, no, imgUrl } = await readOrTell(readPassport(picture));
  return onlyRead({ name, passportNum: no, passportUrl: imgUrl, createType: PASSPORT });
}
