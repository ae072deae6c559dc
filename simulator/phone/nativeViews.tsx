import { forwardRef } from 'react';
import { UIManager as WebUIManager, View } from 'react-native-web';
import { phone } from './phone';

/** Native views of the Android host, by name, as its features add them. */
export const nativeViews: Record<string, React.ComponentType<any>> = {};

const isOffered = (name: string) =>
  phone.os === 'android' && name in nativeViews && !phone.lack.includes(name);

export function requireNativeComponent(name: string) {
  return forwardRef<unknown, object>(function HostView(props, ref) {
    const Drawn: React.ComponentType<any> = isOffered(name) ? nativeViews[name]! : View;
    return <Drawn {...props} ref={ref} />;
  });
}

export const UIManager = {
  ...WebUIManager,
  hasViewManagerConfig: isOffered,
  getViewManagerConfig: (name: string) => (isOffered(name) ? { Commands: {} } : null),
  dispatchViewManagerCommand() {},
};
