import { useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '../../services/navigation/navigation';
import { useLatest } from '../useLatest';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';

interface GlyphButton {
  glyph: Glyph;
  /** What it does, for who cannot see it. */
  label: string;
  /** The label stands beside the glyph. */
  isLabelled?: boolean;
}

/** Opens the screen's menu. */
export const menuButton: GlyphButton = { glyph: glyphs.menu, label: '更多操作' };

type HeaderButton = string | GlyphButton;

const TEXT = 16;
const GLYPH = 56;

/** The header leaves its title no less room for a long button than for a short one. */
const widthOf = (button: HeaderButton) =>
  typeof button === 'string' ? TEXT * (button.length + 2) : GLYPH;

/**
 * A button at the right of the screen's header, a text or a glyph, in the colour of the title:
 *
 *     useHeaderButton(navigation, '编辑', viewStyle.font.color.c333, () => edit());
 *
 * Without a button there is none. Several are a list that stays the same, of which `onPress`
 * gets the index.
 */
export function useHeaderButton(
  navigation: Navigation,
  button: HeaderButton | readonly HeaderButton[] | undefined,
  color: string,
  onPress: (index: number) => void,
): void {
  const press = useLatest(onPress);
  const { width } = useWindowDimensions();
  useLayoutEffect(() => {
    const buttons = button ? [button].flat() : [];
    const taken = buttons.reduce((sum, each) => sum + widthOf(each), 0);
    navigation.setOptions({
      headerTitleContainerStyle: {
        maxWidth: width - 2 * Math.max(taken, GLYPH),
        marginHorizontal: 0,
      },
      headerRight:
        buttons.length > 0 &&
        (() => (
          <View style={[styles.buttons, buttons.length > 1 && styles.several]}>
            {buttons.map((each, index) => (
              <HeaderButtonView
                key={index}
                button={each}
                color={color}
                isNarrow={buttons.length > 1}
                onPress={() => press(index)}
              />
            ))}
          </View>
        )),
    });
  }, [navigation, button, color, press, width]);
}

interface HeaderButtonViewProps {
  button: HeaderButton;
  color: string;
  isNarrow: boolean;
  onPress: () => void;
}

function HeaderButtonView({ button, color, isNarrow, onPress }: HeaderButtonViewProps) {
  const isText = typeof button === 'string';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isText ? undefined : button.label}
      style={[styles.button, isNarrow && styles.narrow]}
      onPress={onPress}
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
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 16 },
  narrow: { paddingHorizontal: 8 },
  several: { marginRight: 4 },
  text: { fontSize: TEXT },
  glyph: { fontSize: 24 },
  smallGlyph: { fontSize: 16 },
  label: { marginLeft: 4, fontSize: 14 },
});
