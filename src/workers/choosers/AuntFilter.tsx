import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChooseRow, PlaceRow, RegionRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { staticOptionList } from '../../shared/lead/staticOptionList';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { location } from '../../services/nativeAPI/location';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { optionRows, optionTexts } from '../../shared/worker/AuntCommonOption';
import type { AuntFilterSelect, Option } from '../../shared/worker/filterRecords';
import { FilterPage } from './FilterPage';
import {
  listOf,
  loadLevels,
  loadServiceTypes,
  loadSkills,
  loadStaff,
  useAgeRanges,
  useCommonOption,
} from './filterOptions';
import { SexRow } from './SexRow';
import { startingFilter } from '../../services/startingFilter';

/** The kit's grid shows this many while it is folded. */
const FOLDED = 9;

const nothing: AuntFilterSelect = {
  jobIntensionsList: [],
  nativePlaceList: [],
  composite: [],
  employee: {},
};

/** The whole filter over the workers' résumés. */
export function AuntFilter({ navigation, route }: ScreenProps<'AuntFilter'>) {
  const { filterSelect, requestParam, onSelect } = route.params;
  const [filter, setFilter] = useState<AuntFilterSelect>(() => ({
    ...nothing,
    ...startingFilter(filterSelect, requestParam),
  }));
  const option = useCommonOption();
  const { ranges, chooseOwn } = useAgeRanges(option.ageList, filter.age);
  const types = useLoad(loadServiceTypes).value ?? [];
  const levels = useLoad(loadLevels).value ?? [];
  const { value: skills } = useLoad(loadSkills, [], { quiet: true });
  const { value: staff } = useLoad(loadStaff, [], { quiet: true });
  const change = (fields: AuntFilterSelect) => setFilter((held) => ({ ...held, ...fields }));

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
    componentTool.showSelectList({
      title: '籍贯',
      dataSource: staticOptionList.birthPlaceList,
      onSelect: ({ text, value }) => {
        if (value === '3') {
          pageTool.navigate(navigation, 'ClueSelectNativePlace', {
            onSelect: (names) => change({ nativePlaceList: names }),
          });
        } else change({ nativePlaceList: value === '0' ? [] : [text] });
      },
    });

  function start() {
    if (onSelect) leaveWith(navigation, () => onSelect(filter));
    else pageTool.navigate(navigation, 'AuntFilterResult', { filterSelect: filter });
  }

  const grid = {
    showNum: 5,
    showTitleRight: false,
    titleStyle: viewStyle.text.title,
  };
  const { customerAddress = {}, employee } = filter;

  return (
    <FilterPage onReset={() => setFilter(nothing)} onStart={start}>
      <FormRows>
        <LatticePickerItem
          {...grid}
          title="类型"
          needExpandBtn={types.length > FOLDED}
          dataSource={types}
          value={filter.jobIntensionsList}
          onSelect={(jobIntensionsList) => change({ jobIntensionsList })}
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
          options={optionTexts(option.workTimeList)}
          value={filter.workTime}
          onChange={(workTime) => change({ workTime })}
        />
        <SexRow
          options={option.sexList ?? []}
          chosen={filter.sex}
          onChoose={(sex) => change({ sex })}
        />
        <LatticePickerItem
          {...grid}
          type="single"
          title="年龄"
          dataSource={ranges}
          value={listOf(filter.age)}
          extraButton={[
            {
              text: '自定义',
              btnStyle: styles.own,
              onClick: () => chooseOwn((age) => change({ age })),
            },
          ]}
          onSelect={([age]) => change({ age })}
        />
        <LatticePickerItem
          {...grid}
          title="状态"
          dataSource={optionRows(option.jobStatusList)}
          value={filter.jobState}
          onSelect={(jobState) => change({ jobState })}
        />
        <LatticePickerItem
          {...grid}
          type="single"
          title="学历"
          dataSource={optionRows(option.education)}
          value={listOf(filter.education)}
          onSelect={([education]) => change({ education })}
        />
        <ChooseRow
          label="民族"
          value={filter.nation}
          onPress={() =>
            pageTool.navigate(navigation, 'SelectNation', {
              onSelect: (nation) => change({ nation }),
            })
          }
        />
        <ChooseRow
          label="级别"
          options={levels.map(({ text }) => text)}
          value={filter.salaryLevel?.text}
          onChange={(name) => change({ salaryLevel: levels.find(({ text }) => text === name) })}
        />
        <LatticePickerItem
          {...grid}
          title="属相"
          dataSource={option.ChineseZodiacList ?? []}
          value={filter.chinese}
          onSelect={(chinese) => change({ chinese })}
        />
        <ChooseRow
          label="星座"
          options={option.constellation ?? []}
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
        <LatticePickerItem
          {...grid}
          title="技能"
          dataSource={skills}
          value={filter.composite}
          onSelect={(composite) => change({ composite })}
        />
      </FormRows>
      <FormRows>
        <LatticePickerItem
          {...grid}
          type="single"
          title="添加人"
          selectedDefult
          dataSource={staff}
          value={listOf(employee?.text ? (employee as Option) : undefined)}
          onSelect={([chosen]) => change({ employee: chosen ?? {} })}
        />
      </FormRows>
    </FilterPage>
  );
}

const styles = StyleSheet.create({
  own: { borderWidth: 0 },
});
