import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useLatest } from '../../kit/useLatest';

/** The line of the cursor, and what is kept free below it. */
const LINE = 50;
const BELOW = 20;

/** Scrolls a form to the cursor of its text, as phones do for their own fields only. */
export function useCursorInSight() {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  return {
    form: {
      scroller,
      scrollsChildToFocus: false,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = nativeEvent.contentOffset.y;
      },
    },
    /** Takes the end of its line in the window. */
    onCursor: useLatest((y: number) =>
      scroller.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
        const above = Math.min(0, y - LINE - top);
        const below = Math.max(0, y + BELOW - top - height);
        const by = above || below;
        if (by) scroller.current?.scrollTo({ y: offset.current + by, animated: true });
      }),
    ),
  };
}
