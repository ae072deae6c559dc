/*
 * Shows the countries in sections by letter and marks the one chosen before. Pressing a row leaves
 * the screen and passes the name to the callback from the route's parameters. The name is the only
 * link between caller and list: it comes in to find the marked row and goes out as the result,
 * without the id.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '../../look/Icon';
import { LETTER_ROW, LetterList } from '../../kit/list/LetterList';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { countryGroupList, subList, type CountryEntry } from './countries';

/** Chooses a country or region by its name. */
export function SelectCountry({ navigation, route }: ScreenProps<'SelectCountry'>) {
  const { name: chosen, callback } = route.params;
  const { height } = useWindowDimensions();
  // The callback is optional; without one the screen is just left.
  const choose = (entry: CountryEntry) => {
    console.log('选中', entry);
    leaveWith(navigation, () => callback?.(entry.name));
  };

  // `indexTop` centres the letters in what the window has left. For 22 letters and a height of 800
  // it is (800 - 352 - 120) / 2 = 164. Below a height of 472 the result would be negative, so it
  // is held at 0.
  return (
    <LetterList
      sections={countryGroupList}
      letters={subList}
      indexTop={Math.max(0, (height - 16 * subList.length - 120) / 2)}
      renderRow={(entry) => {
        // Names are unique in the table, so at most one row is marked, and none if `name` is
        // missing or spelt differently.
        const isChosen = entry.name === chosen;
        return (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityState={{ selected: isChosen }}
            style={styles.row}
            onPress={() => choose(entry)}
          >
            <Icon
              iconCode={isChosen ? glyphs.tickedCircle : glyphs.badgeTick}
              style={[styles.mark, isChosen && styles.chosen]}
            />
            <Text numberOfLines={1} style={styles.name}>
              {entry.name}
            </Text>
          </TouchableOpacity>
        );
      }}
    />
  );
}

const { main, c333, cccc, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  row: {
    height: LETTER_ROW,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 30,
    borderBottomWidth: 1,
    borderBottomColor: viewStyle.colours.rowLine,
    backgroundColor: white,
  },
  mark: { fontSize: 18, color: cccc },
  chosen: { color: main },
  name: { flex: 1, marginLeft: 20, fontSize: 16, color: c333 },
});
