import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowLayer } from './WindowLayer';

/** The layer above all screens, in which toasts, dialogs, menus and pickers are drawn. */
export interface OverlayHandle {
  update(node: ReactNode): void;
  remove(): void;
}

let overlays: { key: number; node: ReactNode }[] = [];
let lastKey = 0;
const watchers = new Set<() => void>();

function change(next: typeof overlays) {
  overlays = next;
  watchers.forEach((watcher) => watcher());
}

/** Shows `node` above everything until its handle is removed. Later ones stand on top. */
export function showOverlay(node: ReactNode): OverlayHandle {
  const key = ++lastKey;
  change([...overlays, { key, node }]);
  return {
    update: (next) =>
      change(overlays.map((entry) => (entry.key === key ? { key, node: next } : entry))),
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
  };
}

/** Drawn once by the root, over the stack. */
export function OverlayHost() {
  const shown = useSyncExternalStore(watch, () => overlays);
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
