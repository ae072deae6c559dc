import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navBarToStatusBar } from '../../look/device';
import { useBackKey } from '../leaving/useBackKey';
import { ConditionPanel } from './ConditionPanel';
import { withChoice } from './conditions';
import { ConditionTabs } from './ConditionTabs';
import type { SearchBarSelectProps } from './SearchBarSelect';

/** The condition bar as the module draws it: tabs, the owner's list, and the panel over the list. */
export function DrawnConditionBar({
  searchConditionItemData: conditions,
  onSelectChange,
  otherSelect,
  bodyView,
  // The panel allows for a status bar, which an owner that says nothing does not have above it.
  bodyAmendTop = -navBarToStatusBar(),
  ...look
}: SearchBarSelectProps) {
  const [open, setOpen] = useState<number>();
  const condition = conditions[open ?? -1];
  const close = () => setOpen(undefined);
  useBackKey(useContext(NavigationContext), close, !!condition);

  const press = (index: number) => {
    const selectType = conditions[index]?.selectType;
    setOpen(selectType || index === open ? undefined : index);
    if (selectType) otherSelect?.(selectType, close);
  };
  return (
    <View style={styles.fill}>
      <ConditionTabs {...look} conditions={conditions} open={open} onPress={press} />
      {bodyView}
      {condition && (
        <ConditionPanel
          // Another condition's list begins at its top.
          key={open}
          condition={condition}
          offset={bodyAmendTop}
          onChoose={(selectedItem, selectedGroupName) => {
            close();
            onSelectChange?.(withChoice(conditions, open!, { selectedItem, selectedGroupName }));
          }}
          onClose={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
