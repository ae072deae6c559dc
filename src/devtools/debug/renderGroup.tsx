/*
 * Stacks ready-made views in one white block, each with its caption and an optional description
 * above it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

export interface GroupItem {
  text: string;
  /**
   * Undefined and empty text both leave the line out; the double negation keeps an empty string
   * from being rendered bare inside a View.
   */
  desc?: string;
  /**
   * An element already made, not a function. Items are keyed by index, so reordering them would
   * carry a view's state to its neighbour.
   */
  view: ReactNode;
}

/** What is shown, each under its caption. The title only names the group in the code. */
export const renderGroup = (_title: string, items: readonly GroupItem[]) => (
  <View style={styles.group}>
    {items.map(({ text, desc, view }, index) => (
      <View key={index} style={[viewStyle.style.borderBottom, styles.item]}>
        <Text style={[viewStyle.style.font_14_999999, styles.caption]}>{text}</Text>
        {!!desc && <Text style={[viewStyle.style.font_14_999999, styles.desc]}>{desc}</Text>}
        {view}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: {
    marginBottom: 12,
    paddingTop: 15,
    paddingBottom: 10,
    backgroundColor: viewStyle.background.white,
  },
  item: { borderBottomWidth: 1 },
  caption: { marginTop: 10, marginBottom: 5, marginHorizontal: 10 },
  desc: { marginVertical: 5, marginHorizontal: 10 },
});
