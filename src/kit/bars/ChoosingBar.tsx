import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { ChosenStrip, type ChosenStripProps } from './ChosenStrip';
import { SearchBar, type SearchBarProps } from './SearchBar';
import { whiteSearchBar } from './whiteSearchBar';

/**
 * Searches a list to choose from. Who is chosen stands beside the field, also when the search hides him:
 *
 *     <ChoosingBar
 *       chosen={workers}
 *       tileOf={({ id, name }) => ({ id, name })}
 *       onTakeOut={toggle}
 *       value={text}
 *       searchCallback={setText}
 *     />
 */
export const ChoosingBar = <Chosen,>({
  chosen,
  tileOf,
  onTakeOut,
  style,
  ...search
}: ChosenStripProps<Chosen> & SearchBarProps) => (
  <View style={[styles.bar, style]}>
    {chosen.length > 0 && (
      <ChosenStrip chosen={chosen} tileOf={tileOf} onTakeOut={onTakeOut} style={styles.chosen} />
    )}
    <SearchBar
      {...whiteSearchBar}
      {...search}
      showSearchIcon={!chosen.length}
      style={styles.search}
    />
  </View>
);

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    backgroundColor: background.white,
  },
  chosen: { marginLeft: space.edge },
  // Those who are chosen give way to a name that is typed.
  search: { flex: 1, minWidth: 180 },
});
