import { StyleSheet } from 'react-native';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

export interface PublishMergeOrderBtnProps {
  navigation: Pick<Navigation, 'navigate'>;
  /** Another action under the same button. */
  config?: { name?: string; color?: string; click?: () => void };
}

const BOTTOM = 80;
const HEIGHT = 34;

/** What a list under the button leaves free below its end, so that its last row can be read. */
export const ROOM_FOR_BUTTON = BOTTOM;

/** The button that floats over a list and publishes a merged order. */
export function PublishMergeOrderBtn({ navigation, config }: PublishMergeOrderBtnProps) {
  const press = () => {
    if (config?.click) {
      config.click();
      return;
    }
    pageTool.navigate(navigation, 'THPublish');
    umeng.onEventWithMap('publishHedanClick', {});
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.button, { backgroundColor: config?.color ?? viewStyle.background.orange }]}
      onPress={press}
    >
      <Icon iconCode={glyphs.plus} style={styles.text} />
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {config?.name ?? '发布合单'}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    // An `elevation` would lift it above open filters.
    boxShadow: '3px 3px 2px rgba(0, 0, 0, 0.3)',
    position: 'absolute',
    right: 12,
    bottom: BOTTOM,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 98,
    height: HEIGHT,
    paddingHorizontal: 12,
    borderRadius: HEIGHT / 2,
  },
  text: { fontSize: 14, color: viewStyle.font.color.white },
  name: { marginLeft: 4, fontWeight: 'bold' },
});
