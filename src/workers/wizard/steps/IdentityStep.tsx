import { useState } from 'react';
import { FormRows } from '../../../kit/form/FormPage';
import {
  ContactsButton,
  ChipsRow,
  ChooseRow,
  DateRow,
  PhoneRow,
  TextRow,
} from '../../../kit/form/rows';
import { plainCode } from '../../../kit/form/items/inputText';
import { useLookedUp } from '../../../kit/form/useLookedUp';
import { useLatest } from '../../../kit/useLatest';
import { dayjs, lastDay } from '../../../services/dates';
import { isSame } from '../../../services/isSame';
import { joined } from '../../../services/joined';
import { selectNativePlace } from '../../../kit/pickers/selectNativePlace';
import { pageTool } from '../../../services/publicTool/pageTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { IdCardFacts } from '../../../services/readDocument';
import { tellFailure } from '../../../services/tellFailure';
import { queryIdNumber } from '../../api';
import { AuntOptionData } from '../../AuntOptionData';
import type { AuntIdentity, Day } from '../../../shared/worker/records';
import { DocumentPicture } from './DocumentPicture';
import { datesOf, factsOfNumber, ID_NUMBER_LENGTH } from './identityFacts';
import { DocumentKind, type IdentityStepProps } from './stepProps';
import { StepPage } from './StepPage';

const FIRST_DAY = '1960-01-01';
const DAY = 'YYYY-MM-DD';

const sexes = [
  { text: '男', value: 1 },
  { text: '女', value: 2 },
];

type TextField = 'name' | 'passportNo' | 'passportSignUnit' | 'passportType';
type Sign = 'constellation' | 'chineseZodiac';

/** A stored day as the date pickers take it. */
const dayText = (day?: Day | null): string => timeTool.format(day, DAY);

/** Who the worker is: her phone, her name and one identity document. */
export function IdentityStep({
  navigation,
  aunt,
  dispatch,
  hold,
  auntCommonOption,
  currentPage,
  currentPageChange,
}: IdentityStepProps) {
  const identity = aunt.identity ?? {};
  const isPassport = currentPage === DocumentKind.PASSPORT;
  const today = dayjs();
  const change = (value: AuntIdentity) => dispatch({ type: 'identity', value });

  const [opened] = useState(identity);
  const { turnTo, take } = useLookedUp(
    identity,
    change,
    opened.idcard ? { of: opened.idcard, fields: datesOf(opened) } : undefined,
  );
  const takeFacts = useLatest((number: string, facts: IdCardFacts | null) => {
    take(number, facts ? factsOfNumber(facts, identity.nation) : {});
    if (facts?.cardNo && identity.idcard === number) change({ idcard: facts.cardNo });
  });
  function typeNumber(idcard: string) {
    if (idcard === identity.idcard) return;
    change({ idcard });
    if (turnTo(idcard) || idcard.length !== ID_NUMBER_LENGTH) return;
    if (idcard === opened.idcard) return take(idcard, datesOf(opened));
    // It may tell the birthday, and shows its failure.
    hold(queryIdNumber(idcard), true).then(
      (facts) => takeFacts(idcard, facts),
      () => take(idcard),
    );
  }
  const passport = useLookedUp(identity, change);
  function takePicture(read: AuntIdentity) {
    const { name, imgUrl, idcard, ...facts } = read;
    if (idcard === undefined) {
      passport.turnTo(read);
      passport.take(read, { ...read, ...(facts.birthday && factsOfBirthday(facts.birthday)) });
    } else {
      change({ name, idcard, ...(imgUrl && { imgUrl }) });
      // Two cards without a readable number are two cards all the same.
      const card = idcard || read;
      turnTo(card);
      take(card, facts);
    }
  }

  /** What the user has chosen himself. Any other sign goes with the birthday that told it. */
  const [chosenSigns, keepSign] = useState<AuntIdentity>({});
  const sign = (field: Sign) => ({
    value: identity[field],
    onChange(text: string) {
      keepSign({ ...chosenSigns, [field]: text });
      change({ [field]: text });
    },
  });
  function factsOfBirthday(day: Day): AuntIdentity {
    const birthday = dayText(day);
    const left = (field: Sign) => {
      if (!identity.birthday || identity[field] === chosenSigns[field]) return identity[field];
      return birthday === dayText(opened.birthday) ? opened[field] : '';
    };
    return {
      birthday,
      age: today.diff(dayjs(birthday), 'year'),
      constellation: left('constellation'),
      chineseZodiac: left('chineseZodiac'),
    };
  }
  const chooseBirthday = (birthday: string) =>
    birthday && birthday !== dayText(identity.birthday) && change(factsOfBirthday(birthday));

  const chooseNativePlace = () =>
    selectNativePlace(
      [identity.nativePlaceProvince, identity.nativePlaceCity].flatMap((name) => name || []),
      true,
      false,
    ).then(
      ({ area: [nativePlaceProvince, nativePlaceCity = ''] }) =>
        nativePlaceProvince && change({ nativePlaceProvince, nativePlaceCity }),
      tellFailure,
    );

  const bind = (field: TextField) => ({
    value: identity[field],
    onChange: (text: string) => change({ [field]: text }),
  });
  const day = (field: 'birthday' | 'passportSignBeginDate' | 'passportExpireDate') => ({
    value: dayText(identity[field]),
    min: FIRST_DAY,
    max: today.format(DAY),
    onChange: (text: string) => text && change({ [field]: text }),
  });

  return (
    <StepPage>
      <DocumentPicture
        identity={identity}
        kind={currentPage}
        hold={hold}
        onKind={aunt.id ? undefined : currentPageChange}
        onChange={change}
        onRead={takePicture}
      />
      <FormRows>
        <PhoneRow
          label="电话"
          required
          value={aunt.phone}
          onChange={(phone) => dispatch({ type: 'base', value: { phone } })}
          right={
            <ContactsButton
              onChoose={({ phone }) => phone && dispatch({ type: 'base', value: { phone } })}
            />
          }
        />
        <TextRow label="姓名" required maxLength={20} {...bind('name')} />
        {!isPassport && (
          <TextRow
            label="身份证"
            required
            accept={plainCode}
            maxLength={ID_NUMBER_LENGTH}
            value={identity.idcard}
            onChange={typeNumber}
          />
        )}
        {isPassport && (
          <ChooseRow
            label="护照类型"
            options={AuntOptionData.passportType}
            {...bind('passportType')}
          />
        )}
        {isPassport && (
          <ChooseRow
            label="国家/地区"
            value={identity.passportNationality}
            onPress={() =>
              pageTool.navigate(navigation, 'SelectCountry', {
                callback: (passportNationality) => change({ passportNationality }),
              })
            }
          />
        )}
        {isPassport && (
          <TextRow label="护照编号" required accept={plainCode} {...bind('passportNo')} />
        )}
        <DateRow
          label="生日"
          required
          placeholder="请选择生日"
          {...day('birthday')}
          onChange={chooseBirthday}
        />
        <ChooseRow
          label="籍贯"
          value={joined([identity.nativePlaceProvince, identity.nativePlaceCity], '')}
          onPress={chooseNativePlace}
        />
        {!isPassport && (
          <ChooseRow
            label="民族"
            value={identity.nation}
            onPress={() =>
              pageTool.navigate(navigation, 'SelectNation', {
                onSelect: (nation) => change({ nation }),
              })
            }
          />
        )}
        <ChipsRow
          label="性别"
          toRight
          isLarge
          hasTick={false}
          options={sexes}
          value={isSame(identity.sex, 1) ? 1 : 2}
          onChange={(sex) => change({ sex })}
        />
        <ChooseRow
          label="星座"
          options={auntCommonOption.constellation}
          {...sign('constellation')}
        />
        <ChooseRow
          label="生肖"
          options={auntCommonOption.chineseZodiac}
          {...sign('chineseZodiac')}
        />
        {isPassport && <TextRow label="签发机构" maxLength={30} {...bind('passportSignUnit')} />}
        {isPassport && <DateRow label="签发日期" {...day('passportSignBeginDate')} />}
        {isPassport && (
          <DateRow
            label="失效日期"
            {...day('passportExpireDate')}
            min={dayText(identity.passportSignBeginDate) || FIRST_DAY}
            max={lastDay()}
          />
        )}
      </FormRows>
    </StepPage>
  );
}
