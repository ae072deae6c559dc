import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

interface WindowLayerProps {
  /** A screen reader finds nothing else. */
  isModal: boolean;
  children: ReactNode;
}

/** Lifts its children above the modals of iOS, which stand above the module's own views. */
export function WindowLayer({ isModal, children }: WindowLayerProps) {
  return Platform.OS === 'ios' ? (
    <FullWindowOverlay {...{ unstable_accessibilityContainerViewIsModal: isModal }}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
}
