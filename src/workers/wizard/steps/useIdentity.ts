import { useState } from 'react';
import { useLookedUp } from '../../../kit/form/useLookedUp';
import { useLatest } from '../../../kit/useLatest';
import { dayjs } from '../../../services/values/dates';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { IdCardFacts } from '../../../services/pictures/readDocument';
import type { AuntIdentity, Day } from '../../../shared/worker/records';
import { queryIdNumber } from '../../api';
import { datesOf, factsOfNumber, ID_NUMBER_LENGTH } from './identityFacts';
import type { IdentityStepProps } from './stepProps';

/** Who the worker is, filled from her ID number, from the photo of a document, and by her birthday. */
export function useIdentity({ aunt, dispatch, hold }: IdentityStepProps) {
  const identity = aunt.identity ?? {};
  const change = (value: AuntIdentity) => dispatch({ type: 'identity', value });
  /** Signs that were told go with the birthday that was: beside another one they are left out. */
  function fill(facts: AuntIdentity) {
    const { constellation: _star, chineseZodiac: _animal, ...others } = facts;
    change('birthday' in facts || !identity.birthday ? facts : others);
  }

  const [opened] = useState(identity);
  const card = useLookedUp(
    identity,
    fill,
    opened.idcard ? { of: opened.idcard, fields: datesOf(opened) } : undefined,
  );
  const takeFacts = useLatest((number: string, facts: IdCardFacts | null) => {
    card.take(number, facts ? factsOfNumber(facts, identity.nation) : {});
    if (facts?.cardNo && identity.idcard === number) change({ idcard: facts.cardNo });
  });
  function typeNumber(idcard: string) {
    if (idcard === identity.idcard) return;
    change({ idcard });
    if (card.turnTo(idcard) || idcard.length !== ID_NUMBER_LENGTH) return;
    // It may tell the birthday, and shows its failure.
    hold(queryIdNumber(idcard), true).then(
      (facts) => takeFacts(idcard, facts),
      () => card.take(idcard),
    );
  }
  function takeCard({ name, imgUrl, idcard, ...facts }: AuntIdentity) {
    change({ name, idcard, ...(imgUrl && { imgUrl }) });
    // Two cards without a readable number are two cards all the same.
    const number = idcard || facts;
    card.turnTo(number);
    card.take(number, facts);
  }

  const passport = useLookedUp(identity, fill);
  function takePassport(read: AuntIdentity) {
    passport.turnTo(read);
    passport.take(read, { ...read, ...(read.birthday && factsOfBirthday(read.birthday)) });
  }
  const takePicture = (read: AuntIdentity) =>
    'idcard' in read ? takeCard(read) : takePassport(read);

  /** What the user has chosen himself. Any other sign goes with the birthday that told it. */
  const [chosenSigns, keepSigns] = useState<AuntIdentity>({});
  function chooseSign(sign: AuntIdentity) {
    keepSigns({ ...chosenSigns, ...sign });
    change(sign);
  }
  function factsOfBirthday(day: Day): AuntIdentity {
    const birthday = timeTool.YYYY_MM_DD(day);
    const left = (field: 'constellation' | 'chineseZodiac') => {
      if (!identity.birthday || identity[field] === chosenSigns[field]) return identity[field];
      return birthday === timeTool.YYYY_MM_DD(opened.birthday) ? opened[field] : '';
    };
    return {
      birthday,
      age: dayjs().diff(dayjs(birthday), 'year'),
      constellation: left('constellation'),
      chineseZodiac: left('chineseZodiac'),
    };
  }
  const chooseBirthday = (birthday: string) =>
    birthday &&
    birthday !== timeTool.YYYY_MM_DD(identity.birthday) &&
    change(factsOfBirthday(birthday));

  return { identity, change, typeNumber, takePicture, chooseSign, chooseBirthday };
}
