import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { phone } from '../../../simulator/phone/phone';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { navigationRef } from '../../services/navigationRef';
import { OverlayHost } from '../../services/overlay';
import { RouterStackScreen_SystemAccount } from './screens';

const Stack = createStackNavigator();
const Elsewhere = () => null;

/** Runs the step, then lets answers and timers of the given time come. */
export const after = (ms: number, step: () => void = () => {}) =>
  act(async () => {
    step();
    await jest.advanceTimersByTimeAsync(ms);
  });

/** Draws a group's screens in a stack of their own, with nothing behind the routes of `others`. */
export async function openStack(
  route: string,
  params?: object,
  screens = RouterStackScreen_SystemAccount,
  others = ['Home', 'Webview', 'MapSelect'],
): Promise<void> {
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName={route}>
          {screens.map(({ name, component }) => (
            <Stack.Screen key={name} name={name} component={component} initialParams={params} />
          ))}
          {others.map((name) => (
            <Stack.Screen key={name} name={name} component={Elsewhere} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </>,
  );
  await after(500);
}

/** The stack's routes, first to last. */
export const routes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

export const type = (hint: string, text: string) =>
  after(0, () => fireEvent.changeText(screen.getByPlaceholderText(hint), text));

export const tap = (text: string, ms = 500) =>
  after(ms, () => fireEvent.press(screen.getByText(text)));

/** The texts of the Android host's toasts. */
export const toasts = () =>
  phone
    .callsOf('extra.showLoading')
    .map(([options]) => options as { type: string; msg: string })
    .filter((options) => options.type === 'Toast')
    .map(({ msg }) => msg);

const size = { x: 0, y: 0, width: 360, height: 700 };

/** Tells the chips of a choice their room, which a phone measures. */
export const layOut = () =>
  after(0, () => {
    const layout = { nativeEvent: { layout: size } };
    screen.UNSAFE_getAllByType(SelectBoxFormLine).forEach((line) => {
      line.findAll(({ type, props }) => type === View && props.onLayout)[0]!.props.onLayout(layout);
    });
  });
