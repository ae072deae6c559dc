import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { WorkExperience } from '../../shared/worker/records';
import { workPeriodText } from '../../shared/worker/workPeriodText';

/** Where she has worked, one after the other along a line. */
export const Experiences = ({ entries }: { entries: readonly WorkExperience[] }) =>
  entries.map((entry, index) => (
    <View key={index} style={styles.entry}>
      <View style={styles.dot} />
      <Text style={styles.name}>
        {entry.serviceName} <Text style={text.note}>{workPeriodText(entry)}</Text>
      </Text>
      <Text style={text.body}>{entry.experienceDiscription}</Text>
    </View>
  ));

const { text, space, font } = viewStyle;
const DOT = 8;

const styles = StyleSheet.create({
  entry: {
    marginLeft: DOT / 2,
    paddingLeft: space.edge,
    paddingBottom: space.edge,
    borderLeftWidth: 1,
    borderLeftColor: font.color.yellow1,
  },
  dot: {
    position: 'absolute',
    top: 9,
    left: -DOT / 2 - 0.5,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: font.color.yellow1,
  },
  name: { fontSize: 18, lineHeight: 26, color: font.color.c333 },
});
