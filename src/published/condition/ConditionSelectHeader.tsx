/*
 * Draws the condition tabs and steers a panel that stands elsewhere, reached through
 * `getSelectModalBarBody`. A tap marks its tab in the shared records, hands the tab's options to
 * the panel and then opens or closes it. The panel reports back through `setOpen`, which decides
 * whether the current tab looks open. While the getter returns null, a tap still marks the tab but
 * shows nothing.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import type { ConditionItem } from '../../kit/condition/conditions';
import { ConditionTabs, type ConditionTabsLook } from '../../kit/condition/ConditionTabs';
import type { ConditionSelectBodyHandle } from './ConditionSelectBody';

export interface ConditionSelectHeaderHandle {
  /** What a tap on the tab does. */
  showSelectModal(index: number): void;
  setVisible(visible: boolean): void;
  getVisible(): boolean;
}

interface ConditionSelectHeaderProps extends ConditionTabsLook {
  ref?: Ref<ConditionSelectHeaderHandle>;
  /** The tab in use is marked in these records, where the panel looks for it. */
  conditionItemData: ConditionItem[];
  getSelectModalBarBody: () => ConditionSelectBodyHandle | null;
  otherSelect?: (selectType: string) => void;
  width?: number;
}

/** The row of condition tabs, for an owner that places the panel itself. */
export function ConditionSelectHeader({
  ref,
  conditionItemData: conditions,
  getSelectModalBarBody,
  otherSelect,
  width,
  headerStyle,
  ...look
}: ConditionSelectHeaderProps) {
  const [isOpen, setOpen] = useState(false);
  const window = useWindowDimensions();
  const current = conditions.findIndex(({ currentSelected }) => currentSelected);

  // Handing over `setOpen` each time lets the tabs also hear of closings that begin in the panel,
  // such as a choice.
  const setVisible = (visible: boolean) => getSelectModalBarBody()?.setVisible(visible, setOpen);
  const showSelectModal = (index: number) => {
    const condition = conditions[index];
    if (!condition) return;
    const { items, mulitItems, needAllItem, selectType } = condition;
    // Has to be read before the marks move. With tab 0 open, a tap on tab 1 finds it unmarked, so
    // the panel stays open with new options; a second tap on tab 1 finds it marked and visible,
    // and closes it.
    const wasOpen = !!condition.currentSelected && !!getSelectModalBarBody()?.getVisible();
    conditions.forEach((other) => (other.currentSelected = other === condition));
    // The panel gets copies, and an empty list where the record has none.
    getSelectModalBarBody()?.setItems([...(items ?? [])], [...(mulitItems ?? [])], needAllItem);
    // A tab with a `selectType` has its choice made elsewhere: it closes a panel that is open, and
    // `otherSelect` takes over.
    setVisible(!selectType && !wasOpen);
    if (selectType) otherSelect?.(selectType);
  };
  useImperativeHandle(ref, () => ({
    showSelectModal,
    setVisible,
    getVisible: () => !!getSelectModalBarBody()?.getVisible(),
  }));

  return (
    <ConditionTabs
      {...look}
      headerStyle={[{ width: width ?? window.width }, headerStyle]}
      conditions={conditions}
      open={isOpen ? current : undefined}
      onPress={showSelectModal}
    />
  );
}
