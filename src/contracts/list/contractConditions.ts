import type { ConditionItem } from '../../kit/condition/conditions';
import type { ContractFilterSelect } from '../routes';
import type { ContractFilters } from '../../shared/contract/api';

const FILTER = '筛选';
const ANY = { text: '不限', value: -1 };

/** The tabs over the list. */
export const firstConditions = (): ConditionItem[] => [
  { name: FILTER, selectType: 'filter' },
  {
    name: '保险状态',
    conditionFiled: 'insuranceState',
    needAllItem: false,
    items: [ANY, { text: '保险异常', value: 0 }, { text: '保险正常', value: 1 }],
  },
  {
    name: '电子合同',
    conditionFiled: 'lockedStatus',
    needAllItem: false,
    items: [ANY, { text: '未签署', value: 0 }, { text: '成功签署', value: 1 }],
  },
];

/** After a choice in the bar. A tab without a restriction goes by its own name again. */
export const withoutAny = (conditions: ConditionItem[]): ConditionItem[] =>
  conditions.map((condition) =>
    condition.selectedItem?.value === ANY.value
      ? { ...condition, selectedItem: undefined }
      : condition,
  );

/** After the filter screen has answered: its tab is marked while anything is chosen there. */
export const withFilterMark = (
  conditions: ConditionItem[],
  { addUserId, state, productId }: ContractFilterSelect,
): ConditionItem[] =>
  conditions.map((condition) =>
    condition.name === FILTER
      ? {
          ...condition,
          selectedItem: addUserId || state || productId ? { text: FILTER } : undefined,
        }
      : condition,
  );

export const conditionsQuery = (
  conditions: ConditionItem[],
  { addUserId, state, productId }: ContractFilterSelect,
): ContractFilters => ({
  ...Object.fromEntries(
    conditions.flatMap(({ conditionFiled, selectedItem }) =>
      conditionFiled && selectedItem ? [[conditionFiled, selectedItem.value]] : [],
    ),
  ),
  addUserId: addUserId?.value,
  state: state?.value,
  productId: productId?.value,
});
