import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { SentText } from '../../services/request/sent';

interface ValueRow {
  left: string;
  right?: SentText;
  /** Drawn instead of `right`. */
  children?: ReactNode;
  rightTextStyle?: StyleProp<TextStyle>;
}

const Values = ({ rows }: { rows: ValueRow[] }) =>
  rows.map(({ left, right, children, rightTextStyle }) => (
    <View key={left} style={styles.row}>
      <Text style={styles.label}>{left}</Text>
      {children ?? <Text style={[styles.value, rightTextStyle]}>{right}</Text>}
    </View>
  ));

const Title = ({ text, children }: { text: string; children?: ReactNode }) => (
  <>
    <View style={styles.title}>
      <Text style={[viewStyle.text.title, styles.titleText]}>{text}</Text>
      {children}
    </View>
    <Line />
  </>
);

interface CardOneProps {
  listArr: ValueRow[];
  boxStyle?: StyleProp<ViewStyle>;
}

/** Labels with their values. */
export const CardOne = ({ listArr, boxStyle }: CardOneProps) => (
  <Card style={[styles.card, boxStyle]}>
    <Values rows={listArr} />
  </Card>
);

/** The same under a title. */
export const CardTwo = ({ title, listArr }: { title: string; listArr: ValueRow[] }) => (
  <Card style={styles.card}>
    <Title text={title} />
    <Values rows={listArr} />
  </Card>
);

interface CardThreeProps {
  title: string;
  /** What, how much of it in all, and how much is left. */
  listArr: { left: string; right?: SentText; right1?: SentText }[];
  style2?: StyleProp<ViewStyle>;
}

/** What was bought, with what is left of it. */
export const CardThree = ({ title, listArr, style2 }: CardThreeProps) => (
  <Card style={styles.card}>
    <Title text={title}>
      <Text style={styles.column}>总量</Text>
      <Text style={styles.column}>剩余</Text>
    </Title>
    <View style={style2}>
      {listArr.map(({ left, right, right1 }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[styles.label, styles.titleText]}>{left}</Text>
          <Text style={[styles.column, styles.figure]}>{right}</Text>
          <Text style={[styles.column, styles.figure]}>{right1}</Text>
        </View>
      ))}
    </View>
  </Card>
);

const { text, space, font } = viewStyle;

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
  value: { ...text.body, flex: 1, textAlign: 'right' },
  column: { ...text.note, width: 60, textAlign: 'center' },
  figure: text.body,
});
