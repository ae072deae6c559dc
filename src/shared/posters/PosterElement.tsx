/*
 * Lets one picture or text be dragged, scaled and turned over a poster by touch. A grant records
 * the fingers and the time, each move turns the difference from the previous fingers into a new
 * placement, and the end fits the element to the poster. The placement lives in state here, while
 * the parent only hears page coordinates through the callbacks.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { afterStep, onPoster, START, type Size, type Touch } from './placement';

export interface PosterText {
  text: string;
  color: string;
}

export interface PosterElementProps {
  type?: 'img' | 'text';
  imageUri?: string;
  textInfo?: PosterText;
  /** Its place among the elements of its kind. */
  index: number;
  /** Once it is laid out. */
  posterSize?: Size;
  onMoveBegin?: (x: number, y: number, type: 'img' | 'text', index: number) => void;
  onMoveHappen?: (x: number, y: number) => void;
  onMoveEnd?: (x: number, y: number, type: 'img' | 'text', index: number) => void;
  /** A touch that was short. */
  onPress?: (element: PosterElementProps) => void;
}

const LONGEST_TAP = 200;

/**
 * Copies just the fields that a step compares, and gives an empty list when the event carries no
 * touches.
 */
const touchesOf = ({ nativeEvent }: GestureResponderEvent): Touch[] =>
  (nativeEvent.touches ?? []).map(({ identifier, pageX, pageY }) => ({ identifier, pageX, pageY }));

/**
 * Answering yes in the capture phase as well takes the touch before a child can, and refusing
 * termination keeps a parent such as a scroller from taking over a drag.
 */
const always = () => true;
const never = () => false;

/** A picture or a text laid over a poster. A finger moves it, two fingers scale and turn it. */
export function PosterElement(props: PosterElementProps) {
  const { type = 'text', imageUri, textInfo, index, posterSize } = props;
  const [placement, setPlacement] = useState(START);
  const [isActive, setActive] = useState(false);
  // Refs, because the next event must see these values at once and changing them needs no render.
  const touches = useRef<Touch[]>([]);
  const begun = useRef(0);
  const size = useRef<Size>(undefined);

  // Shared by release and termination, so the frame goes and onMoveEnd is told even when the
  // system takes the touch away. The fit is skipped until both sizes are known.
  const end = ({ nativeEvent }: GestureResponderEvent) => {
    setActive(false);
    const own = size.current;
    if (own && posterSize) setPlacement((held) => onPoster(held, own, posterSize));
    props.onMoveEnd?.(nativeEvent.pageX, nativeEvent.pageY, type, index);
  };
  // The shifts stand before scale and rotation in the transform list, so they stay in unscaled,
  // unturned units.
  const { top, left, scale, rotation } = placement;
  return (
    <View
      accessibilityLabel={type === 'img' ? '海报图片' : '海报文字'}
      style={[
        styles.element,
        isActive && styles.active,
        // Not by its layout: near the poster's edge a text would break into more lines.
        {
          transform: [
            { translateX: left },
            { translateY: top },
            { scale },
            { rotate: `${rotation}deg` },
          ],
        },
      ]}
      onLayout={({ nativeEvent }) => (size.current = nativeEvent.layout)}
      onStartShouldSetResponder={always}
      onStartShouldSetResponderCapture={always}
      onMoveShouldSetResponder={always}
      onMoveShouldSetResponderCapture={always}
      onResponderTerminationRequest={never}
      onResponderGrant={(event) => {
        touches.current = touchesOf(event);
        begun.current = Date.now();
        setActive(true);
        props.onMoveBegin?.(event.nativeEvent.pageX, event.nativeEvent.pageY, type, index);
        return true;
      }}
      onResponderMove={(event) => {
        // The old fingers must be read before they are overwritten; otherwise every step would
        // compare a touch with itself and nothing would move.
        const before = touches.current;
        const now = touchesOf(event);
        touches.current = now;
        setPlacement((held) => afterStep(held, before, now));
        const [finger] = now;
        // Reported only for a single finger that was already down in the last step, so two-finger
        // scaling isn't taken for a drag.
        if (
          now.length === 1 &&
          before.some(({ identifier }) => identifier === finger!.identifier)
        ) {
          props.onMoveHappen?.(finger!.pageX, finger!.pageY);
        }
      }}
      onResponderRelease={(event) => {
        end(event);
        // Runs after end, so a tap reports onMoveEnd first and onPress second. A touch of 199 ms
        // counts, one of 200 doesn't, however far it moved.
        if (Date.now() - begun.current < LONGEST_TAP) props.onPress?.(props);
      }}
      onResponderTerminate={end}
    >
      {type === 'img' ? (
        <Image source={{ uri: imageUri ?? '' }} resizeMode="contain" style={styles.picture} />
      ) : (
        <Text style={[styles.text, { color: textInfo?.color }]}>{textInfo?.text}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  element: {
    position: 'absolute',
    top: 0,
    left: 0,
    // From where it starts, a long text ends within the poster.
    maxWidth: '85%',
    borderWidth: 1,
    borderColor: 'transparent',
    // A mouse that selects its text would end the touch.
    userSelect: 'none',
  },
  active: { borderColor: viewStyle.font.color.main },
  picture: { width: 150, height: 150 },
  text: { padding: 10, fontSize: 22 },
});
