import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from '@react-navigation/native';
import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';
import { BackHandler, Keyboard, type KeyboardMetrics } from 'react-native';

/**
 * What the fields of a sheet or dialog opened with, and what they hold now. They are known by their
 * names, since they are drawn anew after another screen was in front.
 */
export type Typed = Map<string, { first: string; now: string }>;

/** What stands above the screens: a toast, an indicator, a question, a menu, a picker. */
export interface Overlay {
  key: number;
  node: ReactNode;
  onBack?: () => void;
  /** Key of the screen over which it was shown. It is hidden while another is in front, and ends with it. */
  page?: string;
  /** It was asked for from an open layer, and so stands above that. */
  isAboveLayers: boolean;
  typed: Typed;
}

/**
 * One start of a root by its host, from the first draw to the last. An
 * Android host closes and opens it many times in one process, and may hold
 * several at once: each has its own stack, and its own of all that stands above.
 */
export interface Instance {
  /** Later ones have higher numbers. */
  number: number;
  /** It shows this module. The hosts' other modules have stacks that only they know. */
  isOwn: boolean;
  container: NavigationContainerRef<ParamListBase> | null;
  /** Waits on the preload page, unseen, for its first screen. */
  isAhead: boolean;
  overlays: readonly Overlay[];
  /** What closes the open layers of its screens, lowest first. */
  layers: readonly (() => void)[];
  /** What is typed into the sheets and dialogs of its screens, with the key of each screen. */
  typed: Set<Pick<Overlay, 'typed' | 'page'>>;
  /** Who may take the Android back key, newest last. */
  backKeys: readonly (() => boolean)[];
  /** When its host was last told to close it. */
  closedAt: number;
}

/** Oldest first. */
let instances: readonly Instance[] = [];
const watchers = new Set<() => void>();

/** Runs `watcher` whenever an instance, its screens or what stands above them have changed. */
export function watchInstances(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export const tellWatchers = (): void => [...watchers].forEach((watcher) => watcher());

export function changeInstance(instance: Instance, change: Partial<Instance>): void {
  Object.assign(instance, change);
  tellWatchers();
}

const frontOf = (some: readonly Instance[]): Instance | undefined =>
  some.findLast(({ isAhead }) => !isAhead) ?? some.at(-1);

const ownInstances = () => instances.filter(({ isOwn }) => isOwn);

/** The one that the user has before him. It may be another module's. */
export const frontInstance = (): Instance | undefined => frontOf(instances);

/** The one that was in front when the keyboard came. */
let typedInto: Instance | undefined;
Keyboard.addListener('keyboardDidShow', () => {
  typedInto = frontInstance();
});

/**
 * Where the keyboard stands that an instance has open. An Android phone may take it away without a
 * word, with the window of one that closes or is covered, and the toolkit goes on counting it as open.
 */
export const keyboardOf = (instance = frontInstance()): KeyboardMetrics | undefined =>
  typedInto === instance ? Keyboard.metrics() : undefined;

/** The uppermost of this module, whose stack the services reach. */
export const frontOwn = (): Instance | undefined => frontOf(ownInstances());

/** The one to which the host sends a page that begins a stack: what was loaded ahead has waited for it. */
export const awaitingInstance = (): Instance | undefined =>
  ownInstances().findLast(({ isAhead }) => isAhead) ?? frontOwn();

export const isOpen = (instance: Instance | undefined): boolean =>
  !instance || instances.includes(instance);

/** Whatever the host lets it show from now on is before the user. */
export function bringForward(instance: Instance): void {
  instances = [...instances.filter((other) => other !== instance), instance];
  changeInstance(instance, { isAhead: false });
}

/** The screens of an instance, or nothing before they are drawn. */
export const stackOf = (instance = frontOwn()): NavigationState | undefined =>
  instance?.container?.isReady() ? instance.container.getRootState() : undefined;

/** Key of the screen that an instance shows. */
export const pageInFront = (instance = frontInstance()): string | undefined =>
  stackOf(instance)?.routes.at(-1)?.key;

/** Takes away what belonged to a screen that has gone, or that shows another record now. */
export function endPage(instance: Instance, page: string): void {
  const left = instance.overlays.filter((overlay) => overlay.page !== page);
  if (left.length < instance.overlays.length) changeInstance(instance, { overlays: left });
}

export const InstanceContext = createContext<Instance | undefined>(undefined);

/** The instance to which a component belongs; none in a module of the host's own. */
export const useInstance = (): Instance | undefined => useContext(InstanceContext);

/** What stands above the screen in front and waits for an answer, such as a question or a menu. */
export function askedInFront(instance = frontInstance()): Overlay | undefined {
  const front = pageInFront(instance);
  return instance?.overlays.findLast(({ onBack, page }) => onBack && (!page || page === front));
}

/** Milliseconds that a host may need to close an instance, with the one below already before the user. */
const CLOSING = 1000;

/** Closes the instance in front. A second press out of habit would close the one below, with what is typed there. */
export function closeOnce(close: () => void): void {
  const instance = frontInstance();
  const now = Date.now();
  if (instance && Math.abs(now - instance.closedAt) < CLOSING) return;
  if (instance) instance.closedAt = now;
  close();
}

/**
 * The front instance alone answers the back key: what stands above its screens
 * first, then the screens, newest first, then its stack. The toolkit would ask
 * the stacks of all instances in turn, and the unseen ones would lose screens.
 */
function pressBack(heardBy: Instance): boolean {
  const instance = frontInstance();
  if (!instance) return false;
  const asked = askedInFront(instance);
  if (asked) asked.onBack!();
  else if ([...instance.backKeys].reverse().some((press) => press())) return true;
  // Another module's stack listens for itself, before whatever was there when it came.
  else if (!instance.isOwn && heardBy.number >= instance.number) return false;
  else if (instance.container?.canGoBack()) instance.container.goBack();
  else closeOnce(BackHandler.exitApp);
  return true;
}

/** Asks `press` for the back key, which it may take, until the operation that it gives back is called. */
export function listenToBackKey(instance: Instance | undefined, press: () => boolean): () => void {
  if (!instance?.isOwn) {
    // As the stack there does, which may have come since its frame.
    const listener = BackHandler.addEventListener(
      'hardwareBackPress',
      () => (!instance || frontInstance() === instance) && press(),
    );
    return () => listener.remove();
  }
  instance.backKeys = [...instance.backKeys, press];
  return () => {
    instance.backKeys = instance.backKeys.filter((other) => other !== press);
  };
}

/** The toolkit offers the back key to each stack in turn, also to one that another module covers. */
export function leaveBackKeyToFront(instance: Instance): void {
  const container = instance.container!;
  const { canGoBack } = container;
  container.canGoBack = () => frontInstance() === instance && canGoBack();
}

let lastNumber = 0;

export const newInstance = (): Instance => ({
  number: ++lastNumber,
  isOwn: false,
  container: null,
  isAhead: false,
  overlays: [],
  layers: [],
  typed: new Set(),
  backKeys: [],
  closedAt: 0,
});

/** Opens an instance, and closes it. It stands before the root, which may ask something while it is mounted. */
export function InstanceLife({ instance }: { instance: Instance }) {
  useLayoutEffect(() => {
    instances = [...instances, instance];
    tellWatchers();
    return () => {
      instances = instances.filter((other) => other !== instance);
      changeInstance(instance, { overlays: [] });
    };
  }, [instance]);
  return null;
}

/** The instance around this module's root, which tells so before it opens: what is loaded ahead never comes in front. */
export function useOwnInstance(isAhead: boolean): void {
  const instance = useInstance()!;
  // It is ahead only until it is brought forward.
  useState(() => Object.assign(instance, { isOwn: true, isAhead }));
}

/** To be called after all that the toolkit listens with: the newest listener is asked first. */
export const takeBackKey = (instance: Instance): (() => void) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => pressBack(instance));
  return () => listener.remove();
};
