/*
 * Draws a scrolling list of groups, each with its name between two thin lines and its options as
 * chips that wrap. The choice belongs to the owner: a tap passes the option and its group's name
 * to `onChoose`, and the chips change when a new `chosen` comes back. One `chosen` serves all the
 * groups, so a choice in one replaces that in another.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { INSET } from '../form/formLook';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isChosen, type ConditionGroup, type ConditionOption } from './conditions';

interface ConditionChipsProps {
  groups: ConditionGroup[];
  chosen?: ConditionOption;
  /**
   * Also called for a chip that is already chosen; whether that clears the choice is for the owner
   * to decide.
   */
  onChoose: (option: ConditionOption, groupName: ConditionGroup['groupName']) => void;
}

/** Groups of options as chips, one choice in all of them. */
export function ConditionChips({ groups, chosen, onChoose }: ConditionChipsProps) {
  // With "handled", a tap on a chip counts at once while the keyboard is open; by default the
  // first tap would only close the keyboard. A group without `items` still shows its name.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {groups.map(({ groupName, items }, group) => (
        <View key={group}>
          <View style={styles.titleLine}>
            <View style={styles.rule} />
            <Text numberOfLines={1} style={styles.title}>
              {groupName}
            </Text>
            <View style={styles.rule} />
          </View>
          <View style={styles.chips}>
            {items?.map((option, index) => {
              // Compares the options alone, without the group's name. The result drives the look
              // and what a screen reader is told, so the two can't differ.
              const selected = isChosen(option, chosen);
              return (
                <TouchableOpacity
                  key={index}
                  accessibilityRole="button"
                  accessibilityState={{ selected }}
                  style={[styles.chip, selected && styles.chosenChip]}
                  onPress={() => onChoose(option, groupName)}
                >
                  <Text numberOfLines={1} style={[styles.text, selected && styles.chosenText]}>
                    {option.text}
                  </Text>
                </TouchableOpacity>
              );
            })}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The list is only as high as its content, and shrinks and scrolls where its parent has less room.
 * A chip is at least 80 wide and at most a full line, where a longer text is cut. Chosen chips
 * change colours only, so choosing one never moves the others.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, backgroundColor: viewStyle.background.white },
  content: { paddingHorizontal: INSET, paddingBottom: 16 },
  titleLine: { flexDirection: 'row', alignItems: 'center', height: 44 },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: viewStyle.grey.line },
  title: { flexShrink: 1, marginHorizontal: 12, fontSize: 12, color: viewStyle.font.color.c999 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    maxWidth: '100%',
    height: 30,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: viewStyle.border.color.DCDCDC,
    borderRadius: 4,
  },
  chosenChip: {
    borderColor: viewStyle.font.color.main,
    backgroundColor: viewStyle.font.color.main,
  },
  text: { fontSize: 14, color: viewStyle.font.color.c666 },
  chosenText: { color: viewStyle.font.color.white },
});
