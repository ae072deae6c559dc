import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createPortal } from 'react-dom';

/** Lifts its children above the browser's modals, which lie at 9999 in the page's body. */
export function WindowLayer({ children }: { isModal: boolean; children: ReactNode }) {
  return createPortal(
    <View style={styles.layer} pointerEvents="box-none">
      {children}
    </View>,
    document.body,
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 10000 } });
