import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navBarToStatusBar } from '../../look/device';
import { useBackKey } from '../useBackKey';
import { ConditionSelectBody, type ConditionSelectBodyHandle } from './ConditionSelectBody';
import { ConditionSelectHeader } from './ConditionSelectHeader';
import type { SearchBarSelectProps } from './SearchBarSelect';

/** The condition bar as the module draws it: tabs, the owner's list, and the panel over the list. */
export function DrawnConditionBar({
  searchConditionItemData,
  onSelectChange,
  otherSelect,
  bodyView,
  // The panel allows for a status bar, which an owner that says nothing does not have above it.
  bodyAmendTop = -navBarToStatusBar(),
  ...header
}: SearchBarSelectProps) {
  const body = useRef<ConditionSelectBodyHandle>(null);
  const [isOpen, setOpen] = useState(false);
  useBackKey(useNavigation(), () => body.current?.setVisible(false), isOpen);
  return (
    <View style={styles.fill}>
      <ConditionSelectHeader
        conditionItemData={searchConditionItemData}
        getSelectModalBarBody={() => body.current}
        isOpen={isOpen}
        otherSelect={(selectType) =>
          otherSelect?.(selectType, () => body.current?.setVisible(false))
        }
        needCheckedText={header.needCheckedText}
        navBackgroundColor={header.navBackgroundColor}
        headerStyle={header.headerStyle}
        rightCustomBarView={header.rightCustomBarView}
      />
      {bodyView}
      <ConditionSelectBody
        ref={body}
        conditionItemData={searchConditionItemData}
        onSelectChange={onSelectChange}
        onVisibleChange={setOpen}
        amendTop={bodyAmendTop}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
