import { useEffect, useMemo, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { NEAR_END } from './listBehaviour';

/** Milliseconds in which new rows are drawn and measured. */
const MEASURING = 100;

/**
 * The platform reports the end of a list once for each length, and not at all
 * when the first rows already fit on the screen. This looks again after new
 * rows, and when the user pulls on at the end, as after a failed page.
 * Returns what the list has to report.
 */
export function useEndInSight(rows: readonly unknown[], onEndReached: () => void) {
  const seen = useRef({ offset: 0, visible: 0, content: 0 });

  const { look, reports } = useMemo(() => {
    const look = () => {
      const { offset, visible, content } = seen.current;
      if (visible && content - visible - offset <= NEAR_END * visible) onEndReached();
    };
    const reports = {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        seen.current.visible = nativeEvent.layout.height;
      },
      onContentSizeChange: (_width: number, height: number) => {
        seen.current.content = height;
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        seen.current.offset = nativeEvent.contentOffset.y;
      },
      onScrollEndDrag: () => {
        if (seen.current.offset > 0) look();
      },
    };
    return { look, reports };
  }, [onEndReached]);

  useEffect(() => {
    if (!rows.length) return;
    const timer = setTimeout(look, MEASURING);
    return () => clearTimeout(timer);
  }, [rows, look]);

  return reports;
}
