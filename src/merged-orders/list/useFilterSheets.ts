import type { Dispatch, SetStateAction } from 'react';
import { openSheet } from '../../kit/pickers/openSheet';
import { useLoad } from '../../kit/useLoad';
import { useSend } from '../../kit/useSend';
import { queryDictionary, type OrderDictEntry } from '../../shared/merged-order/api';
import { orderTypeOf, sortChoices, sortOf, typeChoices } from './choices';
import type { OrderFilters } from './HeDanList';

/** Lets the user narrow orders to one kind of work, and sort them. */
export function useFilterSheets(
  filters: OrderFilters,
  setFilters: Dispatch<SetStateAction<OrderFilters>>,
) {
  const types = useLoad(queryDictionary, ['ORDER_TYPE']);
  const offerTypes = (entries: readonly OrderDictEntry[]) =>
    openSheet(typeChoices(entries), filters.orderType ?? '', (type) =>
      setFilters((held) => ({ ...held, orderType: orderTypeOf(type) })),
    );
  const { send: askAndOffer } = useSend(
    () => queryDictionary('ORDER_TYPE'),
    { stays: true },
    (found) => {
      types.setValue(found);
      offerTypes(found);
    },
  );
  return {
    chooseType() {
      if (types.value) offerTypes(types.value);
      else void askAndOffer();
    },
    chooseSort: () =>
      openSheet(sortChoices, filters.sortType, (sortType) =>
        setFilters((held) => ({ ...held, sortType, sortInfos: sortOf(sortType).sortInfos })),
      ),
  };
}
