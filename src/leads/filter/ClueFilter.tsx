import { useState } from 'react';
import { ChipsRow, wholeRecords } from '../../kit/form/rows';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LabelType, queryLabels } from '../../shared/labels/api';
import { FilterFooterBtn } from '../../kit/condition/FilterFooterBtn';
import { heldAmong } from '../../kit/condition/heldAmong';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { Line } from '../../kit/Line';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { native_action } from '../../services/nativeAPI/native_action';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { queryStaffForFilter, shopOfAll } from '../../services/staff';
import { queryProducts } from '../api';
import type { ClueSelection } from './selection';
import { startingFilter } from '../../services/values/startingFilter';

type Member = keyof ClueSelection;
type Option = NonNullable<ClueSelection[Member]>;

type Row = { id: Option['value']; name?: string | null; content?: string };

/** One without a name could not be told from the others. */
const optionsOf = (rows?: readonly Row[] | null) =>
  rows?.flatMap(({ id, name, content }): Option[] => {
    const text = name ?? content;
    return text ? [{ text, value: id }] : [];
  });

/** Narrows the list of customers. */
export function ClueFilter({ navigation, route }: ScreenProps<'ClueFilter'>) {
  const { filterSelect, requestParam, requestPage, onSelect } = route.params ?? {};
  const [held, setHeld] = useState<ClueSelection>(() => startingFilter(filterSelect, requestParam));
  const products = useLoad(queryProducts, [], { quiet: true });
  const labels = useLoad(queryLabels, [LabelType.clue, { pageNum: 0, pageSize: 500 }], {
    quiet: true,
  });
  const sources = useLoad(queryLabels, [LabelType.clueSource, { pageSize: 100 }]);
  const staff = useLoad(queryStaffForFilter, [], { quiet: true });
  const staffOptions = optionsOf(staff.value);
  const shopName = shopOfAll(staff.value ?? []);
  const productOptions = optionsOf(products.value);
  const labelOptions = optionsOf(labels.value);
  const sourceOptions = sources.value?.map(({ content }, index) => ({
    text: content,
    value: index,
  }));
  const chosen: ClueSelection = {
    product: heldAmong(productOptions, held.product),
    lab: heldAmong(labelOptions, held.lab),
    // A source is known by its name: its place in the list changes with the others.
    source: heldAmong(sourceOptions, held.source, 'text'),
    employee: heldAmong(staffOptions, held.employee),
    followEmployee: heldAmong(staffOptions, held.followEmployee),
  };

  const confirm = () =>
    requestPage === 'nativePage'
      ? native_action.closeRNPage(JSON.stringify(chosen))
      : leaveWith(navigation, () => onSelect?.(chosen));

  const section = (member: Member, title: string, options?: Option[], subtitle?: string) => (
    <ChipsRow
      isSection
      label={title}
      note={subtitle}
      hasTick={false}
      options={wholeRecords(options)}
      value={chosen[member]}
      onChange={(option) => setHeld((former) => ({ ...former, [member]: option }))}
    />
  );

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sections}>
        <MissingOptions of={[products, labels, sources, staff]} />
        {section('product', '需求类型', productOptions)}
        <Line />
        {section('lab', '标签', labelOptions)}
        <Line />
        {section('source', '来源', sourceOptions)}
        <Line />
        {section('employee', '销售归属', staffOptions, shopName)}
        <Line />
        {section('followEmployee', '售后归属', staffOptions, shopName)}
      </ScrollView>
      <FilterFooterBtn clearSelect={() => setHeld({})} startFilter={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  sections: { paddingBottom: viewStyle.space.wide },
});
