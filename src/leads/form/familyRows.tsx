import { phoneNumber } from '../../kit/form/items/inputText';
import { ChooseRow, DateRow, TextRow } from '../../kit/form/rows';
import { staticOptionList } from '../../shared/lead/staticOptionList';
import { dayjs } from '../../services/dates';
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

interface Input {
  /** Whose it is, after the label in the placeholder. */
  of?: string;
  unit?: string;
  isNumber?: boolean;
  maxLength: number;
  accept?: (typed: string) => string;
}

const inputRow = (
  field: 'houseArea' | 'emergencyPhone' | 'weixin',
  { of = '', isNumber, ...box }: Input,
) =>
  function InputRow({ label, value, change }: Props) {
    return (
      <TextRow
        label={label}
        placeholder={`请输入${label}${of}`}
        keyboardType={isNumber ? 'numeric' : 'default'}
        {...box}
        value={value[field]}
        onChange={(text) => change({ [field]: text })}
      />
    );
  };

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
    Row: inputRow('houseArea', { unit: '㎡', isNumber: true, maxLength: 100 }),
  },
  { label: '预产期', isHeld: (held) => isThere(held.predicted), Row: dayRow('predicted') },
  { label: '宝宝生日', isHeld: (held) => isThere(held.babyBirthday), Row: dayRow('babyBirthday') },
  {
    label: '客户紧急联系方式',
    isHeld: (held) => isThere(held.emergencyPhone),
    Row: inputRow('emergencyPhone', {
      of: '人的电话',
      isNumber: true,
      maxLength: 11,
      accept: phoneNumber,
    }),
  },
  {
    label: '客户微信号',
    isHeld: (held) => isThere(held.weixin),
    Row: inputRow('weixin', { maxLength: 100 }),
  },
];
