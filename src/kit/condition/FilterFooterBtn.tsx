/*
 * Draws a reset and a confirm button side by side and passes their taps to the owner, which holds
 * the filter itself.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { viewStyle } from '../../look/viewStyle';

export interface FilterFooterBtnProps {
  clearSelect: () => void;
  startFilter: () => void;
}

/** The bottom bar of filter screens. */
export const FilterFooterBtn = ({ clearSelect, startFilter }: FilterFooterBtnProps) => (
  <View style={styles.bar}>
    <Button size="foot" outlined title="重置" style={styles.reset} onPress={clearSelect} />
    <Button size="foot" title="确定" style={styles.confirm} onPress={startFilter} />
  </View>
);

/**
 * The safe height is added to the bottom padding, which keeps the buttons above the screen's lower
 * edge.
 */
const { space, background, bottomSafeHeight } = viewStyle;
const HEIGHT = 44;
/**
 * Half the height as radius, 22 of 44, makes the ends round.
 */
const button = { height: HEIGHT, borderRadius: HEIGHT / 2 };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    columnGap: space.edge,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap + bottomSafeHeight,
    backgroundColor: background.white,
  },
  reset: { ...button, width: 96 },
  confirm: { ...button, flex: 1 },
});
