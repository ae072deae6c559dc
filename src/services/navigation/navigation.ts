import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';
import { Platform } from 'react-native';
import { closeOnce } from '../../look/layer/instances';
import { keepTouchesUntilTap } from '../../look/layer/keepTouches';
import { hostOperation } from '../host/hostCall';
import { getRootState } from './navigationRef';
import { otherStack } from './otherStack';
import type { ParamsArgument, ParamsOf, RouteName } from './routeGroup';

/** What the services need of a screen's navigation handle; the container's reference has it too. */
export interface Navigation {
  navigate(name: string, params?: object, options?: { pop?: boolean; merge?: boolean }): void;
  push?(name: string, params?: object): void;
  goBack(): void;
  dispatch(action: object): void;
  isFocused(): boolean;
  addListener(event: string, listener: (event: any) => void): () => void;
  setOptions(options: object): void;
}

/** What a screen is given. Its parameters are a record even when the opener gave none. */
export interface ScreenProps<N extends RouteName> {
  navigation: Navigation;
  route: { name: N; params: NonNullable<ParamsOf<N>> };
}

type StackHandle = Pick<Navigation, 'goBack'>;

const ended = new WeakSet<object>();

/**
 * Whether the screen of a handle has gone, shows another record by now, or went
 * with its instance. A late step of its own must not touch what stands there since.
 */
export const isEnded = (navigation: object): boolean => ended.has(navigation);

export const endHandle = (navigation: object, isOver = true): void =>
  void ended[isOver ? 'add' : 'delete'](navigation);

/** Ends the instance at the Android host, which alone can. */
export const closeModule = (): void => closeOnce(() => hostOperation('micro', 'close')?.());

/**
 * One step back; on Android the first screen of the stack closes the micro app
 * instead. False tells the back key that the press was not taken.
 */
export function stepBack(
  navigation: StackHandle,
  rootState: Pick<NavigationState, 'index'> | undefined,
): false | undefined {
  if (isEnded(navigation)) return undefined;
  const stack = otherStack(navigation) ?? rootState;
  if (Platform.OS !== 'android') {
    navigation.goBack();
    return undefined;
  }
  if (stack && stack.index >= 1) {
    navigation.goBack();
    return false;
  }
  closeModule();
  return undefined;
}

export const goBack = (navigation: StackHandle) => stepBack(navigation, getRootState());

/**
 * A step back that follows a toast or another wait: it happens only while its
 * screen is still the one shown.
 */
export function goBackIfShown(navigation: StackHandle & Pick<Navigation, 'isFocused'>): void {
  if (navigation.isFocused()) goBack(navigation);
}

type LeavingHandle = StackHandle & Pick<Navigation, 'isFocused' | 'addListener'>;

/**
 * Runs the step now; on a screen that something else covers, as soon as it shows
 * again. One that has gone, or shows another record, takes no further step.
 */
export function whenShown(
  navigation: Pick<Navigation, 'isFocused' | 'addListener'>,
  step: () => void,
): void {
  if (navigation.isFocused()) {
    step();
    return;
  }
  const stop = navigation.addListener('focus', () => {
    if (!navigation.isFocused()) return;
    stop();
    step();
  });
}

const leaving = new WeakSet<object>();

/** Whether a screen has done its work, and only waits for its toast to be read. */
export const isLeaving = (navigation: object): boolean => leaving.has(navigation);

/**
 * Leaves a screen once its toast has been read. One that something else covers
 * then leaves as soon as it shows again. Until then nothing opens from it, since its record
 * may be gone: a tap leaves at once.
 */
export function leaveWhenShown(
  navigation: LeavingHandle,
  delay = 1000,
  leave: () => void = () => goBack(navigation),
): void {
  leaving.add(navigation);
  const free = delay > 0 && navigation.isFocused() ? keepTouchesUntilTap(end) : undefined;
  const timer = setTimeout(end, delay);
  function end() {
    clearTimeout(timer);
    free?.();
    whenShown(navigation, leave);
  }
}

/** Ends a chooser: back to the opener, who is told what was chosen. A second tap on the way does nothing. */
export function leaveWith(
  navigation: StackHandle & Pick<Navigation, 'isFocused'>,
  tellOpener: () => void,
): void {
  if (!navigation.isFocused()) return;
  goBack(navigation);
  tellOpener();
}

/** Puts another screen in place of the one on top, so that the way back skips that one. */
export function replaceScreen<N extends RouteName>(
  navigation: Pick<Navigation, 'dispatch'>,
  routeName: N,
  ...[params]: ParamsArgument<N>
): void {
  navigation.dispatch(StackActions.replace(routeName, params));
}

/** Replaces the whole stack by one screen. */
export function navigateReset(
  navigation: Pick<Navigation, 'dispatch'>,
  routeName: string,
  params?: object,
): void {
  navigation.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name: routeName, params }] }),
    // A tab of `Home` has a navigator of its own, which must not take the reset.
    target: getRootState()?.key,
  });
}
