import type { ComponentProps } from 'react';
import { StyleSheet, type ScrollViewProps } from 'react-native';
import { FieldScroll } from '../../../kit/FieldScroll';
import { MissingOptions } from '../../../kit/form/MissingOptions';
import { viewStyle } from '../../../look/viewStyle';

interface StepPageProps extends ScrollViewProps {
  /** What the rows offer, to be asked again where that has failed. */
  options?: ComponentProps<typeof MissingOptions>['of'];
}

/**
 * The scrolled page of a step; the wizard keeps it clear of the keyboard and
 * draws the button below it. Groups of rows are `FormRows`.
 */
export function StepPage({ options = [], children, ...props }: StepPageProps) {
  return (
    <FieldScroll contentContainerStyle={styles.content} {...props}>
      <MissingOptions of={options} />
      {children}
    </FieldScroll>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: viewStyle.space.wide } });
