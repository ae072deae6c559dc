import type { Dispatch, SetStateAction } from 'react';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { componentTool } from '../../kit/menus/componentTool';
import { useSend } from '../../kit/useSend';
import { orderTypeOf, sortChoices, sortOf, typeChoices } from './choices';
import type { OrderFilters } from './HeDanList';
import { type OrderDictEntry, queryDictionary } from '../../shared/merged-order/api';

const queryTypes = () => queryDictionary('ORDER_TYPE');

/** Lets the user narrow orders to one kind of work, and sort them. */
export function useFilterSheets(
  filters: OrderFilters,
  setFilters: Dispatch<SetStateAction<OrderFilters>>,
) {
  const types = useLoad(queryTypes);
  const offerTypes = (entries: readonly OrderDictEntry[]) =>
    componentTool.showSelectList({
      dataSource: typeChoices(entries).map((choice) => ({
        ...choice,
        checked: isSame(choice.value, filters.orderType),
      })),
      onSelect: (choice) => setFilters((held) => ({ ...held, orderType: orderTypeOf(choice) })),
    });
  const { send: askAndOffer } = useSend(queryTypes, { stays: true }, (found) => {
    types.setValue(found);
    offerTypes(found);
  });
  return {
    chooseType() {
      if (types.value) offerTypes(types.value);
      else void askAndOffer();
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
