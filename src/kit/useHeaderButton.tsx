import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { Navigation } from '../services/navigation';
import { useLatest } from './form/useLatest';
import { Icon } from './Icon';
import { Text, TouchableOpacity } from './primitives';
import { glyphs, type Glyph } from './theme/glyphs';

interface GlyphButton {
  glyph: Glyph;
  /** What it does, for who cannot see it. */
  label: string;
  /** The label stands beside the glyph. */
  isLabelled?: boolean;
}

/** Opens the screen's menu. */
export const menuButton: GlyphButton = { glyph: glyphs.menu, label: '更多操作' };

/** A button at the right of the screen's header, a text or a glyph; without one there is none. */
export function useHeaderButton(
  navigation: Navigation,
  button: string | GlyphButton | undefined,
  color: string,
  onPress: () => void,
): void {
  const press = useLatest(onPress);
  useLayoutEffect(() => {
    const isText = typeof button === 'string';
    navigation.setOptions({
      headerRight:
        button &&
        (() => (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={isText ? undefined : button.label}
            style={styles.button}
            onPress={press}
          >
            {isText ? (
              <Text style={[styles.text, { color }]}>{button}</Text>
            ) : (
              <>
                <Icon
                  iconCode={button.glyph}
                  style={[button.isLabelled ? styles.smallGlyph : styles.glyph, { color }]}
                />
                {button.isLabelled && <Text style={[styles.label, { color }]}>{button.label}</Text>}
              </>
            )}
          </TouchableOpacity>
        )),
    });
  }, [navigation, button, color, press]);
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 16 },
  text: { fontSize: 16 },
  glyph: { fontSize: 24 },
  smallGlyph: { fontSize: 16 },
  label: { marginLeft: 4, fontSize: 14 },
});
