import { createContext, useContext, useEffect, useRef, useState } from 'react';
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

const CoveredContext = createContext(false);

/** What the foot of a page keeps free for an iPhone's home bar, which the keyboard covers as well. */
export const useFootRoom = (): number => (useContext(CoveredContext) ? 0 : bottomSafeHeight);

/** The same as the last line of a panel. */
export const FootRoom = () => <View style={{ height: useFootRoom() }} />;

/**
 * A page, sheet or dialog that ends above the keyboard, wherever it stands in the window. Android
 * 15 and later shrink no window for it; where an older one does, nothing is covered.
 */
export function KeyboardRoom({ style, onLayout, ...view }: ViewProps) {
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

  return (
    <CoveredContext value={covered > 0}>
      <View
        ref={own}
        {...view}
        style={[style, covered > 0 && { paddingBottom: covered }]}
        // What is typed in a sheet is no field of the page that has opened it.
        onFocus={(event) => event.stopPropagation()}
        onLayout={(event) => {
          // A window that shrinks does so after the keyboard has told.
          if (keyboardTop.current !== undefined) measure();
          onLayout?.(event);
        }}
      />
    </CoveredContext>
  );
}
