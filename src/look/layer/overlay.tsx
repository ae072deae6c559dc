import { useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { BackHandler, Modal, Platform, StyleSheet, View } from 'react-native';
import { WindowLayer } from './WindowLayer';

/** The layer above all screens, in which toasts, dialogs, menus and pickers are drawn. */
export interface OverlayHandle {
  update(node: ReactNode): void;
  remove(): void;
}

interface Overlay {
  key: number;
  node: ReactNode;
  onBack?: () => void;
  /** Stands in a window of its own. */
  isRaised: boolean;
}

/** The layers of screens that are open, lowest first, with what their back key does. */
const openLayers: { onClose: () => void }[] = [];

/** Tells that a layer of a screen has opened, and gives what tells its end and answers how many are left. */
export function noteLayer(onClose: () => void): () => number {
  const layer = { onClose };
  openLayers.push(layer);
  return () => {
    openLayers.splice(openLayers.indexOf(layer), 1);
    return openLayers.length;
  };
}

/** The `onBack` of what ends by its own buttons only. */
export const onlyByButtons = (): void => {};

let overlays: Overlay[] = [];
let lastKey = 0;
const watchers = new Set<() => void>();

function change(next: Overlay[]) {
  overlays = next;
  watchers.forEach((watcher) => watcher());
}

/**
 * Shows `node` above everything until its handle is removed. Later ones stand
 * on top. With `onBack` it takes the Android back key, which otherwise leaves
 * the screen below.
 */
export function showOverlay(node: ReactNode, onBack?: () => void): OverlayHandle {
  const key = ++lastKey;
  // Android draws a layer in a window above the module's own views.
  const isRaised = Platform.OS === 'android' && openLayers.length > 0;
  change([...overlays, { key, node, onBack, isRaised }]);
  return {
    update: (next) =>
      change(overlays.map((entry) => (entry.key === key ? { ...entry, node: next } : entry))),
    remove: () => {
      if (overlays.some((entry) => entry.key === key)) {
        change(overlays.filter((entry) => entry.key !== key));
      }
    },
  };
}

/** Takes away the dialogs, menus and pickers of screens that are gone. Toasts and indicators end by themselves. */
export const dropQuestions = (): void => change(overlays.filter(({ onBack }) => !onBack));

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
    // Another opening of the module must not begin with what stood over this one.
    if (!watchers.size) overlays = [];
  };
}

/** What the overlays stand over: a screen reader finds only the question, while there is one. */
export function BelowOverlays({ children }: { children: ReactNode }) {
  const isAsked = useSyncExternalStore(watch, () => overlays.some(({ onBack }) => onBack));
  return (
    <View style={styles.fill} aria-hidden={isAsked}>
      {children}
    </View>
  );
}

/** Drawn once by the root, over the stack. */
export function OverlayHost() {
  const shown = useSyncExternalStore(watch, () => overlays);
  const level = shown.filter(({ isRaised }) => !isRaised);
  const onBack = level.filter((overlay) => overlay.onBack).at(-1)?.onBack;
  useEffect(() => {
    if (!onBack) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => listener.remove();
  }, [onBack]);
  return (
    <>
      {level.length > 0 && (
        <WindowLayer>
          {level.map((overlay) => (
            <View
              key={overlay.key}
              role={overlay.onBack && 'dialog'}
              style={StyleSheet.absoluteFill}
              pointerEvents="box-none"
            >
              {overlay.node}
            </View>
          ))}
        </WindowLayer>
      )}
      {shown
        .filter(({ isRaised }) => isRaised)
        .map((overlay) => (
          <Modal
            key={overlay.key}
            transparent
            statusBarTranslucent
            onRequestClose={overlay.onBack ?? (() => openLayers.at(-1)?.onClose())}
          >
            {overlay.node}
          </Modal>
        ))}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
