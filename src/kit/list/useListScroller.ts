import { useEffect, useMemo, useRef } from 'react';
import type { FlatList } from 'react-native';

interface MissedRow {
  index: number;
  highestMeasuredFrameIndex: number;
  averageItemLength: number;
}

/** How often a row is looked for while no further rows are measured. */
const TRIES = 5;
/** Milliseconds in which the rows around a new position are drawn and measured. */
const MEASURING = 100;

/** What a list's owner can have it show. */
export interface ListScroller {
  toTop(): void;
  toIndex(index: number, animated: boolean): void;
  toEnd(): void;
}

/** Scrolls a list to rows, also to those that have not been measured yet. */
export function useListScroller<Row>(numColumns: number) {
  const view = useRef<FlatList<Row>>(null);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(retry.current), []);

  const { scroller, onScrollToIndexFailed } = useMemo(() => {
    let triesLeft = 0;
    let measured = 0;
    const toLine = (index: number, animated: boolean) => {
      const rows = view.current?.props.data?.length ?? 0;
      if (index >= 0 && index * numColumns < rows) view.current!.scrollToIndex({ index, animated });
    };
    const scroller: ListScroller = {
      toTop: () => view.current?.scrollToOffset({ offset: 0, animated: false }),
      toEnd: () => view.current?.scrollToEnd(),
      toIndex(index: number, animated: boolean) {
        clearTimeout(retry.current);
        triesLeft = TRIES;
        measured = 0;
        toLine(Math.floor(index / numColumns), animated);
      },
    };
    return {
      scroller,
      /** Goes as far as rows are measured, and on from there while more of them come. */
      onScrollToIndexFailed(missed: MissedRow) {
        triesLeft = missed.highestMeasuredFrameIndex > measured ? TRIES : triesLeft - 1;
        if (triesLeft <= 0) return;
        measured = missed.highestMeasuredFrameIndex;
        const offset = missed.averageItemLength * missed.index;
        view.current?.scrollToOffset({ offset, animated: false });
        retry.current = setTimeout(() => toLine(missed.index, false), MEASURING);
      },
    };
  }, [numColumns]);

  return { view, scroller, onScrollToIndexFailed };
}
