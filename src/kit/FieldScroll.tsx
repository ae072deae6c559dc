import { useEffect, useImperativeHandle, useRef, type ComponentRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import type { TextInputHandle } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

/** The toolkit's types forget what holds the content. */
type Scroller = ScrollView & { getInnerViewRef(): ComponentRef<typeof View> | null };

/** Kept free around a field that was scrolled into sight. */
const MARGIN = viewStyle.space.gap;

/** Milliseconds in which the page has given way to the keyboard: until then an iPhone scrolls less far. */
const SETTLED = 300;

/**
 * The scrolled part of whatever one types in. The field that has the focus stays in sight when the
 * keyboard comes: iPhones see to those of a single line only. Dragging hides the keyboard.
 */
export function FieldScroll({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const own = useRef<Scroller>(null);
  useImperativeHandle(ref, () => own.current!);
  const focused = useRef<TextInputHandle>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  /** The heights of the room and of the field, as they were last seen. */
  const seen = useRef({ room: 0, field: 0 });

  function reveal(isTyping = false) {
    const field = focused.current;
    const room = own.current?.getNativeScrollRef();
    const content = own.current?.getInnerViewRef();
    // An Android field keeps it natively, and tells no blur, when one in a window above takes it.
    if (!field?.isFocused?.() || !room || !content) return;
    room.measureInWindow((_x, top, _width, height) =>
      content.measureInWindow((_left, start) =>
        field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
          const growth = fieldHeight - seen.current.field;
          seen.current.field = fieldHeight;
          const isAbove = fieldTop < top;
          const isBelow = fieldTop + fieldHeight > top + height;
          if (isTyping) {
            // The line that is written stays where it is, wherever in the text it stands.
            if (growth > 0 && isBelow) own.current?.scrollTo({ y: top - start + growth });
            return;
          }
          // One that is higher than its room shows where it begins.
          if (isAbove === isBelow) return;
          const y = fieldTop - start;
          const isFitting = fieldHeight + MARGIN <= height;
          own.current?.scrollTo({
            y: Math.max(0, isBelow && isFitting ? y + fieldHeight + MARGIN - height : y - MARGIN),
          });
        }),
      ),
    );
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      {...props}
      ref={own}
      onFocus={(event) => {
        focused.current = event.target as unknown as TextInputHandle;
        reveal();
      }}
      onLayout={(event) => {
        const { height } = event.nativeEvent.layout;
        // An Android field keeps the focus when the keyboard goes, wherever the user has scrolled to.
        if (height !== seen.current.room) clearTimeout(settling.current);
        if (height < seen.current.room) settling.current = setTimeout(reveal, SETTLED);
        seen.current.room = height;
        props.onLayout?.(event);
      }}
      onContentSizeChange={(...size) => {
        reveal(true);
        props.onContentSizeChange?.(...size);
      }}
    />
  );
}
