/*
 * Draws a list of choices in a panel and marks the chosen one with colour and a tick. It keeps no
 * state: the owner says whether it shows and which text is chosen, and is told of a tap or a
 * cancel.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { DropDownPanel } from '../../kit/DropDownPanel';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface DropDownListProps<Choice> {
  show?: boolean;
  /**
   * The texts serve as keys and as what is compared with the chosen one, so no two may be alike.
   */
  list?: readonly Choice[];
  /** Where it lies, when that is not the whole of its parent. */
  topStyles?: StyleProp<ViewStyle>;
  /** Text of the chosen one; the first is marked without it. */
  selected?: string;
  /**
   * Gets a shallow copy, so compare its fields and not the object with an entry of the list.
   */
  onSelectChange: (choice: Choice) => void;
  onCancel: () => void;
}

/** Choices that hang below a filter. Its owner closes it. */
export const DropDownList = <Choice extends { text: string }>({
  show = false,
  list = [],
  topStyles,
  selected,
  onSelectChange,
  onCancel,
}: DropDownListProps<Choice>) => (
  <DropDownPanel
    show={show}
    style={topStyles}
    contentStyle={styles.list}
    maxHeight={360}
    onCancel={onCancel}
  >
    {list.map((choice, index) => {
      // With nothing selected, !index is true for index 0 alone; a text that matches no choice
      // marks none.
      const isChosen = selected ? choice.text === selected : !index;
      return (
        <TouchableOpacity
          key={choice.text}
          accessibilityRole="menuitem"
          accessibilityState={{ selected: isChosen }}
          style={styles.row}
          onPress={() => onSelectChange({ ...choice })}
        >
          <Text style={[viewStyle.text.body, isChosen && styles.chosen]}>{choice.text}</Text>
          {isChosen && <Icon iconCode={glyphs.tick} style={styles.tick} />}
        </TouchableOpacity>
      );
    })}
  </DropDownPanel>
);

const { space, grey, font } = viewStyle;

const styles = StyleSheet.create({
  list: { paddingTop: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: space.edge,
    borderBottomWidth: 1,
    borderBottomColor: grey.page,
  },
  chosen: { color: font.color.main },
  tick: { fontSize: 16, color: font.color.main },
});
