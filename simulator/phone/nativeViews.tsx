/*
 * Replaces React Native's lookup of native views with components drawn for the browser.
 * `isOffered` decides for both the component and the `UIManager` answers, so a view that is
 * reported as present is also the one that gets drawn.
 */
import { forwardRef } from 'react';
import { UIManager as WebUIManager, View } from 'react-native-web';
import { CustomPdfView } from './CustomPdfView';
import { CustomPopTabView } from './CustomPopTabView';
import { CustomMapView } from './map/CustomMapView';
import { phone } from './phone';

/** Native views of the Android host, by name, as its features add them. */
export const nativeViews: Record<string, React.ComponentType<any>> = {
  // As getters, these read the imports only when a view is looked up, not while this module loads;
  // the `in` check of `isOffered` does not run them.
  get CustomMapView() {
    return CustomMapView;
  },
  get CustomPdfView() {
    return CustomPdfView;
  },
  get CustomPopTabView() {
    return CustomPopTabView;
  },
};

const isOffered = (name: string) =>
  phone.os === 'android' && name in nativeViews && !phone.lack.includes(name);

export function requireNativeComponent(name: string) {
  return forwardRef<unknown, object>(function HostView(props, ref) {
    // Chosen at each render, not when the component is required, so a later change of `phone.os`
    // or `phone.lack` counts from the next render. A view that is not offered becomes a plain
    // `View` with the same props.
    const Drawn: React.ComponentType<any> = isOffered(name) ? nativeViews[name]! : View;
    return <Drawn {...props} ref={ref} />;
  });
}

export const UIManager = {
  ...WebUIManager,
  hasViewManagerConfig: isOffered,
  getViewManagerConfig: (name: string) => (isOffered(name) ? { Commands: {} } : null),
  /** The commands of a drawn view are the functions of its handle. */
  dispatchViewManagerCommand(view: any, command: string, args: unknown[] = []) {
    view?.[command]?.(...args);
  },
};

/**
 * Gives back the view itself as its handle, which lets `dispatchViewManagerCommand` call a command
 * as a method on it.
 */
export const findNodeHandle = (view: unknown) => view;
