import {
  Image as NativeImage,
  Platform,
  Pressable as NativePressable,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  TouchableOpacity as NativeTouchableOpacity,
  type GestureResponderEvent,
  type ImageProps,
  type ImageURISource,
  type NativeSyntheticEvent,
  type PressableProps,
  type TextInputProps,
  type TextProps,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import {
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
  type Ref,
} from 'react';
import { useTellTyped } from './layer/typed';
import { PicturesWithinContext, type PicturesWithin, type PictureWithin } from './picturesWithin';
import { useIsMeant } from './secondTap';
import { viewStyle } from './viewStyle';

/*
 * The toolkit's texts, touchable items and pictures with the module's display
 * defaults. Every file takes them from here.
 */

/** A press hands nothing on, so that whatever can be called without arguments may be pressed. */
interface Pressed {
  onPress?: () => void;
  onLongPress?: () => void;
  /**
   * Names what a user takes for one thing although its parts take each other's place, as the
   * rows of a wheel or the way back from each screen: there he may tap as quickly as he likes.
   */
  partOf?: string;
  /** Sends, pays, deletes or leaves, which the next tap could not undo. */
  isFinal?: boolean;
}

/** A letter has come that is not drawn yet. */
let isLetterAwaited = false;

/**
 * A busy phone hands over the last letter and the tap on the button in one go. What the button
 * does, it then does as of the drawing with that letter.
 */
function useAfterLetter<Events extends NativeSyntheticEvent<unknown>[]>(
  run: ((...events: Events) => void) | undefined,
) {
  const newest = useRef(run);
  useLayoutEffect(() => {
    newest.current = run;
  });
  return (
    run &&
    ((...events: Events) => {
      if (!isLetterAwaited) return run(...events);
      // The toolkit empties an event as soon as it has been told.
      events.forEach((event) => event.persist());
      queueMicrotask(() => newest.current?.(...events));
    })
  );
}

/** The press of a finger that means what it meets. */
function usePressed({ onPress, onLongPress, partOf, isFinal }: Pressed) {
  const id = useId();
  const isMeant = useIsMeant();
  const press = useAfterLetter(onPress);
  return {
    onPress:
      press &&
      ((event: GestureResponderEvent) => {
        if (isMeant(event?.nativeEvent, partOf ?? id, isFinal)) press();
      }),
    onLongPress: onLongPress && (() => onLongPress()),
  };
}

type OwnTextProps = Omit<TextProps, keyof Pressed> & Pressed & { ref?: Ref<NativeText> };

/** Never scales with the phone's font size: the layouts are drawn to the point. */
export const Text = (props: OwnTextProps) =>
  props.onPress || props.onLongPress ? (
    <PressedText {...props} />
  ) : (
    <NativeText allowFontScaling={false} {...props} />
  );

const PressedText = (props: OwnTextProps) => (
  <NativeText allowFontScaling={false} {...props} {...usePressed(props)} />
);

/** Milliseconds in which the window of a layer has come, and takes the focus. */
const WINDOW_COMES = 300;

export function TextInput({
  style,
  autoFocus,
  onChangeText,
  onSubmitEditing,
  onBlur,
  ref,
  ...props
}: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  const { accessibilityLabel, placeholder = '', value = '' } = props;
  useTellTyped(accessibilityLabel || placeholder, value);
  const submit = useAfterLetter(onSubmitEditing);
  const leave = useAfterLetter(onBlur);
  const own = useRef<NativeTextInput>(null);
  useImperativeHandle(ref, () => own.current!);
  // An Android phone opens no keyboard for a field whose window is still on its way.
  const isLate = !!autoFocus && Platform.OS === 'android';
  useEffect(() => {
    if (!isLate) return;
    const timer = setTimeout(() => own.current?.focus(), WINDOW_COMES);
    return () => clearTimeout(timer);
  }, [isLate]);
  return (
    <NativeTextInput
      ref={own}
      autoFocus={autoFocus && !isLate}
      allowFontScaling={false}
      placeholderTextColor={viewStyle.font.color.cccc}
      {...props}
      onChangeText={(text) => {
        isLetterAwaited = true;
        queueMicrotask(() => (isLetterAwaited = false));
        onChangeText?.(text);
      }}
      onSubmitEditing={submit}
      onBlur={leave}
      style={[styles.input, style]}
    />
  );
}
export type TextInputHandle = NativeTextInput;

/** A pressed item always shows it, but never fades below 0.6. */
export function TouchableOpacity({
  activeOpacity,
  ...props
}: Omit<TouchableOpacityProps, keyof Pressed> &
  Pressed & { ref?: Ref<React.ComponentRef<typeof NativeTouchableOpacity>> }) {
  const opacity = activeOpacity === undefined || activeOpacity < 0.6 ? 0.8 : activeOpacity;
  return <NativeTouchableOpacity activeOpacity={opacity} {...props} {...usePressed(props)} />;
}

export const Pressable = (
  props: Omit<PressableProps, keyof Pressed> & Pressed & { ref?: Ref<View> },
) => <NativePressable {...props} {...usePressed(props)} />;

/** Without a scheme an Android phone would look for a picture of the app's own. */
const addressOf = (uri: string) =>
  Platform.OS === 'android' && uri.startsWith('/') ? `file://${uri}` : uri;

/** A picture from the web, taken from the phone's cache when it has it. An empty address draws nothing. */
export function Image({ source, ...props }: ImageProps) {
  const within = useContext(PicturesWithinContext);
  const isNetwork =
    !!source && typeof source === 'object' && !Array.isArray(source) && 'uri' in source;
  const shown =
    isNetwork && !Array.isArray(source)
      ? source.uri
        ? { cache: 'force-cache' as const, ...source, uri: addressOf(source.uri) }
        : undefined
      : source;
  if (within && isNetwork && shown) {
    return <ImageWithin within={within} source={shown as ImageURISource} {...props} />;
  }
  return <NativeImage source={shown as ImageProps['source']} {...props} />;
}

interface ImageWithinProps extends Omit<ImageProps, 'source'> {
  within: PicturesWithin;
  source: ImageURISource;
}

/** Tells the view that it stands in whether it is there. */
function ImageWithin({ within, source, onLoadEnd, onError, ...props }: ImageWithinProps) {
  const { uri = '' } = source;
  const [attempt, reload] = useReducer((count: number) => count + 1, 0);
  const picture = useRef<PictureWithin>(undefined);
  useLayoutEffect(() => {
    const own: PictureWithin = { uri, state: 'loading', reload };
    picture.current = own;
    within.all.add(own);
    within.onChange();
    return () => {
      within.all.delete(own);
      within.onChange();
    };
  }, [within, uri, attempt]);
  const tell = (state: PictureWithin['state']) => {
    picture.current!.state = state;
    within.onChange();
  };
  return (
    <NativeImage
      key={attempt}
      // Android tells that a picture is there when it only begins to fade in.
      fadeDuration={0}
      source={source}
      onError={(event) => {
        tell('missing');
        onError?.(event);
      }}
      onLoadEnd={() => {
        if (picture.current!.state === 'loading') tell('there');
        onLoadEnd?.();
      }}
      {...props}
    />
  );
}

/** How high a picture from the web is for each point of its width; nothing when it cannot be read. */
export const shapeOf = (uri: string) =>
  new Promise<number | undefined>((resolve) => {
    NativeImage.getSize(
      uri,
      (width, height) => resolve(width ? height / width : undefined),
      () => resolve(undefined),
    );
  });

const styles = StyleSheet.create({
  // Android pads every field, which moves single lines off their centre.
  input: { padding: 0 },
});
