import { useState } from 'react';
import { ChooseRow } from '../../kit/form/rows';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { staticOptionList } from '../../kit/options/staticOptionList';
import { DataPicker } from '../../kit/pickers/DataPicker';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { componentTool } from '../../kit/menus/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Requirement } from './clueDraft';
import { isThere, type DetailProps, type DetailRow } from './detailRow';
import { RangeInputModal } from './RangeInputModal';
import { ageText, experienceOf, experienceText, salaryOf, salaryText } from './requirementTexts';

type Props = DetailProps<Requirement>;

const isFilled = (value: unknown) => isThere(value) && value !== '' && value !== 0;

const { education, sexList, ageList, workLenList, workingLifeList } = staticOptionList;
const { workTimeList, birthPlaceList, salaryList } = staticOptionList;

const optionsOf = (texts: readonly string[]) =>
  texts.map((text, index) => ({ text, value: String(index) }));
const ages = optionsOf(ageList);
const experiences = optionsOf(workingLifeList);
const byPlace = birthPlaceList.at(-1)!;

function chooseFrom(
  title: string,
  dataSource: { text: string }[],
  shown: string,
  choose: (text: string) => void,
) {
  componentTool.showSelectList({
    title,
    dataSource,
    value: { text: shown },
    needTick: true,
    // A host may answer without a choice.
    onSelect: (chosen?: { text: string }) => chosen && choose(chosen.text),
  });
}

const EducationRow = ({ label, value, change }: Props) => (
  <SelectBoxFormLine
    labText={label}
    dataSource={education}
    value={value.education}
    lineLimitSize={3}
    onSelect={({ text }) => change({ education: text })}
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
        dataList={ages}
        close={() => setOpen(false)}
        select={(ageFloor, ageCeil) => change({ ageFloor, ageCeil })}
      />
    </>
  );
}

const DurationRow = ({ label, value, change }: Props) => (
  <DataPicker
    labelText={label}
    placeholder={`请选择${label}`}
    dataSource={workLenList}
    value={value.workLen}
    needInputSize={1}
    onSelect={([workLen]) => change({ workLen })}
  />
);

const ExperienceRow = ({ label, value, change }: Props) => (
  <ChooseRow
    label={label}
    value={experienceText(value)}
    onPress={() =>
      chooseFrom(label, experiences, experienceText(value), (text) => change(experienceOf(text)))
    }
  />
);

const HoursRow = ({ label, value, change }: Props) => (
  <ChooseRow
    label={label}
    value={value.homeRequire}
    placeholder={`请选择${label}`}
    onPress={() =>
      chooseFrom(label, workTimeList, value.homeRequire ?? '', (homeRequire) =>
        change({ homeRequire }),
      )
    }
  />
);

function NativePlaceRow({ label, value, change, navigation }: Props) {
  const shown = birthPlaceList.find(({ text }) => text === value.birthPlace) ?? byPlace;
  const choosePlaces = () =>
    pageTool.navigate(navigation, 'ClueSelectNativePlace', {
      onSelect: (names) => change({ birthPlace: names.join(',') }),
    });
  return (
    <ChooseRow
      label={label}
      value={value.birthPlace}
      placeholder={`请选择${label}`}
      onPress={() =>
        chooseFrom(label, birthPlaceList, shown.text, (text) =>
          text === byPlace.text ? choosePlaces() : change({ birthPlace: text }),
        )
      }
    />
  );
}

const SexRow = ({ label, value, change }: Props) => (
  <SelectBoxFormLine
    labText={label}
    dataSource={sexList}
    value={['1', '2'].find((sex) => isSame(sex, value.sex)) ?? '3'}
    lineLimitSize={3}
    onSelect={(chosen) => change({ sex: chosen.value })}
  />
);

const SalaryRow = ({ label, value, change }: Props) => (
  <DataPicker
    labelText={label}
    placeholder={`请选择${label}`}
    dataSource={salaryList}
    optionsTitle={['最低薪资(元) ', '最高薪资(元) ']}
    value={salaryText(value).split('-')}
    spaceStr="-"
    needInputSize={1}
    onSelect={(texts) => {
      const salary = salaryOf(texts);
      if (salary) change(salary);
      else MessageTips.showTips('最大值不能小于最小值');
    }}
  />
);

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
