import { openSheet } from '../../kit/pickers/openSheet';
import { useLoad } from '../../kit/loading/useLoad';
import { queryDictionary } from '../../shared/merged-order/api';
import { useOffer } from '../useOffer';
import { orderTypeOf, sortChoices, sortOf, typeChoices } from './choices';
import type { OrderFilters } from './HeDanList';

/** Lets the user narrow orders to one kind of work, and sort them. */
export function useFilterSheets(filters: OrderFilters, narrow: (choice: OrderFilters) => void) {
  const types = useLoad(queryDictionary, ['ORDER_TYPE']);
  const chooseType = useOffer(
    types,
    () => queryDictionary('ORDER_TYPE'),
    (entries) =>
      openSheet(typeChoices(entries), filters.orderType ?? '', (type) =>
        narrow({ orderType: orderTypeOf(type) }),
      ),
  );
  return {
    chooseType,
    chooseSort: () =>
      openSheet(sortChoices, filters.sortType, (sortType) =>
        narrow({ sortType, sortInfos: sortOf(sortType).sortInfos }),
      ),
  };
}
