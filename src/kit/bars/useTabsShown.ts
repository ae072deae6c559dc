import { useEffect, useState } from 'react';

/** What a tab view hands to the bar that a screen draws for it. */
export interface TabViewBarProps {
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
}

/** A bar starts empty: its tabs come a moment after it, once the pages stand. */
export function useTabsShown(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShown(true), 200);
    return () => clearTimeout(timer);
  }, []);
  return isShown;
}
