import { useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import {
  changeOpening,
  frontOpening,
  OpeningContext,
  pageInFront,
  takeBackKey,
  useNewOpening,
  watchOpenings,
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
  const front = useSyncExternalStore(watchOpenings, () => pageInFront(opening));
  useEffect(takeBackKey, [hasStack]);

  // Android draws a layer in a window above the module's own views.
  const isRaised = Platform.OS === 'android' && hasLayer;
  const shown = overlays.map((overlay) => ({
    ...overlay,
    isRaised: isRaised && overlay.isAboveLayers,
    isHidden: !!overlay.page && overlay.page !== front,
  }));
  const level = shown.filter((overlay) => !overlay.isRaised);
  // A screen reader then finds the question alone.
  const isAsked = shown.some(({ onBack, isHidden }) => onBack && !isHidden);
  return (
    <OpeningContext.Provider value={opening}>
      {children && (
        <View style={styles.fill} aria-hidden={isAsked}>
          {children}
        </View>
      )}
      {level.length > 0 && (
        <WindowLayer>
          {level.map(({ key, node, onBack, isHidden }) => (
            <View
              key={key}
              role={onBack && 'dialog'}
              style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}
              pointerEvents="box-none"
            >
              {node}
            </View>
          ))}
        </WindowLayer>
      )}
      {shown
        .filter((overlay) => overlay.isRaised)
        .map(({ key, node, onBack, isHidden }) => (
          <Modal
            key={key}
            visible={!isHidden}
            transparent
            statusBarTranslucent
            onRequestClose={onBack ?? (() => opening.layers.at(-1)?.())}
          >
            {node}
          </Modal>
        ))}
    </OpeningContext.Provider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
