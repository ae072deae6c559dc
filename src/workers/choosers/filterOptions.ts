import { useEffect, useState } from 'react';
import { LabelType, queryLabels } from '../../app/labelLibrary';
import { ChoosePickerType } from '../../services/enums';
import { MessageTips } from '../../services/MessageTips';
import { component } from '../../services/nativeAPI/component';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { loadAuntCommonOption, type AuntCommonOption } from '../AuntCommonOption';
import type { AgeOption, Option } from '../filterRecords';

/** The option set, empty until it comes. The user hears of an answer that is none. */
export function useCommonOption(): Partial<AuntCommonOption> {
  const [option, setOption] = useState<Partial<AuntCommonOption>>({});
  useEffect(
    () => loadAuntCommonOption(setOption, () => MessageTips.showTips('获取筛选数据失败')),
    [],
  );
  return option;
}

interface Named {
  id: Id;
  name?: string | null;
}

/** The rows of a list API as options. */
export const loadRows = async (path: Parameters<typeof request.post>[0], query: object) => {
  const answer = await request.post<{ dataList?: Named[] } | null>(path, query);
  return (answer?.dataList ?? []).map(({ id, name }): Option => ({
    text: name ?? '',
    value: id,
  }));
};

export const loadSkills = async () =>
  (await queryLabels(LabelType.skill, { pageSize: 100 })).map(({ id, content }): Option => ({
    text: content,
    value: id,
  }));

export const loadLevels = () => loadRows('/b/auntlevel/queryPageList', { pageSize: 100 });

/** Options that load once; a failure goes to `onFailure` and leaves none. */
export function useRows(
  load: () => Promise<Option[]>,
  onFailure: (failure: unknown) => void = () => {},
): Option[] {
  const [rows, setRows] = useState<Option[]>([]);
  useEffect(() => {
    load().then(setRows, onFailure);
    // Once for each screen.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return rows;
}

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

/** A filter handed in as a record or as its JSON text. */
export function startingFilter<T extends object>(filter?: T, text?: string): Partial<T> {
  if (filter) return filter;
  try {
    return (JSON.parse(text?.trim() || '{}') as T | null) ?? {};
  } catch {
    return {};
  }
}
