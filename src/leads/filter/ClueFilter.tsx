import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LabelType, queryLabels } from '../../shared/labels/api';
import { FilterFooterBtn } from '../../kit/condition/FilterFooterBtn';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { Line } from '../../kit/Line';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { native_action } from '../../services/nativeAPI/native_action';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import { queryStaff } from '../../services/staff';
import { queryProducts } from '../api';
import type { ClueSelection } from '../list/clueBoxes';
import { startingFilter } from '../../services/startingFilter';

type Member = keyof ClueSelection;
type Option = NonNullable<ClueSelection[Member]>;

const optionsOf = (rows: readonly { id: Option['value']; name?: string | null }[] = []): Option[] =>
  rows.map(({ id, name }) => ({ text: name ?? '', value: id }));

const loadProducts = async () => optionsOf((await queryProducts())?.dataList ?? []);
const loadLabels = async () =>
  (await queryLabels(LabelType.clue, { pageNum: 0, pageSize: 500 })).map(({ id, content }) => ({
    text: content,
    value: id,
  }));
const loadSources = async () =>
  (await queryLabels(LabelType.clueSource, { pageSize: 100 })).map(({ content }, index) => ({
    text: content,
    value: index,
  }));
async function loadStaff() {
  const staff = await queryStaff();
  return { options: optionsOf(staff), shopName: staff[0]?.shopName ?? '' };
}

/** Narrows the list of customers. */
export function ClueFilter({ navigation, route }: ScreenProps<'ClueFilter'>) {
  const { filterSelect, requestParam, requestPage, onSelect } = route.params ?? {};
  const [chosen, setChosen] = useState<ClueSelection>(() =>
    startingFilter(filterSelect, requestParam),
  );
  const { value: products } = useLoad(loadProducts, [], { quiet: true });
  const { value: labels } = useLoad(loadLabels, [], { quiet: true });
  const { value: sources } = useLoad(loadSources);
  const { value: staff } = useLoad(loadStaff, [], { quiet: true });

  const confirm = () =>
    requestPage === 'nativePage'
      ? native_action.closeRNPage(JSON.stringify(chosen))
      : leaveWith(navigation, () => onSelect?.(chosen));

  const section = (
    member: Member,
    title: string,
    options: Option[] | null | undefined,
    subtitle?: string,
  ) => (
    <LatticePickerItem<Option>
      type="single"
      title={title}
      titleStyle={viewStyle.text.title}
      subtitle={subtitle}
      showNum={5}
      selectedDefult
      dataSource={options}
      value={chosen[member] ? [chosen[member]] : []}
      onSelect={([option]) => option && setChosen((held) => ({ ...held, [member]: option }))}
    />
  );

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.sections}>
        {section('product', '需求类型', products)}
        <Line />
        {section('lab', '标签', labels)}
        <Line />
        {section('source', '来源', sources)}
        <Line />
        {section('employee', '销售归属', staff?.options, staff?.shopName)}
        <Line />
        {section('followEmployee', '售后归属', staff?.options, staff?.shopName)}
      </ScrollView>
      <FilterFooterBtn clearSelect={() => setChosen({})} startFilter={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  sections: { paddingBottom: viewStyle.space.wide },
});
