import { useState } from 'react';
import { StyleSheet, type ImageProps, type ImageStyle, type StyleProp } from 'react-native';
import { Image } from '../../look/primitives';
import { naturalSize, type Size } from './naturalSize';

export interface AutoSizeImageProps extends Omit<ImageProps, 'style'> {
  style: StyleProp<ImageStyle>;
  initialWidth?: number;
  initialHeight?: number;
}

const whole = (given: unknown, initial: number) =>
  Math.trunc(typeof given === 'number' ? given : initial);

/** The held width decides, then the held height, then the picture itself. */
function sizeOf(held: Size, natural: Size): Size {
  if (held.width) {
    return { width: held.width, height: (held.width * natural.height) / natural.width };
  }
  return held.height
    ? { width: (held.height * natural.width) / natural.height, height: held.height }
    : natural;
}

/** A picture that takes the shape of the loaded image. */
export function AutoSizeImage({
  style,
  initialWidth = 100,
  initialHeight = 100,
  onLoad,
  ...props
}: AutoSizeImageProps) {
  const [natural, setNatural] = useState<Size>();
  const given = StyleSheet.flatten(style) ?? {};
  const held = {
    width: whole(given.width, initialWidth),
    height: whole(given.height, initialHeight),
  };
  return (
    <Image
      {...props}
      style={[natural ? sizeOf(held, natural) : held, style]}
      onLoad={(event) => {
        setNatural(naturalSize(event));
        onLoad?.(event);
      }}
    />
  );
}
