/*
 * Fills the strip below a poster with tools, and swaps them for the delete zone while an element
 * is being touched. Everything it shows comes from the object that usePosterLayers returns, which
 * also supplies the actions for adding a picture or a text. It keeps no state, so the foot
 * switches look as their owner's isOn says.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { DeleteZone } from './DeleteZone';
import { FOOT, type usePosterLayers } from './usePosterLayers';

interface Switch {
  isOn: boolean;
  onPress: () => void;
}

interface PosterToolbarProps {
  /**
   * Must come from the same hook call that draws the layers on the poster, or touches there would
   * not bring up the zone here.
   */
  elements: ReturnType<typeof usePosterLayers>;
  /** Switches for the foot of a poster that has one. */
  foot?: { code: Switch & { title: string }; contact: Switch };
}

/** Below a poster: what can be laid over it, or where it is deleted. */
export const PosterToolbar = ({ elements, foot }: PosterToolbarProps) =>
  elements.isTouched ? (
    <DeleteZone isOver={elements.isOverZone} />
  ) : (
    <View style={styles.tools}>
      {foot && (
        <>
          <Tool glyph={glyphs.qrCode} {...foot.code} />
          <Tool glyph={glyphs.contact} title="姓名/电话" {...foot.contact} />
        </>
      )}
      <Tool glyph={glyphs.picture} title="图片/二维码" onPress={elements.addPicture} />
      <Tool glyph={glyphs.addText} title="添加文字" onPress={elements.addText} />
    </View>
  );

interface ToolProps {
  glyph: Glyph;
  title: string;
  /**
   * On unless told otherwise, so the plain actions, which have no state, are drawn in full white.
   * Off only dims the tool; it can still be pressed, which is how it is switched on again.
   */
  isOn?: boolean;
  onPress: () => void;
}

const Tool = ({ glyph, title, isOn = true, onPress }: ToolProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.tool} onPress={onPress}>
    <Icon iconCode={glyph} style={[styles.glyph, !isOn && styles.off]} />
    <Text style={[styles.text, !isOn && styles.off]}>{title}</Text>
  </TouchableOpacity>
);

const { space, font, background } = viewStyle;

/**
 * The height is FOOT because usePosterLayers uses the same number to decide whether a finger is in
 * the zone.
 */
const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', height: FOOT },
  tool: { flex: 1, alignItems: 'center', rowGap: space.gap },
  glyph: { fontSize: 24, color: font.color.white },
  text: { fontSize: 12, color: font.color.white },
  off: { color: background.white_0_2 },
});
