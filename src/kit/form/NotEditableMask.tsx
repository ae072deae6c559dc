import { StyleSheet, View } from 'react-native';

interface NotEditableMaskProps {
  editable?: boolean;
}

const takeTouch = () => true;

/** Drawn last in an item: keeps every touch from it while `editable` is false. */
export function NotEditableMask({ editable }: NotEditableMaskProps) {
  if (editable !== false) return null;
  return <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={takeTouch} />;
}
