/*
 * Shows a panel of options on command and writes the choice into the owner's records. Its handle
 * is fed from outside: `setItems` brings the options, `setVisible` opens the panel and registers a
 * listener. A choice goes through `handleStateChange`, which fills the record marked as current,
 * hides the panel and reports to the owner. The records are changed in place, so the owner has to
 * redraw for the new choice to show elsewhere.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ConditionPanel } from '../../kit/condition/ConditionPanel';
import {
  currentCondition,
  type ConditionGroup,
  type ConditionItem,
  type ConditionOption,
} from '../../kit/condition/conditions';

export interface ConditionSelectBodyHandle {
  /** `tell` hears of this change and of each later one, such as a tap beside the panel. */
  setVisible(visible: boolean, tell?: (visible: boolean) => void): void;
  getVisible(): boolean;
  setItems(items: ConditionOption[], mulitItems: ConditionGroup[], needAllItem?: boolean): void;
  handleStateChange(option: ConditionOption, groupName?: ConditionGroup['groupName']): void;
}

interface ConditionSelectBodyProps {
  ref?: Ref<ConditionSelectBodyHandle>;
  /** The choice is written into these records. */
  conditionItemData: ConditionItem[];
  onSelectChange?: (conditions: ConditionItem[]) => void;
  amendTop?: number;
  /** Replaces `amendTop` whenever the panel is shown or hidden. */
  getOffset?: () => number;
}

/** The panel under a `ConditionSelectHeader`. */
export function ConditionSelectBody({
  ref,
  conditionItemData,
  onSelectChange,
  amendTop = 0,
  getOffset,
}: ConditionSelectBodyProps) {
  const [isVisible, setShown] = useState(false);
  const [offset, setOffset] = useState<number>();
  const [offered, setOffered] = useState<Omit<ConditionItem, 'name'>>({});
  // The listener last given to `setVisible`. Closings from inside the panel pass none, and the
  // default argument finds it here.
  const header = useRef<(visible: boolean) => void>(undefined);

  const setVisible = (visible: boolean, tell = header.current) => {
    header.current = tell;
    setShown(visible);
    setOffset(getOffset?.());
    tell?.(visible);
  };
  // The record is written before `onSelectChange` runs, so the owner already reads the new choice
  // there. With no record marked, nothing is stored, yet the panel closes and the owner is told.
  const handleStateChange = (option: ConditionOption, groupName?: ConditionGroup['groupName']) => {
    const current = currentCondition(conditionItemData);
    if (current) Object.assign(current, { selectedItem: option, selectedGroupName: groupName });
    setVisible(false);
    onSelectChange?.(conditionItemData);
  };
  // There is no dependency list, so each render renews the handle; otherwise `getVisible` would
  // keep answering with the first render's value.
  useImperativeHandle(ref, () => ({
    setVisible,
    getVisible: () => isVisible,
    setItems: (items, mulitItems, needAllItem) => setOffered({ items, mulitItems, needAllItem }),
    handleStateChange,
  }));

  if (!isVisible) return null;
  // The key is the index of the marked tab: going from tab 0 to tab 1 while the panel is open
  // mounts a new one, with no state left from the other tab.
  return (
    <ConditionPanel
      key={conditionItemData.findIndex(({ currentSelected }) => currentSelected)}
      condition={{ ...offered, selectedItem: currentCondition(conditionItemData)?.selectedItem }}
      offset={offset ?? amendTop}
      onChoose={handleStateChange}
      onClose={() => setVisible(false)}
    />
  );
}
