import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import type { Part } from './useCapital';

interface CapitalSectionProps<T> {
  title: string;
  buttons: { text: string; open: () => void }[];
  part: Part<T[]>;
  renderEntry: (entry: T, index: number) => ReactNode;
}

/** A titled list with the buttons that add to it. */
export function CapitalSection<T>({ title, buttons, part, renderEntry }: CapitalSectionProps<T>) {
  const entries = part.value ?? [];
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        {buttons.map(({ text, open }) => (
          <TouchableOpacity
            key={text}
            accessibilityRole="button"
            style={styles.button}
            onPress={open}
          >
            <Text style={styles.buttonText}>{text}</Text>
          </TouchableOpacity>
        ))}
      </View>
      {entries.map(renderEntry)}
      {entries.length === 0 &&
        (part.hasFailed ? (
          <TouchableOpacity accessibilityRole="button" onPress={part.load}>
            <Text style={styles.none}>加载失败，点击重试</Text>
          </TouchableOpacity>
        ) : (
          <Text style={styles.none}>暂无内容</Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 12, paddingHorizontal: 16, paddingBottom: 8, backgroundColor: '#FFFFFF' },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: '500', color: '#333333' },
  button: {
    height: 26,
    paddingHorizontal: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: '#3271F6',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 12, color: '#3271F6' },
  none: { paddingVertical: 20, fontSize: 14, textAlign: 'center', color: '#999999' },
});
