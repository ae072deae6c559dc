/*
 * Lets the user lay texts and pictures over a 16:9 background and returns the result to the opener
 * as the url of a captured image. The tools reach the two sticker layers through refs, and the
 * layers report back through edit. The arrows change the background alone, so stickers stay in
 * place while the user looks through picList. Finishing blurs the stickers, captures the canvas,
 * and then leaves with the callback.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { topBarHeight } from '../../look/device';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { PosterView, usePoster } from '../../kit/usePoster';
import { storeCapture } from '../../services/pictures/captureView';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { ImageStickerLayer } from './stickers/ImageStickerLayer';
import { TextStickerLayer } from './stickers/TextStickerLayer';
import type { StickerLayerHandle } from './stickers/useStickers';

/** Puts texts and pictures on a cover. */
export function EditTemplate({ navigation, route }: ScreenProps<'EditTemplate'>) {
  // The plain url is the background whenever index points at no picture of the list.
  const { url = '', showIndex, picList = [], callback } = route.params ?? {};
  // Without showIndex the index is -1, which matches no entry, so url is shown. The next arrow
  // then leads to picture 0, from where the previous arrow is off and there is no way back to url.
  const [index, setIndex] = useState(showIndex ?? -1);
  const screen = useWindowDimensions();
  // The canvas is as wide as the screen unless its height would not fit. With 180 points of height
  // left, the width is at most 180 * 16 / 9 = 320, even on a screen of 400.
  const width = Math.min(screen.width, ((screen.height - AROUND) * 16) / 9);
  const texts = useRef<StickerLayerHandle>(null);
  const pictures = useRef<StickerLayerHandle>(null);
  // With three pictures this is 2, where the next arrow goes off; with an empty list it is -1, so
  // both arrows are off from the start.
  const last = picList.length - 1;
  // Turning to another background does not count as an edit; only the sticker layers are given the
  // function that sets this.
  const [isEdited, setEdited] = useState(false);
  useAskToLeave(navigation, { isEdited });
  const edit = () => setEdited(true);

  // Serves a tap on the canvas as well as the finish button. Both layers are blurred because
  // either may hold the active sticker.
  function blur() {
    texts.current?.blur();
    pictures.current?.blur();
  }
  const cover = usePoster({
    from: [],
    code: false,
    quality: 0.9,
    loading: '',
    failed: '截取图片失败',
    store: storeCapture,
    leaves: true,
  });
  useHeaderButton(navigation, '完成', viewStyle.font.color.main, () => {
    // No frame and no handle is to be in the picture.
    blur();
    // The callback is optional, and it is handed to leaveWith instead of being called here, so
    // leaving and answering stay one step.
    void cover.send((_, url) => leaveWith(navigation, () => callback?.({ url })));
  });

  // Later children are drawn over earlier ones: the background, then texts, then pictures. The
  // arrows and tools lie outside PosterView and so stay out of the capture. The Pressable is not
  // accessible itself, since it would otherwise swallow its children for a screen reader.
  return (
    <View style={styles.page}>
      <View style={styles.middle}>
        <Pressable accessible={false} onPress={blur}>
          <PosterView of={cover} style={[styles.canvas, { width }]}>
            <Image
              accessibilityLabel="封面背景"
              source={{ uri: picList[index]?.imageUrl ?? url }}
              style={StyleSheet.absoluteFill}
            />
            <TextStickerLayer ref={texts} renderItem={edit} />
            <ImageStickerLayer ref={pictures} renderItem={edit} />
          </PosterView>
        </Pressable>
        <Arrow
          label="上一张"
          glyph={glyphs.previous}
          isOff={index <= 0}
          onPress={() => setIndex(index - 1)}
        />
        <Arrow
          label="下一张"
          glyph={glyphs.next}
          isRight
          isOff={index >= last}
          onPress={() => setIndex(index + 1)}
        />
      </View>
      <View style={styles.tools}>
        <Tool glyph={glyphs.picture} title="添加图片" onPress={() => pictures.current?.add()} />
        <Tool glyph={glyphs.write} title="添加文字" onPress={() => texts.current?.add()} />
      </View>
    </View>
  );
}

interface ArrowProps {
  label: string;
  glyph: Glyph;
  /**
   * Blocks the press, pales the glyph and tells screen readers, so the three cannot disagree.
   */
  isOff: boolean;
  isRight?: boolean;
  onPress: () => void;
}

const Arrow = ({ label, glyph, isOff, isRight, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ disabled: isOff }}
    disabled={isOff}
    hitSlop={8}
    style={[styles.arrow, isRight ? styles.right : styles.left]}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={[styles.arrowGlyph, isOff && styles.pale]} />
  </TouchableOpacity>
);

interface ToolProps {
  glyph: Glyph;
  title: string;
  onPress: () => void;
}

const Tool = ({ glyph, title, onPress }: ToolProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.tool} onPress={onPress}>
    <Icon iconCode={glyph} style={styles.toolGlyph} />
    <Text style={styles.toolText}>{title}</Text>
  </TouchableOpacity>
);

const { font, grey, colours, bottomSafeHeight } = viewStyle;
/**
 * Used for the height of a tool and for AROUND, so that the canvas makes room for a changed height
 * by itself.
 */
const TOOLS = 70;
/** The header and the tools. */
const AROUND = topBarHeight + TOOLS + bottomSafeHeight;

/**
 * The arrow's top edge sits at half the height, and the margin of -15 lifts it by half of its 30
 * point glyph to centre it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: font.color.black },
  middle: { flex: 1, justifyContent: 'center' },
  canvas: { alignSelf: 'center', aspectRatio: 16 / 9, overflow: 'hidden' },
  arrow: { position: 'absolute', top: '50%', marginTop: -15 },
  left: { left: 0 },
  right: { right: 0 },
  arrowGlyph: { fontSize: 30, color: font.color.c999 },
  pale: { color: grey.frame },
  tools: {
    flexDirection: 'row',
    paddingBottom: bottomSafeHeight,
    backgroundColor: colours.posterPage,
  },
  tool: { flex: 1, alignItems: 'center', justifyContent: 'center', height: TOOLS, rowGap: 4 },
  toolGlyph: { fontSize: 22, color: font.color.white },
  toolText: { fontSize: 12, color: font.color.white },
});
