/*
 * Edits one filter record: the rows show its fields and write back through change, which merges
 * them into the held record. It starts from empty lists overlaid with what the route hands in. The
 * choices come from separate loads, and some rows fall back to built-in lists while theirs is
 * absent. The device's location fills in the customer address if none is set by then. Starting
 * hands the record to the opener's onSelect or, without one, opens the result page with it.
 */
import { useEffect, useState } from 'react';
import { ChipsRow, ChooseRow, PlaceRow, RegionRow, wholeRecords } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { staticOptionList } from '../../shared/lead/staticOptionList';
import { useLoad } from '../../kit/loading/useLoad';
import { location } from '../../services/nativeAPI/location';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { openSheet } from '../../kit/pickers/openSheet';
import { pageTool } from '../../services/publicTool/pageTool';
import {
  loadAuntCommonOption,
  optionRows,
  optionTexts,
  type AuntCommonOption,
} from '../../shared/worker/AuntCommonOption';
import type { AuntFilterSelect, Option } from '../../shared/worker/filterRecords';
import { AuntOptionData } from '../AuntOptionData';
import { AgeRow } from './AgeRow';
import { FilterPage } from './FilterPage';
import { loadLevels, loadServiceTypes, loadSkills, loadStaff, noLevels } from './filterOptions';
import { SexRow } from './SexRow';
import { startingFilter } from '../../services/values/startingFilter';

/**
 * The sheet below takes plain texts and answers with one, so places are told apart by their text.
 */
const places = staticOptionList.birthPlaceList.map(({ text }) => text);
/**
 * Position gives these two their role: the first entry of birthPlaceList lifts the restriction and
 * the last opens the page for picking places. Reordering that list would change what a tap does.
 */
const [anywhere, byPlace] = [places[0], places.at(-1)];

/**
 * Serves both as the base of the starting filter and as the state after a reset. It is one shared
 * object, so it must not be mutated; change copies before it writes.
 */
const nothing: AuntFilterSelect = {
  jobIntensionsList: [],
  nativePlaceList: [],
  composite: [],
  employee: {},
};

/** The whole filter over the workers' résumés. */
export function AuntFilter({ navigation, route }: ScreenProps<'AuntFilter'>) {
  const { filterSelect, requestParam, onSelect } = route.params;
  // The initializer runs on the first render alone, so route params that change later do not touch
  // the filter. Fields from startingFilter come last in the spread and win over the empty ones.
  const [filter, setFilter] = useState<AuntFilterSelect>(() => ({
    ...nothing,
    ...startingFilter(filterSelect, requestParam),
  }));
  const options = useLoad(loadAuntCommonOption);
  const offeredTypes = useLoad(loadServiceTypes);
  const offeredLevels = useLoad(loadLevels);
  // Unlike the types above, skills.value and staff.value go to wholeRecords without a fallback of
  // their own, so the [] given here matters.
  const skills = useLoad(loadSkills, [], { quiet: true });
  const staff = useLoad(loadStaff, [], { quiet: true, onlyAfterChange: true });
  // Until the load has a value, every field of this reads as undefined. The rows then use
  // AuntOptionData for hours, states and education, and an empty list for sex and zodiac.
  const option: Partial<AuntCommonOption> = options.value ?? {};
  const types = offeredTypes.value ?? [];
  const levels = offeredLevels.value;
  // Merges into the latest held filter, so two changes made before a render both survive. The
  // merge is shallow: a nested record such as customerAddress is replaced whole, which is why the
  // address row writes all six of its fields. A field passed as undefined is cleared, as happens
  // to salaryLevel when no level has the chosen name.
  const change = (fields: AuntFilterSelect) => setFilter((held) => ({ ...held, ...fields }));

  // Runs once, after the first render, and the answer may come much later. The check is therefore
  // made on the filter held at that moment, inside the updater. Coordinates are stored as texts,
  // with '0' for a missing one, and address fields already there are kept. If locating fails, the
  // filter stays as it was.
  useEffect(() => {
    location.singleLocation(200, false).then(
      ({ longitude, latitude }) =>
        // A place that was handed in or picked meanwhile stays.
        setFilter((held) =>
          held.customerAddress?.longitude
            ? held
            : {
                ...held,
                customerAddress: {
                  ...held.customerAddress,
                  longitude: String(longitude || 0),
                  latitude: String(latitude || 0),
                },
              },
        ),
      () => {},
    );
  }, []);

  const chooseNativePlace = () =>
    openSheet(
      places,
      undefined,
      (text: string) => {
        // There are three outcomes: the last place opens a page and changes nothing yet, the first
        // gives [], and one in between, say X, gives ['X']. The sheet thus sets one place at most,
        // while the page can return several.
        if (text === byPlace) {
          pageTool.navigate(navigation, 'ClueSelectNativePlace', {
            // The names replace the list, so places chosen earlier are not added to.
            onSelect: (names) => change({ nativePlaceList: names }),
          });
        } else change({ nativePlaceList: text === anywhere ? [] : [text] });
      },
      '籍贯',
    );

  function start() {
    // With onSelect the opener gets the filter and this page leaves. Otherwise the result page
    // opens on top.
    if (onSelect) leaveWith(navigation, () => onSelect(filter));
    else pageTool.navigate(navigation, 'AuntFilterResult', { filterSelect: filter });
  }

  // An address may be absent, after a reset for instance, and PlaceRow still needs an object. For
  // employee, {} means nobody is chosen, so the last row tests its text before treating it as an
  // option.
  const { customerAddress = {}, employee } = filter;

  // Resetting goes to the empty filter, not back to the one the opener handed in.
  return (
    <FilterPage onReset={() => setFilter(nothing)} onStart={start}>
      <MissingOptions of={[options, offeredTypes, offeredLevels, skills, staff]} />
      <FormRows>
        <ChipsRow
          isSection
          isMultiple
          label="类型"
          folded={9}
          options={wholeRecords(types)}
          value={filter.jobIntensionsList}
          onChange={(jobIntensionsList) => change({ jobIntensionsList })}
        />
        <ChooseRow
          label="籍贯"
          placeholder="不限籍贯"
          value={filter.nativePlaceList?.join('、')}
          onPress={chooseNativePlace}
        />
        <RegionRow
          label="现住地"
          value={filter.auntAddress}
          onChange={(auntAddress) => change({ auntAddress })}
        />
        <ChooseRow
          label="住家"
          options={optionTexts(option.workTimeList ?? AuntOptionData.workTimeList)}
          value={filter.workTime}
          onChange={(workTime) => change({ workTime })}
        />
        <SexRow
          options={option.sexList ?? []}
          chosen={filter.sex}
          onChoose={(sex) => change({ sex })}
        />
        <AgeRow offered={option.ageList} value={filter.age} onChange={(age) => change({ age })} />
        <ChipsRow
          isSection
          isMultiple
          label="状态"
          options={wholeRecords(optionRows(option.jobStatusList ?? AuntOptionData.jobStatusList))}
          value={filter.jobState}
          onChange={(jobState) => change({ jobState })}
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
          value={filter.nation}
          onPress={() =>
            pageTool.navigate(navigation, 'SelectNation', {
              // The nation is kept as SelectNation returns it and shown directly as the row's
              // value; AuntFilterNew keeps a whole entry and shows its text.
              onSelect: (nation) => change({ nation }),
            })
          }
        />
        <ChooseRow
          label="级别"
          options={levels?.map(({ text }) => text)}
          emptyText={noLevels()}
          value={filter.salaryLevel?.text}
          onChange={(name) => change({ salaryLevel: levels?.find(({ text }) => text === name) })}
        />
        <ChipsRow
          isSection
          isMultiple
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
        <PlaceRow
          navigation={navigation}
          label="客户地址"
          placeholder="默认为当前地址"
          // Also while it is empty: the row keeps its last address until it is given another.
          value={customerAddress}
          onChange={({ province, city, district, address, longitude, latitude }) =>
            change({
              customerAddress: {
                province,
                city,
                district,
                address,
                longitude: String(longitude ?? ''),
                latitude: String(latitude ?? ''),
              },
            })
          }
        />
        <ChipsRow
          isSection
          isMultiple
          label="技能"
          options={wholeRecords(skills.value)}
          value={filter.composite}
          onChange={(composite) => change({ composite })}
        />
      </FormRows>
      <FormRows>
        <ChipsRow
          isSection
          label="添加人"
          hasTick={false}
          options={wholeRecords(staff.value)}
          value={employee?.text ? (employee as Option) : undefined}
          onChange={(chosen) => change({ employee: chosen ?? {} })}
        />
      </FormRows>
    </FilterPage>
  );
}
