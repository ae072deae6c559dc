import { useRef, useState } from 'react';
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
  const scrollToBar = (animated: boolean) =>
    (list.current?.getScrollResponder() as ScrollView | undefined)?.scrollTo({
      y: headHeight,
      animated,
    });

  return {
    list,
    minHeight: height + headHeight,
    raiseBar: useLatest(() => {
      if (offset.current < headHeight) scrollToBar(true);
    }),
    showFirstRow: useLatest(() => {
      if (offset.current > headHeight) scrollToBar(false);
    }),
    onHeadLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeadHeight(nativeEvent.layout.height),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
}
