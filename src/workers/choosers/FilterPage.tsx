import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { viewStyle } from '../../look/viewStyle';

interface FilterPageProps {
  /** The conditions, in groups of rows. */
  children: ReactNode;
  onReset: () => void;
  onStart: () => void;
}

/** A screen that narrows workers down. */
export const FilterPage = ({ children, onReset, onStart }: FilterPageProps) => (
  <View style={viewStyle.style.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      {children}
    </ScrollView>
    <View style={styles.bar}>
      <Button size="foot" outlined title="重置" onPress={onReset} style={styles.reset} />
      <Button size="foot" title="开始筛选家政员" onPress={onStart} style={styles.start} />
    </View>
  </View>
);

const { edge } = viewStyle.space;
const HEIGHT = 48;
const button = { height: HEIGHT, borderRadius: HEIGHT / 2 };

const styles = StyleSheet.create({
  form: { paddingBottom: viewStyle.space.wide },
  bar: {
    flexDirection: 'row',
    gap: edge,
    paddingTop: 8,
    paddingHorizontal: edge,
    paddingBottom: 8 + viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
  reset: { ...button, flex: 1 },
  start: { ...button, flex: 2.5 },
});
