/*
 * Lists the employees page by page as radio rows and hands the pressed one back to the screen that
 * asked. Both the present owner and the callback come in through the route's params. A press goes
 * straight to `leaveWith`, which is given the callback, so no confirming step lies between
 * choosing and leaving.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { queryEmployees, shopOfAll } from '../../services/staff';

/** Chooses the employee who is credited with a sale. */
export function SelectSalesOwner({ navigation, route }: ScreenProps<'SelectSalesOwner'>) {
  const { selectOwner, onSelectEmployee } = route.params;
  const pages = usePages({}, queryEmployees, { quiet: true });
  // Derived from the rows of `pages` at each render; the heading is left out while this is empty.
  const shopName = shopOfAll(pages.rows);
  return (
    <View style={viewStyle.style.page}>
      {!!shopName && <Text style={styles.shop}>{shopName}</Text>}
      <PagedRows
        line
        pages={pages}
        renderItem={(employee) => {
          const { id, name, nickname } = employee;
          // `||` passes over an empty name as well as a missing one, which `??` wouldn't. An
          // employee without a name is shown by nickname, and that same text is handed back as
          // `name`.
          const shownName = name || nickname || '';
          const isChosen = isSame(id, selectOwner?.id);
          return (
            <TouchableOpacity
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              style={styles.row}
              onPress={() =>
                leaveWith(navigation, () => onSelectEmployee?.({ id, name: shownName }))
              }
            >
              <ChoiceMark isOn={isChosen} />
              <Text numberOfLines={1} style={styles.name}>
                {shownName}
              </Text>
              <Text numberOfLines={1} style={styles.nickname}>
                {nickname}
              </Text>
            </TouchableOpacity>
          );
        }}
      />
    </View>
  );
}

const { text, space, font, background, height } = viewStyle;

const styles = StyleSheet.create({
  shop: { ...text.body, padding: space.edge, color: font.color.main },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: height.listRow,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  name: { ...text.row, flex: 1, marginHorizontal: space.edge },
  nickname: { ...text.body, maxWidth: '40%', color: font.color.c999 },
});
