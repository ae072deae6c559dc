import type { Dispatch, SetStateAction } from 'react';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { componentTool } from '../../services/publicTool/componentTool';
import { queryDictionary } from '../api';
import { orderTypeOf, sortChoices, sortOf, typeChoices } from './choices';
import type { OrderFilters } from './HeDanList';

const queryTypes = () => queryDictionary('ORDER_TYPE');

/** Lets the user narrow orders to one kind of work, and sort them. */
export function useFilterSheets(
  filters: OrderFilters,
  setFilters: Dispatch<SetStateAction<OrderFilters>>,
) {
  const types = useLoad(queryTypes);
  return {
    chooseType() {
      if (types.state === 'failed') types.load();
      componentTool.showSelectList({
        dataSource: typeChoices(types.value ?? []).map((choice) => ({
          ...choice,
          checked: isSame(choice.value, filters.orderType),
        })),
        onSelect: (choice) => setFilters((held) => ({ ...held, orderType: orderTypeOf(choice) })),
      });
    },
    chooseSort() {
      componentTool.showSelectList({
        dataSource: sortChoices.map((choice) => ({
          ...choice,
          checked: choice.value === filters.sortType,
        })),
        onSelect(choice) {
          const { value: sortType, sortInfos } = sortOf(choice);
          setFilters((held) => ({ ...held, sortType, sortInfos }));
        },
      });
    },
  };
}
