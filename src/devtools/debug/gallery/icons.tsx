/*
 * Draws the whole glyph table of the theme, each icon above its name. The cells are built from the
 * glyphs object when the sample renders, so an added glyph shows up without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { Text } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';

const { text, space } = viewStyle;

export const iconsSamples: Sample[] = [
  {
    title: 'Icon：glyphs',
    // Names are object keys and thus unique, which suits them as React keys. Long names shrink to
    // stay on one line.
    render: () => (
      <View style={styles.table}>
        {Object.entries(glyphs).map(([name, code]) => (
          <View key={name} style={styles.glyph}>
            <Icon iconCode={code} style={styles.icon} />
            <Text style={text.note} numberOfLines={1} adjustsFontSizeToFit>
              {name}
            </Text>
          </View>
        ))}
      </View>
    ),
  },
];

/**
 * A cell width of 20% puts five glyphs in a row before wrapping.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: viewStyle.background.white },
  glyph: { alignItems: 'center', gap: space.line, width: '20%', padding: space.gap },
  icon: { fontSize: 24, color: viewStyle.font.color.c333 },
});
