import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { viewStyle } from '../../../look/viewStyle';

/**
 * The scrolled page of a step; the wizard keeps it clear of the keyboard and
 * draws the button below it. Groups of rows are `FormRows`.
 */
export function StepPage(props: ScrollViewProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: viewStyle.space.wide } });
