/*
 * Shows the after-sales manager with one button for WeChat and one for a phone call. The card
 * loads nothing: it gets the whole load from its parent and keeps only whether the WeChat window
 * is open. It can therefore be drawn before an answer is there, with a placeholder picture and
 * whatever `shownValue` gives for a missing text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ExclusiveServerModal,
  isRead,
  type Server,
} from '../../shared/after-sales/ExclusiveServerModal';
import { shownValue } from '../../kit/ValueRow';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { telTool } from '../../services/publicTool/telTool';

/** Who looks after the company, and how to reach him. */
export function AfterSalesCard({ manager }: { manager: Server }) {
  const [isOpen, setOpen] = useState(false);
  // There may be no value yet. The empty object makes all four fields undefined, where
  // destructuring undefined would throw.
  const { name, jobNumber, headImg, phone } = manager.value ?? {};
  // The picture falls back with `||`, so an empty address gets the placeholder as well as a
  // missing one. The call starts only if `isRead` accepts the load, as `phone` may be undefined
  // before that. The WeChat button opens its window without this check and passes the whole load
  // on.
  return (
    <View style={styles.card}>
      <Image source={{ uri: headImg || viewStyle.image.placeHolder }} style={styles.head} />
      <View style={styles.texts}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={text.title}>
          {`专属售后经理:${shownValue(name)}`}
        </Text>
        <Text numberOfLines={1} ellipsizeMode="middle" style={text.note}>
          {`工号:${shownValue(jobNumber)}`}
        </Text>
      </View>
      <GlyphButton label="微信联系" glyph={glyphs.wechat} onPress={() => setOpen(true)} />
      <View style={styles.divider} />
      <GlyphButton
        label="拨打电话"
        glyph={glyphs.phone}
        onPress={() => void (isRead(manager) && telTool.call(phone))}
      />
      <ExclusiveServerModal visible={isOpen} server={manager} onCancel={() => setOpen(false)} />
    </View>
  );
}

interface GlyphButtonProps {
  label: string;
  glyph: Glyph;
  onPress: () => void;
}

/**
 * A glyph tells a screen reader nothing, so `label` is the button's only readable name.
 */
const GlyphButton = ({ label, glyph, onPress }: GlyphButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.button}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={styles.glyph} />
  </TouchableOpacity>
);

const { text, space, font, grey, background } = viewStyle;

/**
 * A radius of 24 on a side of 48 makes the picture round. The buttons are larger than their glyph
 * of 24 to be easier to hit. The divider has no width of its own; its line is the left border.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: space.block,
    paddingVertical: space.edge,
    paddingLeft: space.edge,
    backgroundColor: background.white,
  },
  head: { width: 48, height: 48, borderRadius: 24, backgroundColor: grey.page },
  texts: { flex: 1, marginLeft: space.edge },
  button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 44 },
  glyph: { fontSize: 24, color: font.color.main },
  divider: {
    height: 28,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: grey.frame,
  },
});
