import { globalValueConfig } from '../../../services/config/globalValueConfig';
import { CertificatePhotoType } from '../../../services/enums';
import { failureText } from '../../../services/hostCall';
import { isSame } from '../../../services/isSame';
import { MessageTips } from '../../../services/MessageTips';
import { media } from '../../../services/nativeAPI/media';
import { request } from '../../../services/request/request';
import type { AuntIdentity } from '../../records';
import { DocumentKind } from './stepProps';

/** What the back end reads from an identity card, or finds by its number. */
interface CardFacts {
  name?: string;
  cardNo?: string;
  imgUrl?: string;
  age?: number;
  birthday?: string;
  sex?: string;
  chineseZodiac?: string;
  constellation?: string;
  province?: string;
  city?: string;
  /** Without the 族 that records have. */
  nation?: string;
}

interface PassportFacts {
  name?: string;
  birthday?: string;
  sex?: number | string;
  signUnit?: string;
  nationality?: string;
  no?: string;
  signBeginDate?: string;
  expireDate?: string;
  imgUrl?: string;
}

/** What was not found out leaves the record as it is. */
const onlyKnown = (identity: AuntIdentity): AuntIdentity =>
  Object.fromEntries(
    Object.entries(identity).filter(([, value]) => value !== undefined && value !== null),
  );

/** `nation` is the record's own, which stands when the number tells none. */
export const identityOfNumber = (facts: CardFacts, nation?: string | null): AuntIdentity =>
  onlyKnown({
    idcard: facts.cardNo,
    age: facts.age,
    birthday: facts.birthday,
    sex: facts.sex === '男' ? 1 : 2,
    chineseZodiac: facts.chineseZodiac,
    constellation: facts.constellation,
    nativePlaceProvince: facts.province,
    nativePlaceCity: facts.city,
    nation: facts.nation ? `${facts.nation}族` : nation || '汉族',
  });

export const identityOfCard = (facts: CardFacts): AuntIdentity => ({
  ...identityOfNumber(facts),
  ...onlyKnown({ name: facts.name ?? '', imgUrl: facts.imgUrl }),
});

export const identityOfPassport = (facts: PassportFacts): AuntIdentity =>
  onlyKnown({
    name: facts.name,
    birthday: facts.birthday,
    sex: isSame(facts.sex, 1) ? 1 : 2,
    passportSignUnit: facts.signUnit,
    passportNationality: facts.nationality,
    passportNo: facts.no,
    passportSignBeginDate: facts.signBeginDate,
    passportExpireDate: facts.expireDate,
    passportImgUrl: facts.imgUrl,
  });

export const lookUpNumber = (idcard: string) =>
  request.post<CardFacts | null>('/core/idcard/getIdCardBaseInfo', { idcard }, true);

/** The picture stays on the phone: whoever reads it stores it. */
const takePicture = (kind: DocumentKind): Promise<string> =>
  kind === DocumentKind.PASSPORT
    ? media.openCamera(undefined, undefined, false, false)
    : media.certificatePhoto(CertificatePhotoType.ID_CARD_FRONT, false);

async function choosePicture(): Promise<string | undefined> {
  try {
    return (await media.multiImagePickerAndUpload(1, false, false))[0];
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
    throw failure;
  }
}

/**
 * Has the user take or choose a picture of the document and gives what it says
 * of the worker: nothing when there is no picture or it cannot be read, which
 * the user then knows.
 */
export async function readDocument(
  kind: DocumentKind,
  fromCamera: boolean,
): Promise<AuntIdentity | undefined> {
  const isPassport = kind === DocumentKind.PASSPORT;
  const address = isPassport
    ? '/core/passport/getPassportInfo'
    : globalValueConfig.idcardImageUpload;
  let facts: (CardFacts & PassportFacts) | null;
  try {
    const picture = await (fromCamera ? takePicture(kind) : choosePicture());
    if (!picture) return undefined;
    facts = await request.upload(address, { paths: [picture] }, true, 'code');
  } catch {
    return undefined;
  }
  if (!facts) {
    MessageTips.showTips('未识别到证件信息，请重新拍摄');
    return undefined;
  }
  return isPassport ? identityOfPassport(facts) : identityOfCard(facts as CardFacts);
}
