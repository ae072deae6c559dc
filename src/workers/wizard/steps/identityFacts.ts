import type { IdCardFacts, PassportFacts } from '../../../services/readDocument';
import { isSame } from '../../../services/isSame';
import { withoutNulls } from '../../../services/withoutNulls';
import type { AuntIdentity } from '../../../shared/worker/records';

/** `nation` is the record's own, which stands when the number tells none. */
export const identityOfNumber = (facts: IdCardFacts, nation?: string | null): AuntIdentity =>
  withoutNulls({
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

export const identityOfCard = (facts: IdCardFacts): AuntIdentity => ({
  ...identityOfNumber(facts),
  ...withoutNulls({ name: facts.name ?? '', imgUrl: facts.imgUrl }),
});

export const identityOfPassport = (facts: PassportFacts): AuntIdentity =>
  withoutNulls({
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
