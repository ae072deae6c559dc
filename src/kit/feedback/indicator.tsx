import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { FadeIn } from '../../look/layer/FadeIn';
import { singleSlot } from '../../look/layer/overlaySlot';
import { clearMiddle } from './toast';

const SHOWN_KINDS = ['loading', 'success', 'info'];

interface IndicatorOptions {
  /** Address of the folder that holds the pictures of the three kinds. */
  pictures: string;
  /** Milliseconds after which an indicator without a time-out goes by itself; without it, it stays. */
  longest?: number;
}

/** A loading indicator drawn by the module itself: one at a time, and the screen below rests. */
export function createIndicator({ pictures, longest }: IndicatorOptions) {
  const slot = singleSlot();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function hidenHUDLoading() {
    clearTimeout(timer);
    slot.hide();
  }

  function show(layer: ReactNode, timeOut?: number, staysInFront = false) {
    hidenHUDLoading();
    slot.show(layer, undefined, { staysInFront });
    const ends = timeOut || longest;
    if (ends) timer = setTimeout(hidenHUDLoading, ends);
  }

  function showHUDLoading(kind: string, text?: string, timeOut?: number) {
    clearMiddle();
    const picture = SHOWN_KINDS.includes(kind) ? `${pictures}/${kind}.png` : undefined;
    const isLoading = kind === 'loading';
    // What tells of a success is read over the next screen as well.
    show(<IndicatorCard picture={picture} turning={isLoading} text={text} />, timeOut, !isLoading);
  }

  return {
    showHUDLoading,
    hidenHUDLoading,
    coverScreen: (timeOut?: number) => show(<View testID="cover" style={styles.cover} />, timeOut),
  };
}

interface CardProps {
  picture?: string;
  turning: boolean;
  text?: string;
}

function IndicatorCard({ picture, turning, text }: CardProps) {
  return (
    <FadeIn style={styles.layer}>
      <View style={styles.card} accessibilityRole="progressbar">
        {picture && (turning ? <Spinner picture={picture} /> : <Picture uri={picture} />)}
        {!!text && (
          <Text style={[styles.text, !!picture && styles.belowPicture]} numberOfLines={1}>
            {text}
          </Text>
        )}
      </View>
    </FadeIn>
  );
}

interface PictureProps {
  uri: string;
  tintColor?: string;
  onLoad?: () => void;
}

const Picture = ({ uri, ...props }: PictureProps) => (
  <Image source={{ uri }} style={styles.picture} {...props} />
);

function Spinner({ picture }: { picture: string }) {
  const [turn] = useState(() => new Animated.Value(0));
  // The picture may be as slow as what is awaited.
  const [isThere, setThere] = useState(false);
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Picture uri={picture} tintColor={viewStyle.grey.page} onLoad={() => setThere(true)} />
      </Animated.View>
      {!isThere && (
        <ActivityIndicator
          size="large"
          color={viewStyle.grey.page}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1 },
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.black_0_1,
  },
  card: {
    width: 128,
    alignItems: 'center',
    paddingVertical: 24,
    paddingHorizontal: 12,
    borderRadius: viewStyle.radius.card,
    backgroundColor: viewStyle.colours.notice,
  },
  picture: { width: 40, height: 40 },
  text: { fontSize: 14, lineHeight: 20, color: viewStyle.font.color.white },
  belowPicture: { marginTop: 12 },
});
