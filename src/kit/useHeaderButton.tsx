import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useLatest } from './form/useLatest';
import { Text, TouchableOpacity } from './primitives';
import type { Navigation } from '../services/navigation';

/** A text button at the right of the screen's header; without a text there is none. */
export function useHeaderButton(
  navigation: Navigation,
  text: string | undefined,
  color: string,
  onPress: () => void,
): void {
  const press = useLatest(onPress);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight:
        text &&
        (() => (
          <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={press}>
            <Text style={[styles.text, { color }]}>{text}</Text>
          </TouchableOpacity>
        )),
    });
  }, [navigation, text, color, press]);
}

const styles = StyleSheet.create({
  button: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  text: { fontSize: 16 },
});
