/*
 * Puts a caption before a switch, in a row of its own. The status decides which caption is drawn,
 * and the owner holds that status, so both change together when it passes a new one.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { KitSwitch, type KitSwitchProps } from './KitSwitch';

export interface InlineSwitchBtnProps extends KitSwitchProps {
  /** Two texts, for on and off, or one fixed caption. */
  desc?: string[] | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * With ["Yes", "No"], on gives "Yes" and off gives "No". An empty list, or one of three or more,
 * gives no caption.
 */
function captionOf(desc: string[], isOn: boolean): string | undefined {
  if (desc.length === 2) return isOn ? desc[0] : desc[1];
  return desc.length === 1 ? desc[0] : undefined;
}

/** A switch with a caption before it. */
export function InlineSwitchBtn({ desc, style, ...status }: InlineSwitchBtnProps) {
  // Also names the switch for a screen reader, unless the caller passes a `label`, which is spread
  // later and wins.
  const caption = captionOf(desc ?? [], !!status.switchStatus);
  return (
    <View style={[styles.row, style]}>
      {caption !== undefined && <Text style={styles.caption}>{caption}</Text>}
      <KitSwitch label={caption} {...status} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 55,
    backgroundColor: viewStyle.background.white,
  },
  caption: { flexShrink: 1, marginRight: 10, fontSize: 16, color: viewStyle.font.color.c333 },
});
