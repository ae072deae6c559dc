import { Children, Fragment, type ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { bottomSafeHeight, navBarToStatusBar } from '../theme/device';
import { viewStyle } from '../theme/viewStyle';
import { rowLook } from './FormRow';

/** Where the page begins below the stack's header. */
const TOP = 44 + navBarToStatusBar();

interface FormPageProps {
  children: ReactNode;
  /** Stays below the scrolled part. */
  footer?: ReactNode;
}

/** The scrolled page of a form. A tap on a button counts while the keyboard is open. */
export function FormPage({ children, footer }: FormPageProps) {
  return (
    <KeyboardAvoidingView
      style={styles.page}
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      keyboardVerticalOffset={TOP}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
}

/** Rows on white, with a thin line between them. */
export function FormRows({ children }: { children: ReactNode }) {
  return (
    <View style={styles.rows}>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={rowLook.line} />}
          {row}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  content: { paddingBottom: 24 + bottomSafeHeight },
  rows: { marginTop: 12, backgroundColor: '#FFFFFF' },
});
