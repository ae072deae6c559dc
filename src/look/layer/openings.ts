import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from '@react-navigation/native';
import { createContext, useContext, useLayoutEffect, useState, type ReactNode } from 'react';
import { BackHandler } from 'react-native';

/** What stands above the screens: a toast, an indicator, a question, a menu, a picker. */
export interface Overlay {
  key: number;
  node: ReactNode;
  onBack?: () => void;
  /** Key of the screen over which it was shown. It is hidden while another is in front, and ends with it. */
  page?: string;
  /** It was asked for from an open layer, and so stands above that. */
  isAboveLayers: boolean;
}

/**
 * One start of the module by its host, from the first draw to the last. An
 * Android host closes and opens it many times in one process, and may hold
 * several at once: each has its own stack, and its own of all that stands above.
 */
export interface Opening {
  container: NavigationContainerRef<ParamListBase> | null;
  /** Waits on the preload page, unseen, for its first screen. */
  isAhead: boolean;
  overlays: readonly Overlay[];
  /** What closes the open layers of its screens, lowest first. */
  layers: readonly (() => void)[];
  /** Who may take the Android back key, newest last. */
  backKeys: readonly (() => boolean)[];
}

/** Oldest first. */
let openings: readonly Opening[] = [];
const watchers = new Set<() => void>();

/** Runs `watcher` whenever an opening, its screens or what stands above them have changed. */
export function watchOpenings(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export const tellWatchers = (): void => [...watchers].forEach((watcher) => watcher());

export function changeOpening(opening: Opening, change: Partial<Opening>): void {
  Object.assign(opening, change);
  tellWatchers();
}

/** The one that the user has before him, and whose stack the services reach. */
export const frontOpening = (): Opening | undefined =>
  openings.findLast(({ isAhead }) => !isAhead) ?? openings.at(-1);

/** The one to which the host sends a page that begins a stack: what was loaded ahead has waited for it. */
export const awaitingOpening = (): Opening | undefined =>
  openings.findLast(({ isAhead }) => isAhead) ?? openings.at(-1);

export const isOpen = (opening: Opening | undefined): boolean =>
  !opening || openings.includes(opening);

/** Whatever the host lets it show from now on is before the user. */
export function bringForward(opening: Opening): void {
  openings = [...openings.filter((other) => other !== opening), opening];
  changeOpening(opening, { isAhead: false });
}

/** The screens of an opening, or nothing before they are drawn. */
export const stackOf = (opening = frontOpening()): NavigationState | undefined =>
  opening?.container?.isReady() ? opening.container.getRootState() : undefined;

/** Key of the screen that an opening shows. */
export const pageInFront = (opening = frontOpening()): string | undefined =>
  stackOf(opening)?.routes.at(-1)?.key;

/** Takes away what belonged to a screen that has gone, or that shows another record now. */
export function endPage(opening: Opening, page: string): void {
  const left = opening.overlays.filter((overlay) => overlay.page !== page);
  if (left.length < opening.overlays.length) changeOpening(opening, { overlays: left });
}

export const OpeningContext = createContext<Opening | undefined>(undefined);

/** The opening to which a component belongs; none in a module of the host's own. */
export const useOpening = (): Opening | undefined => useContext(OpeningContext);

/** What stands above the screen in front and waits for an answer, such as a question or a menu. */
export function askedInFront(opening = frontOpening()): Overlay | undefined {
  const front = pageInFront(opening);
  return opening?.overlays.findLast(({ onBack, page }) => onBack && (!page || page === front));
}

/**
 * The front opening alone answers the back key: what stands above its screens
 * first, then the screens, newest first, then its stack. The toolkit would ask
 * the stacks of all openings in turn, and the unseen ones would lose screens.
 */
function pressBack(): boolean {
  const opening = frontOpening();
  if (!opening) return false;
  const asked = askedInFront(opening);
  if (asked) asked.onBack!();
  else if ([...opening.backKeys].reverse().some((press) => press())) return true;
  else if (opening.container?.canGoBack()) opening.container.goBack();
  else BackHandler.exitApp();
  return true;
}

/** Asks `press` for the back key, which it may take, until the operation that it gives back is called. */
export function listenToBackKey(opening: Opening | undefined, press: () => boolean): () => void {
  if (!opening) {
    const listener = BackHandler.addEventListener('hardwareBackPress', press);
    return () => listener.remove();
  }
  opening.backKeys = [...opening.backKeys, press];
  return () => {
    opening.backKeys = opening.backKeys.filter((other) => other !== press);
  };
}

/** Begins an opening with its owner, and ends it with him. */
export function useNewOpening(isAhead = false): Opening {
  const [opening] = useState<Opening>(() => ({
    container: null,
    isAhead,
    overlays: [],
    layers: [],
    backKeys: [],
  }));
  useLayoutEffect(() => {
    openings = [...openings, opening];
    tellWatchers();
    return () => {
      openings = openings.filter((other) => other !== opening);
      changeOpening(opening, { overlays: [] });
    };
  }, [opening]);
  return opening;
}

/** To be called after all that the toolkit listens with: the newest listener is asked first. */
export const takeBackKey = (): (() => void) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', pressBack);
  return () => listener.remove();
};
