import { useState, type ReactNode } from 'react';
import { LayoutAnimation, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../kit/Icon';
import { Image, TouchableOpacity } from '../../../kit/primitives';
import { glyphs } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { settings } from '../../../services/config/settings';

/** What a sticker tells about itself. */
export interface StickerActions {
  onAdd: () => void;
  onDel: () => void;
}

interface StickerFrameProps extends StickerActions {
  isEdit: boolean;
  onEnlarge?: () => void;
  onSmaller?: () => void;
  children: ReactNode;
}

const pictures = `${settings.hosts.objectStore}/velto/veltoprod/poster`;

/** A box around a sticker, with handles while it is edited. */
export function StickerFrame(props: StickerFrameProps) {
  const { isEdit, onAdd, onDel, onEnlarge, onSmaller, children } = props;
  const [scale, setScale] = useState(1);
  const resize = (factor: number, tell?: () => void) => () => {
    LayoutAnimation.easeInEaseOut();
    setScale(scale * factor);
    tell?.();
  };
  return (
    <View
      style={[
        styles.box,
        { width: WIDTH * scale, height: HEIGHT * scale },
        isEdit && styles.edited,
      ]}
    >
      {children}
      {isEdit && (
        <>
          <Handle label="删除" place={places.delete} onPress={onDel}>
            <Icon iconCode={glyphs.closeDisc} style={styles.glyph} />
          </Handle>
          <Handle label="添加" place={places.add} picture="add" onPress={onAdd} />
          <Handle
            label="放大"
            place={places.enlarge}
            picture="enlarge"
            onPress={resize(2, onEnlarge)}
          />
          <Handle
            label="缩小"
            place={places.shrink}
            picture="smaller"
            onPress={resize(0.5, onSmaller)}
          />
        </>
      )}
    </View>
  );
}

interface HandleProps {
  label: string;
  place: ViewStyle;
  /** Name of its picture, where it has no glyph. */
  picture?: string;
  onPress: () => void;
  children?: ReactNode;
}

const Handle = ({ label, place, picture, onPress, children }: HandleProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={[styles.handle, place]}
    onPress={onPress}
  >
    {children ?? <Image source={{ uri: `${pictures}/${picture}.png` }} style={styles.picture} />}
  </TouchableOpacity>
);

const WIDTH = 100;
const HEIGHT = 60;
const HANDLE = 24;

/** Android gives no touches to what lies outside of its parent. */
const out = (points: number) => (Platform.OS === 'ios' ? -points : 0);
const places = {
  delete: { top: out(12), left: out(12) },
  add: { bottom: out(10), left: out(10) },
  enlarge: { top: out(10), right: out(10) },
  shrink: { bottom: out(10), right: out(10) },
};

const { font } = viewStyle;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 5,
    borderColor: 'transparent',
  },
  edited: { borderColor: font.color.black },
  handle: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: HANDLE,
    height: HANDLE,
  },
  glyph: { fontSize: 20, color: font.color.c999 },
  picture: { width: HANDLE, height: HANDLE },
});
