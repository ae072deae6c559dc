import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Card } from '../../kit/Card';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';

/** A text under its own title. */
export function TextBrowsePage({ navigation, route }: ScreenProps<'TextBrowsePage'>) {
  const { title, text } = route.params;
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <Card>
        <Text style={styles.text}>{text}</Text>
      </Card>
    </ScrollView>
  );
}

const { text: texts, space, font } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide },
  text: { ...texts.body, color: font.color.c666 },
});
