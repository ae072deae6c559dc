/*
 * Starts a registered root in a test, where no native side draws it. The toolkit's
 * `renderApplication` is mocked, so `AppRegistry.runApplication` only leaves its arguments there,
 * and `startRoot` renders the component from them, inside its wrapper if there is one.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { AppRegistry } from 'react-native';
import { after } from '../phone/openScreen';
import './index';

interface Application {
  RootComponent: ComponentType;
  WrapperComponent?: ComponentType<{ initialProps: object; children: ReactNode }>;
  initialProps: object;
}

jest.mock('react-native/Libraries/ReactNative/renderApplication', () => ({
  __esModule: true,
  default: jest.fn(),
}));

const { default: draw } = jest.requireMock<{ default: jest.Mock<void, [Application]> }>(
  'react-native/Libraries/ReactNative/renderApplication',
);

/** Starts a root as a host does, with what the bundle lays around each. */
export async function startRoot(name: string, initialProps: object = {}) {
  AppRegistry.runApplication(name, { initialProps, rootTag: 1 });
  // Read right after the run, since `lastCall` belongs to whichever root was started last.
  const { RootComponent, WrapperComponent } = draw.mock.lastCall![0];
  const root = <RootComponent {...initialProps} />;
  const instance = render(
    WrapperComponent ? (
      <WrapperComponent initialProps={initialProps}>{root}</WrapperComponent>
    ) : (
      root
    ),
  );
  await after(1000);
  return instance;
}
