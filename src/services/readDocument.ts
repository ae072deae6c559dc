import { globalValueConfig } from './globalValueConfig';
import { CertificatePhotoType } from './enums';
import { failureText } from './hostCall';
import { MessageTips } from './MessageTips';
import { media } from './nativeAPI/media';
import { request } from './request/request';
import type { Sent } from './request/sent';

/** What an identity card says of its holder. The back end stores a picture that it reads. */
export type IdCardFacts = Sent<{
  name: string;
  cardNo: string;
  imgUrl: string;
  age: number;
  birthday: string;
  /** "男" or "女". */
  sex: string;
  chineseZodiac: string;
  constellation: string;
  /** Native place. */
  province: string;
  city: string;
  /** Without its 族. */
  nation: string;
}>;

export type PassportFacts = Sent<{
  name: string;
  no: string;
  imgUrl: string;
  birthday: string;
  /** 1 male, 2 female. */
  sex: number | string;
  nationality: string;
  signUnit: string;
  signBeginDate: string;
  expireDate: string;
}>;

/** One picture of the album: its address once uploaded, else its path. The user hears of a failure. */
export async function choosePicture(needUpload = false): Promise<string | undefined> {
  try {
    return (await media.multiImagePickerAndUpload(1, false, needUpload))[0];
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
    throw failure;
  }
}

/** The picture stays on the phone: whoever reads it stores it. */
async function read<Facts>(address: string, taken: Promise<string | undefined>): Promise<Facts> {
  const picture = await taken;
  if (!picture) throw '';
  const facts = await request.upload<Facts | null>(address, { paths: [picture] }, true, 'code');
  if (facts) return facts;
  const message = '未识别到证件信息，请重新拍摄';
  MessageTips.showTips(message);
  throw message;
}

/*
 * Both have the user take or choose a picture of a document and give what the
 * back end reads in it. They reject when there is nothing to read; the user
 * then knows why.
 */
export const readIdCard = (fromCamera: boolean) =>
  read<IdCardFacts>(
    globalValueConfig.idcardImageUpload,
    fromCamera
      ? media.certificatePhoto(CertificatePhotoType.ID_CARD_FRONT, false)
      : choosePicture(),
  );

export const readPassport = (fromCamera: boolean) =>
  read<PassportFacts>(
    '/core/passport/getPassportInfo',
    fromCamera ? media.openCamera(undefined, undefined, false, false) : choosePicture(),
  );
