import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import { Icon } from '../../kit/Icon';
import { TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useBackKey } from '../../kit/useBackKey';
import type { Navigation } from '../../services/navigation';
import { PageTool } from '../../services/setNavigatorBgColor';

interface ResumeHeader {
  onBack: () => void;
  /** Without it there is no menu. */
  onMenu?: () => void;
  /** Whether a swipe may go back, past `onBack`. */
  gestureEnabled: boolean;
}

const { main, white } = viewStyle.font.color;

/** The screen's header in the theme colour. The back key of Android does what its arrow does. */
export function useResumeHeader(navigation: Navigation, header: ResumeHeader): void {
  const { gestureEnabled } = header;
  const hasMenu = !!header.onMenu;
  const back = useLatest(header.onBack);
  const openMenu = useLatest(() => header.onMenu?.());

  useLayoutEffect(() => {
    // The host's title bar keeps the colour that the last screen gave it.
    const paint = () => PageTool.setNavigatorBgColor(navigation, main, white, back);
    paint();
    return navigation.addListener('focus', paint);
  }, [navigation, back]);

  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled,
      headerRight: hasMenu
        ? () => (
            <TouchableOpacity
              style={styles.menu}
              accessibilityRole="button"
              accessibilityLabel="更多操作"
              onPress={openMenu}
            >
              <Icon iconCode={glyphs.menu} style={styles.glyph} />
            </TouchableOpacity>
          )
        : undefined,
    });
  }, [navigation, gestureEnabled, hasMenu, openMenu]);

  useBackKey(navigation, back);
}

const styles = StyleSheet.create({
  menu: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginRight: 6 },
  glyph: { fontSize: 24, color: white },
});
