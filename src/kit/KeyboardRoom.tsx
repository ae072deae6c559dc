import { useEffect, useRef, useState } from 'react';
import {
  Dimensions,
  Keyboard,
  LayoutAnimation,
  Platform,
  View,
  type KeyboardEvent,
  type ViewProps,
} from 'react-native';
import { bottomSafeHeight } from '../look/device';
import { frontInstance, keyboardOf, useInstance } from '../look/layer/instances';
import { useLatest } from './useLatest';

/** An iPhone that fades the keyboard in tells no place. */
const topOf = ({ screenY, height }: Pick<KeyboardEvent['endCoordinates'], 'screenY' | 'height'>) =>
  screenY || Dimensions.get('window').height - height;

interface KeyboardRoomProps extends ViewProps {
  /** What stands at its foot keeps an iPhone's home bar free, which the keyboard covers as well. */
  hasFoot?: boolean;
}

/**
 * A page, sheet or dialog that ends above the keyboard, wherever it stands in the window. Android
 * 15 and later shrink no window for it; where an older one does, nothing is covered.
 */
export function KeyboardRoom({ hasFoot, style, onLayout, ...view }: KeyboardRoomProps) {
  const instance = useInstance();
  const own = useRef<View>(null);
  const keyboardTop = useRef<number>(undefined);
  const [covered, setCovered] = useState(0);

  const measure = useLatest((event?: KeyboardEvent) => {
    const follow = (height: number) => {
      if (height === covered) return;
      if (event?.duration && Platform.OS === 'ios') {
        LayoutAnimation.configureNext({
          duration: event.duration,
          update: { type: LayoutAnimation.Types.keyboard },
        });
      }
      setCovered(height);
    };
    const top = keyboardTop.current;
    if (top === undefined) follow(0);
    else {
      own.current?.measureInWindow((_x, y, _width, height) =>
        follow(Math.max(0, Math.round(y + height - top))),
      );
    }
  });
  useEffect(() => {
    const shown = keyboardOf(instance);
    if (shown) {
      keyboardTop.current = topOf(shown);
      measure();
    }
    const show = (event: KeyboardEvent) => {
      // It serves a field of one that was opened above.
      if (instance && instance !== frontInstance()) return;
      keyboardTop.current = topOf(event.endCoordinates);
      measure(event);
    };
    const hide = (event: KeyboardEvent) => {
      keyboardTop.current = undefined;
      measure(event);
    };
    // Android tells only what has happened, and so does an iPhone to a page that opens meanwhile.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', show),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [measure, instance]);

  const paddingBottom = covered - (hasFoot ? bottomSafeHeight : 0);
  return (
    <View
      ref={own}
      {...view}
      style={[style, paddingBottom > 0 && { paddingBottom }]}
      // What is typed in a sheet is no field of the page that has opened it.
      onFocus={(event) => event.stopPropagation()}
      onLayout={(event) => {
        // A window that shrinks does so after the keyboard has told.
        if (keyboardTop.current !== undefined) measure();
        onLayout?.(event);
      }}
    />
  );
}
