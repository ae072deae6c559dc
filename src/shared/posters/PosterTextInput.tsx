/*
 * Edits a draft of a text and its colour, with a preview above, a row of colour dots and an input
 * field below. The draft lives in local state, so the owner learns nothing of it until the confirm
 * button hands over both values through onModify and then calls onClose. Whether the draft differs
 * from what was given goes to useAskToClose, whose leave function serves as the layer's way out.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardRoom } from '../../kit/KeyboardRoom';
import { useAskToClose } from '../../kit/leaving/useAskToClose';
import { Icon } from '../../look/Icon';
import { Layer } from '../../look/layer/Layer';
import { Image, Text, TextInput, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { palettes } from '../../look/colours';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import type { PosterText } from './PosterElement';

interface PosterTextInputProps {
  /**
   * Left out for a new text, which then starts empty.
   */
  text?: string;
  color?: string;
  /**
   * Gets the text exactly as typed, even when it is empty. The owner in usePosterLayers ignores an
   * empty one, so confirming a cleared field adds no element and leaves an existing one with its
   * old text.
   */
  onModify: (result: PosterText) => void;
  onClose: () => void;
}

/**
 * The first colour of the palette has two uses: it is the default for a new text, and it is the
 * ring colour that marks a chosen dot. When it is itself the chosen dot, the ring turns white, as
 * it could not be seen on its own colour.
 */
const [BLACK] = palettes.poster;

/** Takes a text for a poster, in one of a few colours, over the whole screen. */
export function PosterTextInput({
  text: given = '',
  color: givenColor = BLACK!,
  onModify,
  onClose,
}: PosterTextInputProps) {
  // The preview asks for a third of the window, 260 of 780, but may shrink when the keyboard
  // leaves less room.
  const { height } = useWindowDimensions();
  // The given values only seed the state: other props passed while the input is mounted do not
  // replace what has been typed.
  const [text, setText] = useState(given);
  const [color, setColor] = useState(givenColor);
  // Compared with the given values rather than tracked as touched, so typing something and taking
  // it back, or returning to the first colour, counts as unchanged.
  const { leave } = useAskToClose(onClose, text !== given || color !== givenColor);
  return (
    <Layer
      animation="slide"
      onClose={leave}
      shade={viewStyle.background.white}
      at="whole"
      ignoresTaps
    >
      <KeyboardRoom style={styles.layer}>
        <View style={styles.band}>
          <View style={[styles.preview, { height: height / 3 }]}>
            <Text style={[styles.shown, { color }]}>{text}</Text>
          </View>
          <ScrollView
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            style={styles.colors}
            contentContainerStyle={styles.dots}
          >
            {palettes.poster.map((each) => (
              <TouchableOpacity
                key={each}
                accessibilityRole="radio"
                accessibilityLabel={`颜色${each}`}
                accessibilityState={{ checked: each === color }}
                style={[styles.dot, { backgroundColor: each }]}
                onPress={() => setColor(each)}
              >
                {each === color && (
                  <View
                    style={[
                      styles.ring,
                      { backgroundColor: each === BLACK ? background.white : BLACK },
                    ]}
                  >
                    <View style={[styles.core, { backgroundColor: each }]} />
                  </View>
                )}
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
        <View style={styles.entry}>
          <TextInput
            autoFocus
            value={text}
            placeholder="输入文字"
            placeholderTextColor={viewStyle.grey.hint}
            style={styles.field}
            onChangeText={setText}
          />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="确定"
            style={styles.confirm}
            onPress={() => {
              // The result goes out before the close, while the owner still has this input
              // mounted.
              onModify({ color, text });
              onClose();
            }}
          >
            <Image
              source={{ uri: `${settings.hosts.objectStore}/velto/veltoprod/poster/ok@3x.png` }}
              style={styles.tick}
            />
          </TouchableOpacity>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={styles.close}
          onPress={onClose}
        >
          <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
        </TouchableOpacity>
      </KeyboardRoom>
    </Layer>
  );
}

const { background, font, colours, space } = viewStyle;

/**
 * The circles of a chosen dot are nested: 27 for the dot, 22 for the ring and 16 for the core.
 * That leaves a band of 3 in the contrasting colour with 2.5 of the dot's own colour around it, so
 * the three sizes and their radii must change together.
 */
const styles = StyleSheet.create({
  layer: { flex: 1 },
  band: { flexShrink: 1, backgroundColor: background.black_0_8 },
  preview: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.wide,
  },
  shown: { fontSize: 14, textAlign: 'center' },
  colors: { flexGrow: 0, flexShrink: 0, height: 40 },
  dots: { alignItems: 'center', columnGap: space.edge, paddingHorizontal: space.edge },
  dot: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 27,
    height: 27,
    borderRadius: 13.5,
  },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderRadius: 11,
  },
  core: { width: 16, height: 16, borderRadius: 8 },
  entry: { flexDirection: 'row', backgroundColor: background.white },
  field: { flex: 1, height: 50, paddingHorizontal: space.edge, fontSize: 16 },
  confirm: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    backgroundColor: colours.posterConfirm,
  },
  tick: { width: 24, height: 24 },
  close: {
    position: 'absolute',
    top: 40,
    right: 5,
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
  },
  closeGlyph: { fontSize: 22, color: font.color.white },
});
