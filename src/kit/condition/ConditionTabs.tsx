import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { ConditionItem } from './conditions';

export interface ConditionTabsLook {
  /** Shows the choice in place of the condition's name. */
  needCheckedText?: boolean;
  navBackgroundColor?: string;
  headerStyle?: StyleProp<ViewStyle>;
  rightCustomBarView?: ReactNode;
}

interface ConditionTabsProps extends ConditionTabsLook {
  conditions: ConditionItem[];
  /** The tab whose panel is open. */
  open?: number;
  onPress: (index: number) => void;
}

/** Characters of a name that never gives way to a longer one. */
const SHORT = 4;

/** The row of condition tabs. */
export const ConditionTabs = ({
  conditions,
  open,
  onPress,
  needCheckedText = false,
  navBackgroundColor = viewStyle.background.white,
  headerStyle,
  rightCustomBarView,
}: ConditionTabsProps) => (
  <View style={[styles.row, { backgroundColor: navBackgroundColor }, headerStyle]}>
    {conditions.map(({ name, selectedItem }, index) => {
      const text = String((needCheckedText && selectedItem?.text) || name);
      const color = selectedItem ? viewStyle.font.color.main : viewStyle.background.black_0_8;
      return (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          accessibilityState={{ expanded: index === open }}
          style={[styles.tab, text.length > SHORT && styles.long]}
          onPress={() => onPress(index)}
        >
          <Text numberOfLines={1} style={[styles.name, { color }]}>
            {text}
          </Text>
          <Icon
            iconCode={index === open ? glyphs.triangleUp : glyphs.triangleDown}
            style={[styles.arrow, { color }]}
          />
        </TouchableOpacity>
      );
    })}
    <View>{rightCustomBarView}</View>
  </View>
);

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
