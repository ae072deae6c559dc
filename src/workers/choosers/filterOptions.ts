import { useState } from 'react';
import { LabelType, queryLabels } from '../../shared/labels/api';
import { ChoosePickerType } from '../../services/enums';
import { MessageTips } from '../../services/MessageTips';
import { component } from '../../kit/pickers/component';
import { queryStaff } from '../../services/staff';
import { queryServiceTypes, queryWorkerLevels, type Named } from '../api';
import type { AgeOption, Option } from '../../shared/worker/filterRecords';

/** What a grid takes as its choice, of which there is one at the most. */
export const listOf = <T>(entry?: T): T[] => (entry ? [entry] : []);

const optionsOf = (rows?: Named[] | null): Option[] =>
  (rows ?? []).flatMap(({ id, name }) => (name ? { text: name, value: id } : []));

export const loadServiceTypes = async () => optionsOf((await queryServiceTypes())?.dataList);
export const loadLevels = async () => optionsOf((await queryWorkerLevels())?.dataList);
export const loadStaff = async () => optionsOf(await queryStaff());
export const loadSkills = async () =>
  (await queryLabels(LabelType.skill, { pageSize: 100 })).map(({ id, content }): Option => ({
    text: content,
    value: id,
  }));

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

const among = (ranges: AgeOption[], { text }: AgeOption) =>
  ranges.some((range) => range.text === text);

/** The age ranges of a form: the offered ones, then the user's own, also one that `start` brings. */
export function useAgeRanges(offered: AgeOption[] = [], start?: AgeOption) {
  const [own, setOwn] = useState(start ? [start] : []);
  return {
    ranges: [...offered, ...own.filter((range) => !among(offered, range))],
    chooseOwn: (onChoose: (range: AgeOption) => void) =>
      chooseAgeRange((range) => {
        setOwn((held) => (among(held, range) ? held : [...held, range]));
        onChoose(range);
      }),
  };
}
