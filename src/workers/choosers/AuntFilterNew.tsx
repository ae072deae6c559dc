/*
 * Edits a smaller filter record in the same way as AuntFilter, with rows that merge their fields
 * into one held state. Hours, nations and levels open through useListSheet, which ties each of
 * them to the load that supplies its list. Starting ends the page in one of two ways: the host
 * gets the filter as JSON, or the opener's onSelect gets the object.
 */
import { useState } from 'react';
import { ChipsRow, ChooseRow, wholeRecords } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { useLoad } from '../../kit/loading/useLoad';
import { native_action } from '../../services/nativeAPI/native_action';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import { useListSheet } from '../../kit/sheets/useListSheet';
import { pageTool } from '../../services/publicTool/pageTool';
import {
  loadAuntCommonOption,
  optionRows,
  type AuntCommonOption,
} from '../../shared/worker/AuntCommonOption';
import type { AuntFilterNewSelect, Option } from '../../shared/worker/filterRecords';
import { AuntOptionData } from '../AuntOptionData';
import { AgeRow } from './AgeRow';
import { FilterPage } from './FilterPage';
import { SexRow } from './SexRow';
import { loadLevels, loadSkills, noLevels } from './filterOptions';
import { startingFilter } from '../../services/values/startingFilter';

/** The values that the schedule's query reads. */
const sexes: Option[] = [
  { text: '不限', value: '-99' },
  { text: '男', value: 1 },
  { text: '女', value: 0 },
];

/**
 * No row here edits jobIntensionsList. Types handed in by the opener stay in the filter unseen and
 * go back with it, until a reset empties them.
 */
const nothing: AuntFilterNewSelect = { jobIntensionsList: [], nativePlaceList: [], composite: [] };

/** The short filter, handed back to the opener or to the host's page. */
export function AuntFilterNew({ navigation, route }: ScreenProps<'AuntFilterNew'>) {
  // requestPage decides where the result goes: 'nativePage' sends it to the host, and onSelect is
  // then not called.
  const { filterSelect, requestParam, requestPage, onSelect } = route.params;
  // A list that startingFilter leaves out keeps its [] from the base, so the result still carries
  // it.
  const [filter, setFilter] = useState<AuntFilterNewSelect>(() => ({
    ...nothing,
    ...startingFilter(filterSelect, requestParam),
  }));
  const options = useLoad(loadAuntCommonOption);
  const skills = useLoad(loadSkills, [], { quiet: true });
  // Kept apart from options because the sheet for levels waits on this load, while those for hours
  // and nations wait on options.
  const levels = useLoad(loadLevels, [], { quiet: true });
  const option: Partial<AuntCommonOption> = options.value ?? {};
  // Takes the held filter from the updater, not from the render. That matters for callbacks handed
  // to sheets and other pages, which may answer after this page has rendered again.
  const change = (fields: AuntFilterNewSelect) => setFilter((held) => ({ ...held, ...fields }));

  // Shared by the sheets for hours and levels. The current choice goes in as value and the tapped
  // row comes out through choose. Only levels pass an emptyText.
  const chooseFrom = (
    title: string,
    dataSource: Option[],
    value: Option | undefined,
    choose: (chosen: Option) => void,
    emptyText?: string,
  ) =>
    componentTool.showSelectList({
      emptyText,
      title,
      dataSource,
      value,
      needTick: true,
      // The cast is not checked at run time; it rests on the rows handed in being Option records.
      onSelect: (chosen) => choose(chosen as Option),
    });

  // An item whose value is absent, 0 or empty takes its position instead: the third item without a
  // value becomes '2'. Such a value depends on the order of workTimeItems, so sorting or filtering
  // the list before this step would change what is stored.
  const hours = useListSheet(options, () =>
    chooseFrom(
      '住家',
      (option.workTimeItems ?? []).map(({ text, value }, index) => ({
        text,
        value: String(value || index),
      })),
      filter.workTime,
      (workTime) => change({ workTime }),
    ),
  );
  // Nations open a page of their own instead of a sheet, but wait for the same load. The page
  // receives the list as a param and does not load it itself.
  const nations = useListSheet(options, () =>
    pageTool.navigate(navigation, 'ChooseNation', {
      selectData: filter.nation,
      nationList: option.nationList ?? [],
      onSelect: (nation) => change({ nation }),
    }),
  );
  // The level is stored with its value as text, so a loaded 3 is kept as '3'. AuntFilter stores
  // the loaded record unchanged.
  const ranks = useListSheet(levels, () =>
    chooseFrom(
      '级别',
      (levels.value ?? []).map(({ text, value }) => ({ text, value: String(value) })),
      filter.salaryLevel,
      (salaryLevel) => change({ salaryLevel }),
      noLevels(),
    ),
  );
  // The type of hours serves for all three, since they come from the same hook.
  const hintOf = ({ isAwaited }: typeof hours) => (isAwaited ? '加载中...' : undefined);

  // The host receives text, so whatever the filter holds must survive JSON; fields that are
  // undefined drop out of it. An opener gets the object itself, and may leave onSelect out.
  function start() {
    if (requestPage === 'nativePage') native_action.closeRNPage(JSON.stringify(filter));
    else leaveWith(navigation, () => onSelect?.(filter));
  }

  // States are a single choice here, held in jobStatus, whereas AuntFilter allows several and
  // holds them in jobState. The two records are not interchangeable.
  return (
    <FilterPage onReset={() => setFilter(nothing)} onStart={start}>
      <MissingOptions of={[options, skills, levels]} />
      <FormRows>
        <ChooseRow
          label="籍贯"
          placeholder="不限籍贯"
          value={filter.nativePlaceList?.join('、')}
          onPress={() =>
            pageTool.navigate(navigation, 'ClueSelectNativePlace', {
              // Takes the returned places as the complete new list, in place of the former one.
              onSelect: (nativePlaceList) => change({ nativePlaceList }),
            })
          }
        />
        <ChooseRow
          label="住家"
          placeholder={hintOf(hours)}
          value={filter.workTime?.text}
          onPress={hours.open}
        />
        <SexRow isDotted options={sexes} chosen={filter.sex} onChoose={(sex) => change({ sex })} />
        <AgeRow offered={option.ageList} value={filter.age} onChange={(age) => change({ age })} />
        <ChipsRow
          isSection
          label="状态"
          options={wholeRecords(optionRows(option.jobStatusList ?? AuntOptionData.jobStatusList))}
          value={filter.jobStatus}
          onChange={(jobStatus) => change({ jobStatus })}
        />
        <ChipsRow
          isSection
          label="学历"
          options={wholeRecords(optionRows(option.education ?? AuntOptionData.education))}
          value={filter.education}
          onChange={(education) => change({ education })}
        />
        <ChooseRow
          label="民族"
          placeholder={hintOf(nations)}
          value={filter.nation?.text}
          onPress={nations.open}
        />
        <ChooseRow
          label="级别"
          placeholder={hintOf(ranks)}
          value={filter.salaryLevel?.text}
          onPress={ranks.open}
        />
        <ChipsRow
          isSection
          label="属相"
          options={wholeRecords(option.ChineseZodiacList ?? [])}
          value={filter.chinese}
          onChange={(chinese) => change({ chinese })}
        />
        <ChooseRow
          label="星座"
          options={option.constellation}
          value={filter.constellation}
          onChange={(constellation) => change({ constellation })}
        />
        <ChipsRow
          isSection
          isMultiple
          label="技能"
          options={wholeRecords(skills.value)}
          value={filter.composite ?? []}
          onChange={(composite) => change({ composite })}
        />
      </FormRows>
    </FilterPage>
  );
}
