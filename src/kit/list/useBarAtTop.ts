import { useLayoutEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';
import { useLatest } from '../useLatest';

interface Scrolls {
  /** The types of a plain scroll view leave out what it gives. */
  getScrollResponder(): unknown;
}

/** Under another screen a browser tells of no size at all, by which the place would be lost. */
const whenShown =
  (take: (height: number) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width !== 0) take(layout.height);
  };

/**
 * For a list or page whose first part scrolls away and whose bar then stays at the top:
 * scrolls just as far as brings the bar there. `minHeight` is the content's, by
 * which also a short list can go so far.
 */
export function useBarAtTop<List extends Scrolls>() {
  const list = useRef<List>(null);
  const [headHeight, setHeadHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const offset = useRef(0);
  const scrollTo = (y: number, animated: boolean) =>
    (list.current?.getScrollResponder() as ScrollView | undefined)?.scrollTo({ y, animated });

  // The user keeps his place among the rows when what stands above them changes its height.
  const lastHeadHeight = useRef(0);
  useLayoutEffect(() => {
    const grown = headHeight - lastHeadHeight.current;
    const isBarAtTop = offset.current > 0 && offset.current >= lastHeadHeight.current;
    lastHeadHeight.current = headHeight;
    if (!isBarAtTop || !grown) return;
    offset.current += grown;
    scrollTo(offset.current, false);
  }, [headHeight]);

  return {
    list,
    minHeight: height + headHeight,
    raiseBar: useLatest(() => {
      if (offset.current < headHeight) scrollTo(headHeight, true);
    }),
    showFirstRow: useLatest(() => {
      if (offset.current <= headHeight) return;
      offset.current = headHeight;
      scrollTo(headHeight, false);
    }),
    onHeadLayout: whenShown(setHeadHeight),
    onLayout: whenShown(setHeight),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
}
