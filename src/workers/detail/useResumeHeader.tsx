import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import { Icon } from '../../kit/Icon';
import { TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useNavigatorBgColor } from '../../kit/useNavigatorBgColor';
import { useWayBack } from '../../kit/useWayBack';
import type { Navigation } from '../../services/navigation';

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
  const hasMenu = !!header.onMenu;
  const openMenu = useLatest(() => header.onMenu?.());

  useNavigatorBgColor(navigation, main, white);
  useWayBack(navigation, header.onBack, header);

  useLayoutEffect(() => {
    navigation.setOptions({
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
  }, [navigation, hasMenu, openMenu]);
}

const styles = StyleSheet.create({
  menu: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginRight: 6 },
  glyph: { fontSize: 24, color: white },
});
