/*
 * Provides the cards on which the client and package screens show their values: plain rows, rows
 * under a title, and a table with a total and a remainder. The first two share Values for their
 * rows, and the titled ones share Title, whose children become the table's column headings. The
 * cards only lay out what they get; texts and sums are prepared by the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { ValueRow, type ValueRowProps } from '../../kit/ValueRow';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { SentText } from '../../services/request/sent';

/**
 * The label is the key, so no two rows of one card may have the same label. Spreading the row lets
 * extras such as onPress reach ValueRow.
 */
const Values = ({ rows }: { rows: ValueRowProps[] }) =>
  rows.map((row) => <ValueRow key={row.label} {...row} />);

/**
 * The text takes all free width, which pushes any children to the right edge.
 */
const Title = ({ text, children }: { text: string; children?: ReactNode }) => (
  <>
    <View style={styles.title}>
      <Text style={[viewStyle.text.title, styles.titleText]}>{text}</Text>
      {children}
    </View>
    <Line />
  </>
);

/** Labels with their values. */
export const CardOne = ({ listArr }: { listArr: ValueRowProps[] }) => (
  <Card style={styles.card}>
    <Values rows={listArr} />
  </Card>
);

/** The same under a title. */
export const CardTwo = ({ title, listArr }: { title: string; listArr: ValueRowProps[] }) => (
  <Card style={styles.card}>
    <Title text={title} />
    <Values rows={listArr} />
  </Card>
);

/**
 * Rows are keyed by position, not by name, as two services may well share the same text.
 */
interface CardThreeProps {
  title: string;
  /** What, how much of it in all, and how much is left. */
  listArr: { left: string; right?: SentText; right1?: SentText }[];
}

/** What was bought, with what is left of it. */
export const CardThree = ({ title, listArr }: CardThreeProps) => (
  <Card style={styles.card}>
    <Title text={title}>
      <Text style={styles.column}>总量</Text>
      <Text style={styles.column}>剩余</Text>
    </Title>
    {listArr.map(({ left, right, right1 }, index) => (
      <View key={index} style={styles.row}>
        <Text style={[styles.label, styles.titleText]}>{left}</Text>
        <Text style={[styles.column, styles.figure]}>{right}</Text>
        <Text style={[styles.column, styles.figure]}>{right1}</Text>
      </View>
    ))}
  </Card>
);

const { text, space, font } = viewStyle;

/**
 * The figure style follows column in the rows, so the body text settings replace the note ones,
 * while the headings keep the note look.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: space.line },
  title: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.gap },
  titleText: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingVertical: space.gap,
  },
  label: { ...text.body, color: font.color.c666 },
  column: { ...text.note, width: 60, textAlign: 'center' },
  figure: text.body,
});
