import { ChooseRow, DateRow, PhoneRow, SumRow, TextRow } from '../../kit/form/rows';
import { staticOptionList } from '../../shared/lead/staticOptionList';
import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Family } from './clueDraft';
import { ClueIdCardItem } from './ClueIdCardItem';
import { isThere, type DetailProps, type DetailRow } from './detailRow';

type Props = DetailProps<Family>;

const PeopleRow = ({ label, value, change }: Props) => (
  <ChooseRow
    label={label}
    placeholder={`请选择${label}`}
    options={staticOptionList.familyPopulationList}
    value={value.familyPopulation}
    onChange={(familyPopulation) => change({ familyPopulation })}
  />
);

const IdCardRow = ({ value, change, hold }: Props) => (
  <ClueIdCardItem values={value} settingValue={change} hold={hold} />
);

const dayRow = (field: 'predicted' | 'babyBirthday') =>
  function DayRow({ label, value, change }: Props) {
    return (
      <DateRow
        label={label}
        placeholder={`请选择${label}`}
        max={dayjs().add(15, 'year').format('YYYY-MM-DD')}
        value={timeTool.YYYY_MM_DD(value[field])}
        onChange={(day) => change({ [field]: day })}
      />
    );
  };

const AreaRow = ({ label, value, change }: Props) => (
  <SumRow
    isWhole
    label={label}
    placeholder={`请输入${label}`}
    unit="㎡"
    value={value.houseArea}
    onChange={(houseArea) => change({ houseArea })}
  />
);

const EmergencyRow = ({ label, value, change }: Props) => (
  <PhoneRow
    takesLandline
    label={label}
    placeholder={`请输入${label}人的电话`}
    value={value.emergencyPhone}
    onChange={(emergencyPhone) => change({ emergencyPhone })}
  />
);

const WeixinRow = ({ label, value, change }: Props) => (
  <TextRow
    label={label}
    placeholder={`请输入${label}`}
    maxLength={100}
    value={value.weixin}
    onChange={(weixin) => change({ weixin })}
  />
);

/** What is known of the customer and the home. */
export const familyRows: DetailRow<Family>[] = [
  {
    label: '家庭人口',
    isHeld: (held) => isThere(held.familyPopulation),
    initial: { familyPopulation: '3' },
    Row: PeopleRow,
  },
  {
    label: '身份证',
    isHeld: ({ customerName, birthday, idcard, idcardFace, nativePlace }) =>
      [customerName, birthday, idcard, idcardFace, nativePlace].some(isThere),
    Row: IdCardRow,
  },
  {
    label: '雇主家庭面积',
    isHeld: (held) => isThere(held.houseArea),
    Row: AreaRow,
  },
  { label: '预产期', isHeld: (held) => isThere(held.predicted), Row: dayRow('predicted') },
  { label: '宝宝生日', isHeld: (held) => isThere(held.babyBirthday), Row: dayRow('babyBirthday') },
  {
    label: '客户紧急联系方式',
    isHeld: (held) => isThere(held.emergencyPhone),
    Row: EmergencyRow,
  },
  {
    label: '客户微信号',
    isHeld: (held) => isThere(held.weixin),
    Row: WeixinRow,
  },
];
