/*
 * Shows a row of filters above a list and lets the choices of one of them drop down over that
 * list. The only state is the position of the open filter; what is chosen belongs to the caller,
 * who gets the new choice through a callback and passes it back in as a prop. A press on a filter
 * opens it, closes it or moves the panel over from another one, while a choice, the back key or a
 * cancel closes the panel.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownPanel } from '../../../kit/DropDownPanel';
import { Icon } from '../../../look/Icon';
import { Line } from '../../../kit/Line';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useBackKey } from '../../../kit/leaving/useBackKey';
import type { Navigation } from '../../../services/navigation/navigation';
import type { Id } from '../../../services/request/sent';

/** Without a value it narrows nothing. */
export interface FilterChoice {
  /**
   * Also tells the choices of one filter apart, so it should be unique among them: two alike would
   * both be marked as chosen.
   */
  label: string;
  /**
   * Not read by the bar, which returns the whole choice and leaves its meaning to the caller.
   */
  value?: Id;
}

export interface Filter {
  choices: readonly FilterChoice[];
  /**
   * Need not be among the choices: its label is shown in the bar even while they are still
   * loading.
   */
  chosen: FilterChoice;
  onChoose: (choice: FilterChoice) => void;
  /** Its choices are about to be shown. */
  onOpen?: () => void;
}

interface FilterBarProps {
  navigation: Navigation;
  /**
   * A filter is known by its position, so the order has to stay the same while one is open.
   */
  filters: Filter[];
  /** The list, over which the choices drop down. */
  children: ReactNode;
}

/** Narrows the list below it, by one choice of each filter. */
export function FilterBar({ navigation, filters, children }: FilterBarProps) {
  // Undefined while closed. The first filter has position 0, hence the comparison with undefined
  // below instead of a test for truth.
  const [open, setOpen] = useState<number>();
  // Looked up on each render, so choices that arrive late appear in a panel that is already open.
  const shown = open === undefined ? undefined : filters[open];
  const close = () => setOpen(undefined);
  // With a panel open the back key closes it and the screen stays; otherwise the key is left
  // alone.
  useBackKey(navigation, close, !!shown);

  // With filter 0 open, a press on 0 closes it, and a press on 1 goes straight to 1. Only opening
  // calls onOpen, never closing.
  function toggle(position: number) {
    if (position === open) return close();
    filters[position]!.onOpen?.();
    setOpen(position);
  }

  return (
    <View style={styles.fill}>
      <View style={styles.bar}>
        {filters.map(({ chosen }, position) => {
          const isOpen = position === open;
          return (
            <TouchableOpacity
              key={position}
              accessibilityRole="button"
              accessibilityState={{ expanded: isOpen }}
              style={styles.filter}
              onPress={() => toggle(position)}
            >
              <Text numberOfLines={1} style={[styles.label, isOpen && styles.chosen]}>
                {chosen.label}
              </Text>
              <Icon
                iconCode={isOpen ? glyphs.triangleUp : glyphs.triangleDown}
                style={[styles.glyph, isOpen && styles.chosen]}
              />
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.fill}>
        {children}
        <DropDownPanel
          show={!!shown}
          maxHeight={250}
          shade={viewStyle.background.black_0_6}
          onCancel={close}
        >
          {shown?.choices.map((choice, index) => {
            // Compared by label because callers may build their choices anew on each render, and
            // then the same choice is another object.
            const isChosen = choice.label === shown.chosen.label;
            return (
              <View key={index}>
                {index > 0 && <Line inset />}
                <TouchableOpacity
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  style={styles.choice}
                  onPress={() => {
                    close();
                    shown.onChoose(choice);
                  }}
                >
                  <Text numberOfLines={1} style={[viewStyle.text.body, isChosen && styles.chosen]}>
                    {choice.label}
                  </Text>
                </TouchableOpacity>
              </View>
            );
          })}
        </DropDownPanel>
      </View>
    </View>
  );
}

const { text, space, height, grey, font, background } = viewStyle;

/**
 * The panel lies in the second `fill` box together with the list, so it drops down below the bar
 * and not over it. `chosen` only sets a colour and comes last in each style array, where it wins
 * over the colour of the label or glyph.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    flexDirection: 'row',
    height: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  // Each as wide as its text needs: three equal ones would cut the longest on a narrow phone.
  filter: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.line,
  },
  label: { ...text.body, flexShrink: 1 },
  glyph: { marginLeft: space.line, fontSize: 12, color: font.color.c999 },
  chosen: { color: font.color.main },
  choice: { height: height.listRow, justifyContent: 'center', paddingHorizontal: space.edge },
});
