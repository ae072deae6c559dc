import type { ReactNode } from 'react';
import { showOverlay, type OverlayHandle } from './overlay';

/** Holds at most one overlay: what is shown takes the place of what stood there. */
export function overlaySlot() {
  let standing: OverlayHandle | undefined;
  const slot = {
    show(node: ReactNode, onBack?: () => void): OverlayHandle {
      slot.hide();
      standing = showOverlay(node, onBack);
      return standing;
    },
    hide() {
      standing?.remove();
      standing = undefined;
    },
  };
  return slot;
}
