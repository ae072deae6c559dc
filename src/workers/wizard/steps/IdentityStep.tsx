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
import { lastDay } from '../../../services/values/dates';
import { isSame } from '../../../services/values/isSame';
import { joined } from '../../../services/values/joined';
import { selectNativePlace } from '../../../kit/pickers/selectNativePlace';
import { pageTool } from '../../../services/publicTool/pageTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import { tellFailure } from '../../../services/feedback/tellFailure';
import { AuntOptionData } from '../../AuntOptionData';
import { DocumentPicture } from './DocumentPicture';
import { ID_NUMBER_LENGTH } from './identityFacts';
import { DocumentKind, type IdentityStepProps } from './stepProps';
import { StepPage } from './StepPage';
import { useIdentity } from './useIdentity';

const FIRST_DAY = '1960-01-01';

const sexes = [
  { text: '男', value: 1 },
  { text: '女', value: 2 },
];

type TextField = 'name' | 'passportNo' | 'passportSignUnit' | 'passportType';

/** Who the worker is: her phone, her name and one identity document. */
export function IdentityStep(props: IdentityStepProps) {
  const { navigation, aunt, dispatch, auntCommonOption, currentPage } = props;
  const { identity, change, typeNumber, takePicture, chooseSign, chooseBirthday } =
    useIdentity(props);
  const isPassport = currentPage === DocumentKind.PASSPORT;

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
    value: timeTool.YYYY_MM_DD(identity[field]),
    min: FIRST_DAY,
    max: timeTool.YYYY_MM_DD(new Date()),
    onChange: (text: string) => text && change({ [field]: text }),
  });

  return (
    <StepPage>
      <DocumentPicture
        identity={identity}
        kind={currentPage}
        hold={props.hold}
        onKind={aunt.id ? undefined : props.currentPageChange}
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
          value={identity.constellation}
          onChange={(constellation) => chooseSign({ constellation })}
        />
        <ChooseRow
          label="生肖"
          options={auntCommonOption.chineseZodiac}
          value={identity.chineseZodiac}
          onChange={(chineseZodiac) => chooseSign({ chineseZodiac })}
        />
        {isPassport && <TextRow label="签发机构" maxLength={30} {...bind('passportSignUnit')} />}
        {isPassport && <DateRow label="签发日期" {...day('passportSignBeginDate')} />}
        {isPassport && (
          <DateRow
            label="失效日期"
            {...day('passportExpireDate')}
            min={timeTool.YYYY_MM_DD(identity.passportSignBeginDate) || FIRST_DAY}
            max={lastDay()}
          />
        )}
      </FormRows>
    </StepPage>
  );
}
