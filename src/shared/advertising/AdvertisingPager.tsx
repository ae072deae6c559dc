/*
 * Turns the pictures of a banner through a `Ticker`, with a row of dots above them when there are
 * several. The screen's focus and blur events set a flag that halts the ticker while another
 * screen is in front. Props this component does not name, the tap handler among them, go straight
 * on to the ticker.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../look/primitives';
import { Ticker } from '../../kit/Ticker';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import type { AdvertisingRecord } from './api';

interface AdvertisingPagerProps {
  ads: AdvertisingRecord[];
  size: { width: number; height: number; borderRadius: number };
  navigation: Pick<Navigation, 'isFocused' | 'addListener'>;
  /**
   * Not picked out by the component: it reaches the ticker with the rest of the turning props.
   */
  onPress: (ad: AdvertisingRecord) => void;
  dotsBottom: number;
  canSwipe?: boolean;
  /**
   * Counted from 0, so 1 begins with the second picture.
   */
  firstPage?: number;
  /** Here the banner stops turning. */
  lastPage?: number;
}

/**
 * Follows the focus of the screen. `isFocused` is handed over as the initialiser, so React calls
 * it once, at the first render; later changes come from the events alone.
 */
function useFocused({ isFocused, addListener }: AdvertisingPagerProps['navigation']): boolean {
  const [focused, setFocused] = useState(isFocused);
  useEffect(() => {
    const ends = [
      addListener('focus', () => setFocused(true)),
      addListener('blur', () => setFocused(false)),
    ];
    // Both subscriptions end on unmount, or before new ones begin when `addListener` changes;
    // otherwise old listeners would go on setting state.
    return () => ends.forEach((end) => end());
  }, [addListener]);
  return focused;
}

/** Pictures that turn on their own while the screen has focus. */
export function AdvertisingPager({
  ads,
  size: { borderRadius, ...size },
  navigation,
  dotsBottom,
  ...turning
}: AdvertisingPagerProps) {
  // A turn of focus renders the pager again, which is how `isHalted` reaches the ticker.
  const isFocused = useFocused(navigation);
  return (
    <View style={[styles.window, { borderRadius }]}>
      <Ticker
        {...turning}
        {...size}
        items={ads}
        pause={3000}
        isHalted={!isFocused}
        renderItem={({ topic, imageUrl }) => (
          <Image
            source={{ uri: imageUrl ?? undefined }}
            accessibilityLabel={topic ?? undefined}
            style={StyleSheet.absoluteFill}
            resizeMode="cover"
          />
        )}
      >
        {(shown) =>
          ads.length > 1 && (
            <View pointerEvents="none" style={[styles.dots, { bottom: dotsBottom }]}>
              {ads.map(({ id }, index) => (
                <View key={id} style={[styles.dot, index !== shown && styles.otherDot]} />
              ))}
            </View>
          )
        }
      </Ticker>
    </View>
  );
}

const styles = StyleSheet.create({
  // Its tint holds the place until the first picture has come.
  window: { overflow: 'hidden', backgroundColor: viewStyle.background.mainThemeColor10 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 2,
  },
  dot: { width: 6, height: 3, borderRadius: 1, backgroundColor: viewStyle.background.white },
  otherDot: { opacity: 0.5 },
});
