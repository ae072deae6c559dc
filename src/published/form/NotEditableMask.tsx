import { StyleSheet } from 'react-native';
import { Pressable } from '../../look/primitives';

interface NotEditableMaskProps {
  editable?: boolean;
}

/** Drawn last in an item: takes every touch from it while `editable` is false. */
export function NotEditableMask({ editable }: NotEditableMaskProps) {
  if (editable !== false) return null;
  return <Pressable accessible={false} focusable={false} style={StyleSheet.absoluteFill} />;
}
