import {
  LatticePickerItem,
  type LatticePickerItemProps,
} from '../../kit/form/items/LatticePickerItem';
import { viewStyle } from '../../look/viewStyle';
import type { ContractFilterChip } from '../routes';

export type FilterChipGroupProps = Omit<
  LatticePickerItemProps<ContractFilterChip>,
  'keyOf' | 'textStyleOf'
>;

const LONG = 7;

const keyOf = ({ value }: ContractFilterChip) => value;
const textStyleOf = ({ text }: ContractFilterChip, isChosen: boolean) => [
  text.length > LONG ? viewStyle.text.note : viewStyle.text.body,
  { color: isChosen ? viewStyle.font.color.main : viewStyle.font.color.c333 },
];

/** A titled grid of chips that are told apart by their values: two employees may bear one name. */
export const FilterChipGroup = (props: FilterChipGroupProps) => (
  <LatticePickerItem<ContractFilterChip> {...props} keyOf={keyOf} textStyleOf={textStyleOf} />
);
