import { Failure, silentFailure } from '../failure';
import { globalValueConfig } from '../login/globalValueConfig';
import { CertificatePhotoType } from '../enums';
import { media } from '../nativeAPI/media';
import { isWebAddress } from '../request/envelope';
import { request } from '../request/request';
import type { Sent } from '../request/sent';
import { told } from '../feedback/tellFailure';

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

/** The path of a picture that stays on the phone: whoever reads it stores it. The user hears of a failure. */
export async function takeLocalPicture(fromCamera: boolean): Promise<string> {
  if (fromCamera) return media.openCamera(undefined, undefined, false, false);
  try {
    const [picture] = await media.multiImagePickerAndUpload(1, false, false);
    if (!picture) throw silentFailure();
    return picture;
  } catch (failure) {
    throw told(failure);
  }
}

/** What the back end reads in a picture. What it gives for the stored one and is no address counts as none. */
export async function readPicture<Facts extends Sent<{ imgUrl: string }>>(
  address: string,
  picture: string,
): Promise<Facts | null> {
  const facts = await request.upload<Facts | null>(address, { paths: [picture] }, true, 'code');
  return facts && { ...facts, imgUrl: isWebAddress(facts.imgUrl) ? facts.imgUrl : null };
}

async function read<Facts extends Sent<{ imgUrl: string }>>(
  address: string,
  taken: Promise<string>,
  onChosen?: () => void,
): Promise<Facts> {
  const picture = await taken;
  onChosen?.();
  const facts = await readPicture<Facts>(address, picture);
  if (facts) return facts;
  throw told(new Failure('没有识别出证件信息，请换一张清晰的照片'));
}

/*
 * Both have the user take or choose a picture of a document and give what the
 * back end reads in it. They reject when there is nothing to read; the user
 * then knows why. `onChosen` is told when only the reading is left.
 */
export const readIdCard = (fromCamera: boolean, onChosen?: () => void) =>
  read<IdCardFacts>(
    globalValueConfig.idcardImageUpload,
    fromCamera
      ? media.certificatePhoto(CertificatePhotoType.ID_CARD_FRONT, false)
      : takeLocalPicture(false),
    onChosen,
  );

export const readPassport = (fromCamera: boolean, onChosen?: () => void) =>
  read<PassportFacts>('/core/passport/getPassportInfo', takeLocalPicture(fromCamera), onChosen);
