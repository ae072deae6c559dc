import { pageInFront } from './instances';
import { showOverlay, type OverlayHandle } from './overlay';

type Shown = Parameters<typeof showOverlay>;

export interface SlotHandle extends OverlayHandle {
  /** Called when something else has taken its place. */
  onReplaced?: () => void;
}

/** Holds at most one overlay: what is shown takes the place of what stood there. */
export function singleSlot() {
  let standing: SlotHandle | undefined;
  const slot = {
    show(...shown: Shown): SlotHandle {
      const last = standing;
      slot.hide();
      standing = { ...showOverlay(...shown) };
      last?.onReplaced?.();
      return standing;
    },
    hide() {
      standing?.remove();
      standing = undefined;
    },
  };
  return slot;
}

/** The same for each screen: what a screen asks goes on while another one, opened above it, asks as well. */
export function overlaySlot() {
  const slots = new Map<string | undefined, ReturnType<typeof singleSlot>>();
  return {
    show(...shown: Shown): SlotHandle {
      const page = pageInFront();
      const slot = slots.get(page) ?? singleSlot();
      slots.set(page, slot);
      return slot.show(...shown);
    },
    /** Takes away what the screen in front shows. */
    hide() {
      const page = pageInFront();
      slots.get(page)?.hide();
      slots.delete(page);
    },
  };
}
