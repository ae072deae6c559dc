import { useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import {
  askedInFront,
  changeOpening,
  frontOpening,
  OpeningContext,
  pageInFront,
  takeBackKey,
  useNewOpening,
  watchOpenings,
  type Opening,
  type Overlay,
} from './openings';
import { WindowLayer } from './WindowLayer';

/** The layer above all screens, in which toasts, dialogs, menus and pickers are drawn. */
export interface OverlayHandle {
  update(node: ReactNode): void;
  remove(): void;
}

/** The `onBack` of what ends by its own buttons only. */
export const onlyByButtons = (): void => {};

const nothing: OverlayHandle = { update() {}, remove() {} };

let lastKey = 0;

/**
 * Shows `node` above the screen in front until its handle is removed. Later ones
 * stand on top. With `onBack` it takes the Android back key, which otherwise
 * leaves the screen below. It waits unseen while another screen is in front, and
 * is gone when its own is; only what `staysInFront`, such as a toast, belongs to none.
 */
export function showOverlay(
  node: ReactNode,
  onBack?: () => void,
  { staysInFront = false } = {},
): OverlayHandle {
  const opening = frontOpening();
  // Nobody would see it, and the next opening is not concerned.
  if (!opening) return nothing;
  const key = ++lastKey;
  const page = staysInFront ? undefined : pageInFront(opening);
  const isAboveLayers = opening.layers.length > 0;
  changeOpening(opening, {
    overlays: [...opening.overlays, { key, node, onBack, page, isAboveLayers }],
  });
  const isShown = () => opening.overlays.some((entry) => entry.key === key);
  return {
    update(next) {
      const overlays = opening.overlays.map((entry) =>
        entry.key === key ? { ...entry, node: next } : entry,
      );
      if (isShown()) changeOpening(opening, { overlays });
    },
    remove() {
      const overlays = opening.overlays.filter((entry) => entry.key !== key);
      if (isShown()) changeOpening(opening, { overlays });
    },
  };
}

/** What stands above the screens, some of it unseen while its own is covered. */
function Overlays({ opening, of }: { opening: Opening; of: (overlay: Overlay) => boolean }) {
  const overlays = useSyncExternalStore(watchOpenings, () => opening.overlays);
  const front = useSyncExternalStore(watchOpenings, () => pageInFront(opening));
  return overlays.filter(of).map(({ key, node, onBack, page }) => (
    <View
      key={key}
      role={onBack && 'dialog'}
      style={[StyleSheet.absoluteFill, !!page && page !== front && styles.hidden]}
      pointerEvents="box-none"
    >
      {node}
    </View>
  ));
}

/**
 * Android draws a layer in a window above the module's own views, and a second window above that
 * would take the keyboard away: what was shown from a layer is drawn within the topmost one.
 */
export const OverlaysOfLayer = ({ opening }: { opening: Opening }) => (
  <Overlays opening={opening} of={({ isAboveLayers }) => isAboveLayers} />
);

/** Answers the back key in a layer's window: whatever was asked there goes first. */
export function pressBackInLayer(opening: Opening | undefined, close?: () => void): void {
  const asked = askedInFront(opening);
  if (Platform.OS === 'android' && asked?.isAboveLayers) asked.onBack!();
  else close?.();
}

interface OverlayHostProps {
  /** The host loads the module before it is needed. */
  isAhead?: boolean;
  children?: ReactNode;
}

/** One opening of the module: its stack, and over it what stands above the screens. */
export function OverlayHost({ isAhead, children }: OverlayHostProps) {
  const opening = useNewOpening(isAhead);
  const overlays = useSyncExternalStore(watchOpenings, () => opening.overlays);
  const hasLayer = useSyncExternalStore(watchOpenings, () => opening.layers.length > 0);
  const hasStack = useSyncExternalStore(watchOpenings, () => !!opening.container);
  const asked = useSyncExternalStore(watchOpenings, () => askedInFront(opening));
  useEffect(takeBackKey, [hasStack]);

  const isRaised = Platform.OS === 'android' && hasLayer;
  const isOwn = ({ isAboveLayers }: Overlay) => !(isRaised && isAboveLayers);
  return (
    <OpeningContext.Provider value={opening}>
      {children && (
        // A screen reader then finds the question alone.
        <View style={styles.fill} aria-hidden={!!asked && isOwn(asked)}>
          {children}
        </View>
      )}
      {/* On an iPhone the window of a layer covers what came before it, and what comes into the same. */}
      {[false, true].map((isAbove) => {
        const isIn = (overlay: Overlay) => isOwn(overlay) && overlay.isAboveLayers === isAbove;
        return (
          overlays.some(isIn) && (
            <WindowLayer key={String(isAbove)} isModal={!!asked && isIn(asked)}>
              <Overlays opening={opening} of={isIn} />
            </WindowLayer>
          )
        );
      })}
    </OpeningContext.Provider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
