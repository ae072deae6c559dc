import { Fragment, useState } from 'react';
import { ChipsRow, wholeRecords } from '../../kit/form/rows';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilterFooterBtn } from '../../kit/condition/FilterFooterBtn';
import { heldAmong } from '../../kit/condition/heldAmong';
import { Line } from '../../kit/Line';
import { viewStyle } from '../../look/viewStyle';
import { useLoad, type Load } from '../../kit/loading/useLoad';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { queryAllEmployees } from '../../services/staff';
import { queryServices } from '../api';
import { StatusArray } from '../contractState';
import type { ContractFilterChip, ContractFilterSelect } from '../routes';

const chipsOf = (rows?: readonly { id: Id; name?: string | null }[] | null) =>
  rows?.map(({ id, name }): ContractFilterChip => ({ text: name ?? '', value: id }));

type Retry = Pick<Load<unknown>, 'state' | 'load'>;

const states = StatusArray.map(({ state, title }) => ({ text: title, value: state }));

/** Narrows the list of contracts. */
export function ContractFilter({ navigation, route }: ScreenProps<'ContractFilter'>) {
  const { filterSelect, onSelect } = route.params;
  const [held, setHeld] = useState<ContractFilterSelect>(filterSelect ?? {});
  const employees = useLoad(queryAllEmployees, [], { quiet: true });
  const services = useLoad(queryServices, [], { quiet: true });

  const groups: [keyof ContractFilterSelect, string, ContractFilterChip[] | undefined, Retry?][] = [
    ['addUserId', '客户归属', chipsOf(employees.value), employees],
    ['state', '合同状态', states],
    ['productId', '合同类型', chipsOf(services.value), services],
  ];
  const chosen: ContractFilterSelect = Object.fromEntries(
    groups.map(([field, , chips]) => [field, heldAmong(chips, held[field])]),
  );

  return (
    <View style={styles.page}>
      <ScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.groups}>
        {groups.map(([field, title, chips, from]) => (
          <Fragment key={field}>
            <ChipsRow
              isSection
              isLarge
              label={title}
              hasTick={false}
              options={wholeRecords(chips)}
              value={chosen[field]}
              onChange={(chip) => setHeld((former) => ({ ...former, [field]: chip }))}
              extra={
                !chips?.length &&
                from?.state === 'failed' && { text: '重新加载', onPress: from.load }
              }
            />
            <Line inset />
          </Fragment>
        ))}
      </ScrollView>
      <FilterFooterBtn
        clearSelect={() => setHeld({})}
        startFilter={() => leaveWith(navigation, () => onSelect?.(chosen))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  groups: { paddingBottom: viewStyle.space.wide },
});
