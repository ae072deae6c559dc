import type { ImageLoadEventData, NativeSyntheticEvent } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** A load that reports no size counts as this one. */
const UNKNOWN = 10;

/** Size of a loaded picture: phones tell it in `source`, browsers by their own event. */
export function naturalSize({ nativeEvent }: NativeSyntheticEvent<ImageLoadEventData>): Size {
  const image = (nativeEvent as { target?: unknown }).target as
    { naturalWidth?: number; naturalHeight?: number } | undefined;
  return {
    width: nativeEvent.source?.width || image?.naturalWidth || UNKNOWN,
    height: nativeEvent.source?.height || image?.naturalHeight || UNKNOWN,
  };
}

/** The largest size of that shape that fits into the box. */
export function fitInto(box: Size, { width, height }: Size): Size {
  const scale = Math.min(box.width / width, box.height / height);
  return { width: width * scale, height: height * scale };
}
