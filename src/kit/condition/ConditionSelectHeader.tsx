/*
 * Draws the row of condition tabs and steers a panel that lives elsewhere, reached through
 * `getSelectModalBarBody`. A tap loads the tab's options into the panel and then opens or closes
 * it; for a condition with a `selectType` the panel is closed and the owner takes over through
 * `otherSelect`. Whether the panel is open is known to the panel, not here: only the last used tab
 * is kept, and the owner has to pass `isOpen` for the arrows to turn.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { makeCurrent, type ConditionItem } from './conditions';
import type { ConditionSelectBodyHandle } from './ConditionSelectBody';

export interface ConditionSelectHeaderHandle {
  /** What a tap on the tab does. */
  showSelectModal(index: number): void;
  /**
   * Goes straight to the panel: no options are loaded and no tab is marked. Without a panel it
   * does nothing.
   */
  setVisible(visible: boolean): void;
  /**
   * False as well while there is no panel.
   */
  getVisible(): boolean;
}

export interface ConditionSelectHeaderProps {
  ref?: Ref<ConditionSelectHeaderHandle>;
  conditionItemData: ConditionItem[];
  /**
   * Asked at each use instead of once, so the panel may be mounted later than the tabs. Null is
   * allowed.
   */
  getSelectModalBarBody: () => ConditionSelectBodyHandle | null;
  /** Whether the panel is open: the arrow of its tab then points up. */
  isOpen?: boolean;
  otherSelect?: (selectType: string) => void;
  /** Shows the choice in place of the condition's name. */
  needCheckedText?: boolean;
  navBackgroundColor?: string;
  width?: number;
  headerStyle?: StyleProp<ViewStyle>;
  rightCustomBarView?: ReactNode;
}

/** Characters of a name that never gives way to a longer one. */
const SHORT = 4;

/** The row of condition tabs. */
export function ConditionSelectHeader({
  ref,
  conditionItemData,
  getSelectModalBarBody,
  isOpen = false,
  otherSelect,
  needCheckedText = false,
  navBackgroundColor = viewStyle.background.white,
  width,
  headerStyle,
  rightCustomBarView,
}: ConditionSelectHeaderProps) {
  // Keeps its value when the panel closes, which is why the arrow also depends on `isOpen`.
  const [marked, setMarked] = useState<number>();
  const window = useWindowDimensions();

  const showSelectModal = (index: number) => {
    // An index without a condition is ignored, before anything is changed.
    const condition = conditionItemData[index];
    const body = getSelectModalBarBody();
    if (!condition) return;
    // Read before `makeCurrent` gets the list. Read afterwards, the first tap on a tab could pass
    // for a second one and close the panel.
    const wasCurrent = !!condition.currentSelected;
    makeCurrent(conditionItemData, index);
    setMarked(index);
    // The options are loaded before the panel is shown. The panel gets copies of the lists, and an
    // empty list for a missing one.
    body?.setItems(
      [...(condition.items ?? [])],
      [...(condition.mulitItems ?? [])],
      condition.needAllItem,
    );
    if (condition.selectType) {
      // Another tab's panel would go on with this condition's options.
      body?.setVisible(false);
      otherSelect?.(condition.selectType);
    } else {
      // Closes only on a second tap on the tab whose panel is open. With tab 0 open, tapping tab 0
      // closes it, tapping tab 1 keeps it open with other options, and tapping a tab after closing
      // opens it again.
      body?.setVisible(!(wasCurrent && body.getVisible()));
    }
  };
  useImperativeHandle(ref, () => ({
    showSelectModal,
    setVisible: (visible) => getSelectModalBarBody()?.setVisible(visible),
    getVisible: () => !!getSelectModalBarBody()?.getVisible(),
  }));

  return (
    <View
      style={[
        styles.row,
        { width: width ?? window.width, backgroundColor: navBackgroundColor },
        headerStyle,
      ]}
    >
      {conditionItemData.map(({ name, selectedItem }, index) => {
        // An empty or missing text falls back to the name. `String` allows for texts that are not
        // strings, as the length is needed below.
        const text = String((needCheckedText && selectedItem?.text) || name);
        // A chosen option colours its tab even where the name is still shown.
        const color = selectedItem ? viewStyle.font.color.main : viewStyle.background.black_0_8;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            accessibilityState={{ expanded: isOpen && index === marked }}
            style={[styles.tab, text.length > SHORT && styles.long]}
            onPress={() => showSelectModal(index)}
          >
            <Text numberOfLines={1} style={[styles.name, { color }]}>
              {text}
            </Text>
            <Icon
              iconCode={isOpen && index === marked ? glyphs.triangleUp : glyphs.triangleDown}
              style={[styles.arrow, { color }]}
            />
          </TouchableOpacity>
        );
      })}
      <View>{rightCustomBarView}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 50,
    paddingHorizontal: 4,
  },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    flexShrink: 1,
    paddingHorizontal: 4,
  },
  // So much more than the others that these lose nothing, not even a part of a pixel.
  long: { flexShrink: 1e5, minWidth: 50 },
  name: { flexShrink: 1, fontSize: 14 },
  arrow: { marginLeft: 4, fontSize: 10 },
});
