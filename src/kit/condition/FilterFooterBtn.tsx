import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { viewStyle } from '../theme/viewStyle';

export interface FilterFooterBtnProps {
  clearSelect: () => void;
  startFilter: () => void;
}

/** The bottom bar of filter screens. */
export const FilterFooterBtn = ({ clearSelect, startFilter }: FilterFooterBtnProps) => (
  <View style={styles.bar}>
    <Button size="form" outlined title="重置" style={styles.reset} onPress={clearSelect} />
    <Button size="form" title="确定" style={styles.confirm} onPress={startFilter} />
  </View>
);

const { space, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    columnGap: space.edge,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap + bottomSafeHeight,
    backgroundColor: background.white,
  },
  reset: { width: 96 },
  confirm: { flex: 1 },
});
