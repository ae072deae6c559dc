import type { IdCardFacts, PassportFacts } from '../../../services/pictures/readDocument';
import { isSame } from '../../../services/values/isSame';
import { withoutNulls } from '../../../services/values/withoutNulls';
import type { AuntIdentity } from '../../../shared/worker/records';

export const ID_NUMBER_LENGTH = 18;

/** What a number tells of its holder. `nation` is the record's own, which stands when it tells none. */
export const factsOfNumber = (facts: IdCardFacts, nation?: string | null): AuntIdentity =>
  withoutNulls({
    age: facts.age,
    birthday: facts.birthday,
    sex: facts.sex === '男' ? 1 : 2,
    chineseZodiac: facts.chineseZodiac,
    constellation: facts.constellation,
    ...(facts.province && {
      nativePlaceProvince: facts.province,
      nativePlaceCity: facts.city ?? '',
    }),
    nation: facts.nation ? `${facts.nation}族` : nation || '汉族',
  });

/** What a stored number had told that does not hold for any other. */
export const datesOf = ({ age, birthday, chineseZodiac, constellation }: AuntIdentity) => ({
  age,
  birthday,
  chineseZodiac,
  constellation,
});

/** What can't be read in a card is not known: it may be another person than before. */
export const identityOfCard = (facts: IdCardFacts): AuntIdentity => ({
  ...factsOfNumber(facts),
  ...withoutNulls({ imgUrl: facts.imgUrl }),
  name: facts.name ?? '',
  idcard: facts.cardNo ?? '',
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
