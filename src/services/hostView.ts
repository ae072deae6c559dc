import {
  findNodeHandle,
  Platform,
  requireNativeComponent,
  UIManager,
  type HostComponent,
} from 'react-native';

const views = new Map<string, HostComponent<any>>();

/** A view that the Android host draws, or nothing where this host lacks it. */
export function hostView<Props>(name: string): HostComponent<Props> | undefined {
  if (Platform.OS !== 'android' || !UIManager.hasViewManagerConfig(name)) return undefined;
  // The toolkit takes each name once.
  if (!views.has(name)) views.set(name, requireNativeComponent(name));
  return views.get(name);
}

/** Sends a command to a drawn host view. False when the host has drawn none. */
export function tellView(
  view: React.ComponentRef<HostComponent<any>> | null,
  command: string,
  ...args: unknown[]
): boolean {
  const handle = findNodeHandle(view);
  if (handle) UIManager.dispatchViewManagerCommand(handle, command, args);
  return !!handle;
}
