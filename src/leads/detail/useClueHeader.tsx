import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import { Icon } from '../../kit/Icon';
import { TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useNavigatorBgColor } from '../../kit/useNavigatorBgColor';
import { backArrow } from '../../services/headerOptions';
import type { Navigation } from '../../services/navigation';

interface ClueHeader {
  /** The arrow alone: a swipe and the phone's own key go back without it. */
  onBack: () => void;
  onShare: () => void;
  onMenu: () => void;
}

const { main, white } = viewStyle.font.color;

export function useClueHeader(navigation: Navigation, header: ClueHeader): void {
  const back = useLatest(header.onBack);
  const share = useLatest(header.onShare);
  const openMenu = useLatest(header.onMenu);
  useNavigatorBgColor(navigation, main, white);

  useLayoutEffect(() => {
    navigation.setOptions({
      ...backArrow(back),
      headerRight: () => (
        <View style={styles.buttons}>
          <Glyph label="分享" glyph={glyphs.headerShare} onPress={share} />
          <Glyph label="更多操作" glyph={glyphs.menu} onPress={openMenu} />
        </View>
      ),
    });
  }, [navigation, back, share, openMenu]);
}

interface GlyphProps {
  label: string;
  glyph: string;
  onPress: () => void;
}

const Glyph = ({ label, glyph, onPress }: GlyphProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.button}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={styles.glyph} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginRight: 4 },
  button: { alignItems: 'center', justifyContent: 'center', width: 40, height: 44 },
  glyph: { fontSize: 20, color: white },
});
