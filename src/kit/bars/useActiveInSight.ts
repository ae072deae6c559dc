import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useLatest } from '../useLatest';

/**
 * Scrolls a row of tabs that needs more than its width to the active one:
 * `row` are properties of the scroll view, `tab(index)` of each tab.
 */
export function useActiveInSight(active: number) {
  const ref = useRef<ScrollView>(null);
  const widths = useRef({ row: 0, tabs: 0 });
  const centres = useRef<number[]>([]);

  const show = useLatest(() => {
    const { row, tabs } = widths.current;
    const furthest = tabs - row;
    const wanted = (centres.current[active] ?? 0) - row / 2;
    if (row && furthest > 0) {
      ref.current?.scrollTo({ x: Math.min(Math.max(wanted, 0), furthest), animated: true });
    }
  });
  useEffect(() => show(), [show, active]);

  return {
    row: {
      ref,
      horizontal: true,
      // An iPhone leads back to the top only where a single view asks for that.
      scrollsToTop: false,
      showsHorizontalScrollIndicator: false,
      // A tap on a tab counts while the keyboard is open.
      keyboardShouldPersistTaps: 'handled',
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        widths.current.row = nativeEvent.layout.width;
        show();
      },
      onContentSizeChange(width: number) {
        widths.current.tabs = width;
        show();
      },
    } as const,
    tab: (index: number) => ({
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        centres.current[index] = layout.x + layout.width / 2;
        if (index === active) show();
      },
    }),
  };
}
