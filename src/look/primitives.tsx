import {
  Image as NativeImage,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  TouchableOpacity as NativeTouchableOpacity,
  type ImageProps,
  type TextInputProps,
  type TextProps,
  type TouchableOpacityProps,
} from 'react-native';
import type { Ref } from 'react';
import { viewStyle } from './viewStyle';

/*
 * The toolkit's texts, touchable items and pictures with the module's display
 * defaults. Every file takes them from here.
 */

/** Never scales with the phone's font size: the layouts are drawn to the point. */
export function Text(props: TextProps & { ref?: Ref<NativeText> }) {
  return <NativeText allowFontScaling={false} {...props} />;
}

export function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={viewStyle.font.color.cccc}
      {...props}
      style={[styles.input, style]}
    />
  );
}
export type TextInputHandle = NativeTextInput;

/** A pressed item always shows it, but never fades below 0.6. */
export function TouchableOpacity({
  activeOpacity,
  ...props
}: TouchableOpacityProps & { ref?: Ref<React.ComponentRef<typeof NativeTouchableOpacity>> }) {
  const opacity = activeOpacity === undefined || activeOpacity < 0.6 ? 0.8 : activeOpacity;
  return <NativeTouchableOpacity activeOpacity={opacity} {...props} />;
}

/** A picture from the web, taken from the phone's cache when it has it. An empty address draws nothing. */
export function Image({ source, ...props }: ImageProps) {
  const isNetwork = typeof source === 'object' && !Array.isArray(source) && 'uri' in source!;
  const shown =
    isNetwork && !Array.isArray(source)
      ? source.uri
        ? { cache: 'force-cache' as const, ...source }
        : undefined
      : source;
  return <NativeImage source={shown as ImageProps['source']} {...props} />;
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
