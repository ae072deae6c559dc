import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { AddPersonLink } from './AddPersonLink';

interface NamedPerson {
  insuredName?: string | null;
  insuredNo?: string | null;
}

interface PeopleCardProps {
  title: string;
  people: readonly NamedPerson[];
  choose: () => void;
}

/** People by name and number, and the way to choose them. */
export const PeopleCard = ({ title, people, choose }: PeopleCardProps) => (
  <View style={styles.card}>
    <Text style={viewStyle.text.title}>{title}</Text>
    {people.map(({ insuredName, insuredNo }) => (
      <Text key={insuredNo} style={styles.person}>{`${insuredName ?? ''} ${insuredNo ?? ''}`}</Text>
    ))}
    <AddPersonLink text="选择家政员" onPress={choose} />
  </View>
);

/** Changes the people of a policy: cards over a band of the theme colour, and what sends the change. */
export const ChangePeoplePage = ({
  children,
  footer,
}: {
  children: ReactNode;
  footer: ReactNode;
}) => (
  <View style={viewStyle.style.page}>
    <View style={styles.band} />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {footer}
  </View>
);

const { text, space, radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 80,
    backgroundColor: font.color.main,
  },
  content: { padding: space.edge, rowGap: space.edge },
  card: {
    padding: space.edge,
    paddingBottom: space.line,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  person: { ...text.body, marginTop: space.gap },
});
