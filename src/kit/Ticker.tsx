import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { useLatest } from './useLatest';
import { TouchableOpacity } from '../look/primitives';

interface TickerProps<Item> {
  items: readonly Item[];
  width: number;
  height: number;
  /** Milliseconds that an item stands. */
  pause: number;
  /** Keeps the shown item, as on a screen that is covered. */
  isHalted?: boolean;
  canSwipe?: boolean;
  /** Items come from below and can't be swiped. */
  isVertical?: boolean;
  firstPage?: number;
  /** Here the items stop turning. */
  lastPage?: number;
  renderItem: (item: Item) => ReactNode;
  onPress?: (item: Item) => void;
  /** Stands over the items, for the position of the shown one. */
  children?: (shown: number) => ReactNode;
}

const TURN = 300;
/** Part of the width that a swipe must cover to turn the page, and the speed that does too. */
const FAR = 0.3;
const FAST = 0.3;

/**
 * Items side by side, or below each other, that turn on their own. Pages are counted on without end
 * and repeat the items; only the shown one and its neighbours are drawn.
 */
export function Ticker<Item>({
  items,
  width,
  height,
  pause,
  isHalted = false,
  canSwipe = false,
  isVertical = false,
  firstPage = 0,
  lastPage = Infinity,
  renderItem,
  onPress,
  children,
}: TickerProps<Item>) {
  const count = items.length;
  const indexOf = (at: number) => ((at % count) + count) % count;
  const [page, setPage] = useState(count > 1 ? firstPage : 0);
  const [position] = useState(() => new Animated.Value(page));
  const [isHeld, setHeld] = useState(false);
  const isSwipe = useRef(false);

  const turnTo = useLatest((next: number) => {
    setPage(next);
    Animated.timing(position, { toValue: next, duration: TURN, useNativeDriver: true }).start();
  });

  useEffect(() => {
    if (count < 2 || isHalted || isHeld || page >= lastPage) return;
    const timer = setTimeout(() => turnTo(page + 1), pause);
    return () => clearTimeout(timer);
  }, [count, isHalted, isHeld, page, lastPage, pause, turnTo]);

  const grab = useLatest(() => {
    isSwipe.current = true;
    setHeld(true);
  });
  const drag = useLatest((moved: number) => position.setValue(page - moved / width));
  const release = useLatest((moved: number, speed: number) => {
    setHeld(false);
    const isTurned = Math.abs(moved) > width * FAR || Math.abs(speed) > FAST;
    turnTo(isTurned ? page - Math.sign(moved) : page);
  });
  const swipes = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
        onPanResponderGrant: grab,
        onPanResponderMove: (_, { dx }) => drag(dx),
        onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
        onPanResponderTerminate: () => release(0, 0),
      }),
    [grab, drag, release],
  );

  const place = (at: number) => (isVertical ? { top: at * height, height } : { left: at * width });
  const shown = count > 1 ? [page - 1, page, page + 1] : [page];
  return (
    <View
      style={[styles.window, { width, height }]}
      {...(canSwipe && count > 1 && swipes.panHandlers)}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            transform: isVertical
              ? [{ translateY: Animated.multiply(position, -height) }]
              : [{ translateX: Animated.multiply(position, -width) }],
          },
        ]}
      >
        {shown.map((at) => {
          const item = items[indexOf(at)]!;
          return (
            <TouchableOpacity
              key={at}
              accessibilityRole={onPress && 'button'}
              disabled={!onPress}
              activeOpacity={0.9}
              style={[styles.page, { width }, place(at)]}
              onPressIn={() => {
                isSwipe.current = false;
              }}
              // In a browser a swipe with the mouse ends as a click.
              onPress={() => !isSwipe.current && onPress?.(item)}
            >
              {renderItem(item)}
            </TouchableOpacity>
          );
        })}
      </Animated.View>
      {children?.(indexOf(page))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
