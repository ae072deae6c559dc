/*
 * Draws the dashed box around a sticker and, while it is edited, a handle at each corner to
 * delete, add, enlarge or shrink. The frame keeps its own scale and tells its owner about a resize
 * through optional callbacks, so content that should grow along must scale itself by the same
 * factor.
 */
import { useState, type ReactNode } from 'react';
import { LayoutAnimation, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { glyphs, type Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';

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

/** A box around a sticker, with handles while it is edited. */
export function StickerFrame(props: StickerFrameProps) {
  const { isEdit, onAdd, onDel, onEnlarge, onSmaller, children } = props;
  const [scale, setScale] = useState(1);
  const resize = (factor: number, tell?: () => void) => () => {
    // Shrinking from 100 gives 50, and at 50 the limit of 52 stops the next step. Returning before
    // `tell` keeps the content in step with the box. Enlarging has no limit.
    if (factor < 1 && scale * WIDTH <= LEAST) return;
    // Animates the next layout, so it has to come before the change of state.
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
          <Handle label="删除" place={places.delete} glyph={glyphs.closeDisc} onPress={onDel} />
          <Handle label="添加" place={places.add} glyph={glyphs.circledPlus} onPress={onAdd} />
          <Handle
            label="放大"
            place={places.enlarge}
            glyph={glyphs.fullScreen}
            onPress={resize(2, onEnlarge)}
          />
          <Handle
            label="缩小"
            place={places.shrink}
            glyph={glyphs.minus}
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
  glyph: Glyph;
  onPress: () => void;
}

const Handle = ({ label, place, glyph, onPress }: HandleProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={[styles.handle, place]}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={styles.glyph} />
  </TouchableOpacity>
);

const WIDTH = 100;
const HEIGHT = 60;
/**
 * Along a side of the smallest box two handles take 48 of the 50 points inside its border, which
 * leaves 2 between them.
 */
const HANDLE = 24;
/** The handles of a small sticker stay apart, or it could not be enlarged again. */
const LEAST = 2 * HANDLE + 4;

/** Android gives no touches to what lies outside of its parent. */
const out = (points: number) => (Platform.OS === 'ios' ? -points : 0);
/**
 * On iOS the handles stick out over the corners by about half their size; elsewhere the offset is
 * 0 and they lie inside the box.
 */
const places = {
  delete: { top: out(12), left: out(12) },
  add: { bottom: out(10), left: out(10) },
  enlarge: { top: out(10), right: out(10) },
  shrink: { bottom: out(10), right: out(10) },
};

const { font } = viewStyle;

/**
 * The border is there even when unseen, so starting to edit changes its colour and does not shift
 * the content. The minimum sizes hold where the scale goes below them: at half scale the height
 * would be 30.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: LEAST,
    minHeight: LEAST,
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
    borderRadius: HANDLE / 2,
    backgroundColor: font.color.white_0_8,
  },
  glyph: { fontSize: 18, color: font.color.c666 },
});
