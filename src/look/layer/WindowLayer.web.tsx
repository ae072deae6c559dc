import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createPortal } from 'react-dom';

const LAYER = 'window-layer';

// A modal below would take the focus back from a field.
const keepFocus = (event: FocusEvent) => {
  if (event.target instanceof Element && event.target.closest(`#${LAYER}`)) event.stopPropagation();
};
window.addEventListener('focus', keepFocus, true);

/** Lifts its children above the browser's modals, which lie at 9999 in the page's body. */
export function WindowLayer({ children }: { isModal: boolean; children: ReactNode }) {
  return createPortal(
    <View id={LAYER} style={styles.layer} pointerEvents="box-none">
      {children}
    </View>,
    document.body,
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 10000 } });
