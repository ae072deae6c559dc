import { useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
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
  change([...overlays, { key, node, onBack }]);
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

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
    // Another opening of the module must not begin with what stood over this one.
    if (!watchers.size) overlays = [];
  };
}

/** Drawn once by the root, over the stack. */
export function OverlayHost() {
  const shown = useSyncExternalStore(watch, () => overlays);
  const onBack = shown.filter((overlay) => overlay.onBack).at(-1)?.onBack;
  useEffect(() => {
    if (!onBack) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => listener.remove();
  }, [onBack]);
  if (shown.length === 0) return null;
  return (
    <WindowLayer>
      {shown.map(({ key, node }) => (
        <View key={key} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          {node}
        </View>
      ))}
    </WindowLayer>
  );
}
