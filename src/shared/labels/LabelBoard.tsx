import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { WhyEmpty } from '../../kit/loading/Loaded';
import type { Load } from '../../kit/loading/useLoad';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { Label } from './api';

interface LabelBoardProps {
  /** The chips of what is chosen, and the one that adds another. */
  chosen: ReactNode;
  library: Load<Label[]>;
  /** The chips of the library that can still be chosen. */
  others: ReactNode;
  onManage: () => void;
}

/** What somebody is marked with, above the labels that the company keeps. */
export const LabelBoard = ({ chosen, library, others, onManage }: LabelBoardProps) => (
  <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
    <Text style={styles.title}>已选标签</Text>
    <View style={styles.labels}>{chosen}</View>
    <Line />
    <View style={styles.head}>
      <Text style={styles.title}>其他标签</Text>
      <TouchableOpacity accessibilityRole="button" style={styles.link} onPress={onManage}>
        <Text style={styles.linkText}>管理标签</Text>
      </TouchableOpacity>
    </View>
    {library.value ? <View style={styles.labels}>{others}</View> : <WhyEmpty from={library} />}
  </ScrollView>
);

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  title: { ...text.title, padding: space.edge },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { padding: space.edge },
  linkText: { ...text.body, color: font.color.main },
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.edge,
    paddingHorizontal: space.edge,
    paddingBottom: space.edge,
  },
});
