import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

export interface KitSwitchProps {
  switchStatus?: boolean | null;
  /** Gets the status that a tap asks for; the switch itself changes only with `switchStatus`. */
  switch?: (newStatus: boolean) => void;
  /** What it switches, for a screen reader. */
  label?: string;
}

/** The kit's own switch, the same on both platforms. */
export function KitSwitch({ switchStatus, switch: onSwitch, label }: KitSwitchProps) {
  const isOn = !!switchStatus;
  const color = isOn ? viewStyle.font.color.main : viewStyle.background.E8E8EA;
  return (
    <TouchableOpacity
      activeOpacity={1}
      accessibilityRole="switch"
      accessibilityLabel={label}
      accessibilityState={{ checked: isOn }}
      hitSlop={8}
      style={[styles.track, { borderColor: color, backgroundColor: color }, isOn && styles.on]}
      onPress={() => onSwitch?.(!isOn)}
    >
      <View style={styles.knob} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', width: 44, height: 26, borderRadius: 22, borderWidth: 1 },
  on: { justifyContent: 'flex-end' },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: viewStyle.background.white },
});
