import { useState } from 'react';
import { ChipsRow, ChooseRow } from '../../kit/form/rows';
import { staticOptionList } from '../../shared/lead/staticOptionList';
import { openSheet } from '../../kit/pickers/openSheet';
import { openWheels } from '../../kit/pickers/openWheels';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { pageTool } from '../../services/publicTool/pageTool';
import { plainDigits } from '../../services/values/typedNumber';
import type { Requirement } from './clueDraft';
import { isThere, type DetailProps, type DetailRow } from './detailRow';
import { RangeInputModal } from './RangeInputModal';
import { ageText, experienceOf, experienceText, salaryOf, salaryText } from './requirementTexts';

type Props = DetailProps<Requirement>;

const isFilled = (value: unknown) => isThere(value) && value !== '' && value !== 0;

const { education, sexList, ageList, workLenList, workingLifeList } = staticOptionList;
const { workTimeList, birthPlaceList, salaryList } = staticOptionList;

const textsOf = (options: readonly { text: string }[]) => options.map(({ text }) => text);
const places = textsOf(birthPlaceList);
const byPlace = places.at(-1)!;

const EducationRow = ({ label, value, change }: Props) => (
  <ChipsRow
    label={label}
    options={textsOf(education)}
    columns={3}
    value={value.education}
    onChange={(text) => change({ education: text })}
  />
);

function AgeRow({ label, value, change }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ChooseRow
        label={label}
        value={ageText(value)}
        placeholder={`请选择${label}`}
        onPress={() => setOpen(true)}
      />
      <RangeInputModal
        visible={isOpen}
        unit="岁"
        selectValue={{ startValue: value.ageFloor, endValue: value.ageCeil }}
        dataList={ageList}
        close={() => setOpen(false)}
        select={(ageFloor, ageCeil) => change({ ageFloor, ageCeil })}
      />
    </>
  );
}

const DurationRow = ({ label, value, change }: Props) => (
  <ChooseRow
    label={label}
    placeholder={`请选择${label}`}
    value={value.workLen}
    onPress={() =>
      openWheels(
        { title: label, columns: workLenList, chosen: [value.workLen ?? ''], typedFields: 1 },
        ([workLen]) => change({ workLen: plainDigits(workLen ?? '') }),
      )
    }
  />
);

const ExperienceRow = ({ label, value, change }: Props) => (
  <ChooseRow
    from="sheet"
    label={label}
    options={workingLifeList}
    value={experienceText(value)}
    onChange={(text) => change(experienceOf(text))}
  />
);

const HoursRow = ({ label, value, change }: Props) => (
  <ChooseRow
    from="sheet"
    label={label}
    placeholder={`请选择${label}`}
    options={textsOf(workTimeList)}
    value={value.homeRequire}
    onChange={(homeRequire) => change({ homeRequire })}
  />
);

function NativePlaceRow({ label, value, change, navigation }: Props) {
  const choose = (text: string) => {
    if (text !== byPlace) return change({ birthPlace: text });
    pageTool.navigate(navigation, 'ClueSelectNativePlace', {
      onSelect: (names) => change({ birthPlace: names.join(',') }),
    });
  };
  return (
    <ChooseRow
      label={label}
      value={value.birthPlace}
      placeholder={`请选择${label}`}
      onPress={() =>
        openSheet(
          places,
          places.find((text) => text === value.birthPlace) ?? byPlace,
          choose,
          label,
        )
      }
    />
  );
}

const SexRow = ({ label, value, change }: Props) => (
  <ChipsRow
    label={label}
    options={sexList}
    columns={3}
    value={['1', '2'].find((sex) => isSame(sex, value.sex)) ?? '3'}
    onChange={(sex) => change({ sex })}
  />
);

function SalaryRow({ label, value, change }: Props) {
  const text = salaryText(value);
  const question = {
    title: label,
    columns: salaryList,
    titles: ['最低薪资(元) ', '最高薪资(元) '],
    chosen: text ? text.split('-') : [],
    typedFields: 1,
  };
  const choose = (texts: string[]) => {
    const salary = salaryOf(texts);
    if (typeof salary === 'string') MessageTips.showTips(salary);
    else change(salary);
  };
  return (
    <ChooseRow
      label={label}
      placeholder={`请选择${label}`}
      value={text}
      onPress={() => openWheels(question, choose)}
    />
  );
}

/** What the customer may ask of the worker. */
export const requirementRows: DetailRow<Requirement>[] = [
  { label: '学历要求', isHeld: (held) => isFilled(held.education), Row: EducationRow },
  {
    label: '年龄要求',
    isHeld: (held) => isThere(held.ageFloor),
    initial: { ageFloor: 31, ageCeil: 40 },
    Row: AgeRow,
  },
  {
    label: '服务时长',
    isHeld: (held) => isFilled(held.workLen),
    initial: { workLen: '1年' },
    Row: DurationRow,
  },
  {
    label: '经验要求',
    isHeld: (held) => isThere(held.workingLifeCeil),
    initial: { workingLifeFloor: 0, workingLifeCeil: 0 },
    Row: ExperienceRow,
  },
  { label: '住家要求', isHeld: (held) => isFilled(held.homeRequire), Row: HoursRow },
  {
    label: '籍贯要求',
    isHeld: (held) => isFilled(held.birthPlace),
    initial: { birthPlace: '不限籍贯' },
    Row: NativePlaceRow,
  },
  { label: '性别要求', isHeld: (held) => 'sex' in held, Row: SexRow },
  { label: '月工资范围', isHeld: (held) => isThere(held.salaryCeil), Row: SalaryRow },
];
