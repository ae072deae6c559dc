/*
 * Draws a banner that slides through advertisements by itself, by swipe or both. The page number
 * is the centre of it: the timer and a finished swipe both go through turnTo, which sets the page
 * and animates the position towards it. The position is counted in pages, and the strip is shifted
 * by that many widths. A grabbed strip follows the finger and holds the timer back until release.
 * Losing the screen's focus stops the timer as well.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { Image, TouchableOpacity } from '../../kit/primitives';
import { useLatest } from '../../kit/form/useLatest';
import type { Navigation } from '../../services/navigation';
import type { AdvertisingRecord } from './records';

interface AdvertisingPagerProps {
  /**
   * Needs at least one record, as the shown page reads its advertisement straight away. A single
   * one neither turns nor takes swipes, and has no dots.
   */
  ads: AdvertisingRecord[];
  size: { width: number; height: number; borderRadius: number };
  navigation: Pick<Navigation, 'isFocused' | 'addListener'>;
  onPress: (ad: AdvertisingRecord) => void;
  dotsBottom: number;
  canSwipe?: boolean;
  /**
   * Read only when the pager mounts. It may exceed the number of advertisements, as page numbers
   * are wrapped when a picture is looked up.
   */
  firstPage?: number;
  /** Here the banner stops turning. */
  lastPage?: number;
}

/**
 * Milliseconds that a page rests before the next turn, and that the turn itself takes.
 */
const PAUSE = 3000;
const TURN = 300;
/** Part of the width that a swipe must cover to turn the page, and the speed that does too. */
const FAR = 0.3;
/**
 * In pixels per millisecond, the unit in which PanResponder gives vx.
 */
const FAST = 0.3;

function useFocused({ isFocused, addListener }: AdvertisingPagerProps['navigation']): boolean {
  // The function itself is handed over, so React calls it once for the first value; from then on
  // the listeners keep the state.
  const [focused, setFocused] = useState(isFocused);
  useEffect(() => {
    const ends = [
      addListener('focus', () => setFocused(true)),
      addListener('blur', () => setFocused(false)),
    ];
    return () => ends.forEach((end) => end());
  }, [addListener]);
  return focused;
}

/**
 * Pictures side by side that turn on their own while the screen has focus.
 * Pages are counted on without end and repeat the advertisements; only the
 * shown one and its neighbours are drawn.
 */
export function AdvertisingPager({
  ads,
  size,
  navigation,
  onPress,
  dotsBottom,
  canSwipe = false,
  firstPage = 0,
  lastPage = Infinity,
}: AdvertisingPagerProps) {
  const { width } = size;
  const count = ads.length;
  // A remainder keeps the sign of the page, so the count is added and the remainder taken again.
  // With 3 advertisements page -1 gives -1, then 2, the last one; page 4 gives 1.
  const indexOf = (at: number) => ((at % count) + count) % count;
  const [page, setPage] = useState(count > 1 ? firstPage : 0);
  // Made once by the initialiser, so redraws keep the same value and a running animation isn't
  // lost.
  const [position] = useState(() => new Animated.Value(page));
  const [isHeld, setHeld] = useState(false);
  const isSwipe = useRef(false);
  const isFocused = useFocused(navigation);

  // The page changes before the slide ends, so the dots switch at its start and the neighbours of
  // the new page are already drawn while it moves in.
  const turnTo = useLatest((next: number) => {
    setPage(next);
    Animated.timing(position, { toValue: next, duration: TURN, useNativeDriver: true }).start();
  });

  useEffect(() => {
    // A timeout for one turn, not an interval: the new page runs the effect again and starts the
    // next pause. Grabbing clears the timer, and letting go starts a full pause. The last page
    // only ends the turning by timer.
    if (count < 2 || !isFocused || isHeld || page >= lastPage) return;
    const timer = setTimeout(() => turnTo(page + 1), PAUSE);
    return () => clearTimeout(timer);
  }, [count, isFocused, isHeld, page, lastPage, turnTo]);

  const grab = useLatest(() => {
    isSwipe.current = true;
    setHeld(true);
  });
  // A finger moving left gives a negative distance and so raises the position: at page 2 and width
  // 300, -90 gives 2.3.
  const drag = useLatest((moved: number) => position.setValue(page - moved / width));
  const release = useLatest((moved: number, speed: number) => {
    setHeld(false);
    // At a width of 360 a slow swipe must pass 108 pixels, while a quick flick turns the page over
    // any distance.
    const isTurned = Math.abs(moved) > width * FAR || Math.abs(speed) > FAST;
    // The direction comes from the distance: moved left, -1 is subtracted and the next page comes.
    // A swipe that falls short slides back to its own page.
    turnTo(isTurned ? page - Math.sign(moved) : page);
  });
  const swipes = useMemo(
    () =>
      PanResponder.create({
        // Small movements stay taps on the picture, and mostly vertical ones are left to a
        // scrolling parent.
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
        onPanResponderGrant: grab,
        onPanResponderMove: (_, { dx }) => drag(dx),
        onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
        // When another responder takes the gesture over, zero distance and speed slide the strip
        // back to its page and let the timer run again.
        onPanResponderTerminate: () => release(0, 0),
      }),
    [grab, drag, release],
  );

  // With two advertisements the left and right neighbours are the same record, so the pictures are
  // keyed by page and not by id.
  const shown = count > 1 ? [page - 1, page, page + 1] : [page];
  return (
    <View style={[size, styles.window]} {...(canSwipe && count > 1 && swipes.panHandlers)}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateX: Animated.multiply(position, -width) }] },
        ]}
      >
        {shown.map((at) => {
          const ad = ads[indexOf(at)]!;
          return (
            <TouchableOpacity
              key={at}
              accessibilityRole="imagebutton"
              accessibilityLabel={ad.topic ?? undefined}
              activeOpacity={0.9}
              style={[styles.page, { left: at * width, width }]}
              onPressIn={() => {
                // The mark of a swipe outlasts its release, to stop the click that may follow, and
                // is cleared only by the next touch.
                isSwipe.current = false;
              }}
              // In a browser a swipe with the mouse ends as a click.
              onPress={() => !isSwipe.current && onPress(ad)}
            >
              <Image
                source={{ uri: ad.imageUrl }}
                style={StyleSheet.absoluteFill}
                resizeMode="cover"
              />
            </TouchableOpacity>
          );
        })}
      </Animated.View>
      {count > 1 && (
        <View pointerEvents="none" style={[styles.dots, { bottom: dotsBottom }]}>
          {ads.map(({ id }, index) => (
            <View key={id} style={[styles.dot, index !== indexOf(page) && styles.otherDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Its tint holds the place until the first picture has come.
  window: { overflow: 'hidden', backgroundColor: '#E3EBFB' },
  page: { position: 'absolute', top: 0, bottom: 0 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 2,
  },
  dot: { width: 6, height: 3, borderRadius: 1, backgroundColor: '#FFFFFF' },
  otherDot: { opacity: 0.5 },
});
