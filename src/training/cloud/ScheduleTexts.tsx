/*
 * Writes out one day of practice: its name in bold, then the skills and the teaching aids, each
 * left out where its text is missing or empty. Both the cards of the lists and the detail page use
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { CloudClassroom } from '../records';

/**
 * Taken from the course record by type, so a change to its schedules reaches this component
 * without a second definition.
 */
export type ClassroomSchedule = NonNullable<CloudClassroom['schedules']>[number];

/** One day of practice: what is learnt, and what is needed for it. */
export const ScheduleTexts = ({ schedule }: { schedule: ClassroomSchedule }) => (
  <View style={styles.schedule}>
    <Text style={styles.name}>{schedule.scheduleName}</Text>
    {!!schedule.introduction && <Entry label="掌握技能：" words={schedule.introduction} />}
    {!!schedule.trainingAid && <Entry label="必备教具：" words={schedule.trainingAid} />}
  </View>
);

/**
 * The label keeps its own width and the words take the rest, so long words wrap beside the label
 * and not beneath it.
 */
const Entry = ({ label, words }: { label: string; words: string }) => (
  <View style={styles.entry}>
    <Text style={styles.words}>{label}</Text>
    <Text style={[styles.words, styles.rest]}>{words}</Text>
  </View>
);

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  schedule: { rowGap: space.line },
  name: { ...text.body, fontWeight: 'bold' },
  entry: { flexDirection: 'row' },
  words: { ...text.body, color: font.color.c666 },
  rest: { flex: 1 },
});
