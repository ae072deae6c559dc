import { useElapsed } from '../time/useElapsed';

/** What a tab view hands to the bar that a screen draws for it. */
export interface TabViewBarProps {
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
}

/** A bar starts empty: its tabs come a moment after it, once the pages stand. */
export const useTabsShown = (): boolean => useElapsed(200);
