import { AppRegistry } from 'react-native';
import '../../kit/feedback/drawForServices';
import { RootFrame } from '../RootFrame';

/**
 * Has each root of the bundle drawn in a frame, and so above it what the kit and the services
 * show: also the roots that the hosts' other modules register.
 */
export function frameEachRoot(): void {
  let isToolkits = false;
  AppRegistry.setWrapperComponentProvider(() => (isToolkits ? undefined! : RootFrame));
  // In development the toolkit keeps a root for its errors, which would be taken for the one in front.
  const showErrors = __DEV__ && AppRegistry.getRunnable?.('LogBox');
  if (!showErrors) return;
  AppRegistry.registerRunnable('LogBox', (...parameters) => {
    isToolkits = true;
    showErrors(...parameters);
    isToolkits = false;
  });
}
