import { useState } from 'react';
import { ChipsRow, wholeRecords } from '../../kit/form/rows';
import { component } from '../../kit/pickers/component';
import { ChoosePickerType } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { AgeOption } from '../../shared/worker/filterRecords';

const ages = Array.from({ length: 41 }, (_, index) => `${index + 20}岁`);

/** Lets the user choose two ages between which the workers' lie. */
function chooseAgeRange(onChoose: (range: AgeOption) => void): void {
  const take = (texts?: string[]) => {
    if (texts?.length !== 2) return;
    const [least, most] = texts.map((text) => parseInt(text, 10)) as [number, number];
    if (least > most) MessageTips.showTips('最小年龄不能大于最大年龄');
    else onChoose({ text: `${least}-${most}`, value: [least, most] });
  };
  component.showChoosePicker(
    ChoosePickerType.LIST_DATA,
    { title: '选择年龄', selectedValue: [], pickerData: [ages, ages] },
    [],
    take,
  );
}

/** So many ranges on offer leave no need for one of the user's own. */
const MOST = 20;

const among = (ranges: AgeOption[], { text }: AgeOption) =>
  ranges.some((range) => range.text === text);

interface AgeRowProps {
  offered?: AgeOption[];
  value?: AgeOption;
  onChange: (range: AgeOption) => void;
}

/** Narrows workers by age: to an offered range, or to one of the user's own, which stays among them. */
export function AgeRow({ offered = [], value, onChange }: AgeRowProps) {
  const [own, setOwn] = useState(value ? [value] : []);
  const addOwn = (range: AgeOption) => {
    setOwn((held) => (among(held, range) ? held : [...held, range]));
    onChange(range);
  };
  return (
    <ChipsRow
      isSection
      label="年龄"
      options={wholeRecords([...offered, ...own.filter((range) => !among(offered, range))])}
      value={value}
      extra={offered.length <= MOST && { text: '自定义', onPress: () => chooseAgeRange(addOwn) }}
      onChange={onChange}
    />
  );
}
