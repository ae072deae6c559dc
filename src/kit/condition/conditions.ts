import type { HostEvents } from '../../services/host/hostEvents';
import type { HostTab } from '../../services/nativeAPI/hostView';
import { isSame } from '../../services/values/isSame';
import type { SentText } from '../../services/request/sent';

/** How the host's bar shows a condition: a plain list, or groups of chips with one choice in all. */
export const SearchBarSelectType = { SINGLE: 1, GLOBAL_SINGLE: 2 } as const;

export interface ConditionOption {
  /** Shown, and what a choice is known by. */
  text?: SentText;
  value?: unknown;
  /** Fields of the owner's own travel along. */
  [field: string]: any;
}

export interface ConditionGroup {
  groupName?: string | null;
  items?: ConditionOption[] | null;
}

/** One tab. The owner keeps the list, and gets it anew with each choice. */
export interface ConditionItem {
  name: string;
  /** Empty for a grouped condition and for one that its owner handles. */
  items?: ConditionOption[] | null;
  mulitItems?: ConditionGroup[] | null;
  /** Puts "全部" before the items. */
  needAllItem?: boolean;
  /** Hands the tab to the owner in place of opening a panel. */
  selectType?: string;
  /** True for the condition whose tab was used last. */
  currentSelected?: boolean;
  selectedItem?: ConditionOption;
  selectedGroupName?: string | null;
  /** The owner's bookkeeping: never read here. */
  index?: number;
  selected?: boolean;
  conditionFiled?: string;
  selectedItemArr?: ConditionOption[];
}

const ALL: ConditionOption = { text: '全部', value: -1 };

export const currentCondition = (conditions: ConditionItem[]) =>
  conditions.find((condition) => condition.currentSelected);

/** The list after its condition at `index` was used. */
export const withChoice = (
  conditions: ConditionItem[],
  index: number,
  choice?: Pick<ConditionItem, 'selectedItem' | 'selectedGroupName'>,
): ConditionItem[] =>
  conditions.map((condition, i) => ({
    ...condition,
    ...(i === index && choice),
    currentSelected: i === index,
  }));

/** Whether the option is the chosen one, by its text. */
export const isChosen = (option: ConditionOption, chosen?: ConditionOption): boolean =>
  !!chosen && isSame(option.text, chosen.text);

/** The rows of a plain list. */
export const withAll = (items: ConditionOption[], needAllItem = true): ConditionOption[] =>
  !needAllItem || items.some(({ text }) => text === ALL.text) ? items : [{ ...ALL }, ...items];

/** The list after a choice in the host's bar: of two equal texts it is the one with the told value. */
export function withHostChoice(
  conditions: ConditionItem[],
  { groupIndex = -1, text, value }: HostEvents['onPopTabSet'],
): ConditionItem[] {
  if (text === ALL.text) return withChoice(conditions, groupIndex, { selectedItem: undefined });
  const { items, mulitItems } = conditions[groupIndex] ?? {};
  const options = items?.length ? items : (mulitItems ?? []).flatMap((group) => group.items ?? []);
  const found = options.filter((option) => isSame(option.text, text));
  const selectedItem =
    found.find((option) => String(option.value) === String(value)) ?? found.at(-1);
  return withChoice(conditions, groupIndex, selectedItem && { selectedItem });
}

/** The conditions as the host's bar reads them. */
export const hostGroups = (conditions: ConditionItem[]): HostTab[] =>
  conditions.map(({ name, items, mulitItems, needAllItem }) =>
    items?.length
      ? {
          groupName: name,
          type: 'single',
          selectType: SearchBarSelectType.SINGLE,
          dataItems: needAllItem ? [ALL, ...items] : items,
        }
      : {
          groupName: name,
          type: 'sort',
          selectType: SearchBarSelectType.GLOBAL_SINGLE,
          dataItems: (mulitItems ?? []).map((group) => ({
            groupName: group.groupName,
            dataItems: [...(group.items ?? [])],
          })),
        },
  );
