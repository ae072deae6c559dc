/*
 * Draws one candidate as a checkbox row, with buttons to phone her and to make her the leader, and
 * below them her visits as a small timeline. The row holds no state: whether she is chosen or
 * leads comes in as props, and presses go out through the two handlers with the worker as
 * argument. It is memoised, so it draws again only when one of its props changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../../kit/ChoiceMark';
import { Button } from '../../../kit/buttons/Button';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { joined } from '../../../services/values/joined';
import { telTool } from '../../../services/publicTool/telTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { AssignAuntItem } from '../records';

interface CandidateRowProps {
  aunt: AssignAuntItem;
  isChosen: boolean;
  isLeader: boolean;
  /**
   * Gets the worker handed over, so that one function can serve every row and keep its identity.
   */
  onPress: (aunt: AssignAuntItem) => void;
  onLead: (aunt: AssignAuntItem) => void;
}

/**
 * One entry of the list, which itself may be null or absent.
 */
type Visit = NonNullable<AssignAuntItem['assignRecordList']>[number];

/**
 * Reads like "09:00-11:00｜ " followed by the customer's name; without a customer the text ends
 * after the bar.
 */
const titleOf = ({ startTime, endTime, cleanServiceOrderVO }: Visit) =>
  `${timeTool.format(startTime, 'HH:mm')}-${timeTool.format(endTime, 'HH:mm')}｜ ${
    cleanServiceOrderVO?.customerName ?? ''
  }`;

/** A worker who can be sent, with the visits that she has already. */
export const CandidateRow = memo(function CandidateRow(props: CandidateRowProps) {
  const { aunt, isChosen, isLeader, onPress, onLead } = props;
  // A missing list counts as an empty one, and then the grey block is not drawn at all.
  const visits = aunt.assignRecordList ?? [];
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChosen }}
      style={styles.row}
      onPress={() => onPress(aunt)}
    >
      <View style={styles.head}>
        <ChoiceMark isOn={isChosen} />
        <Text numberOfLines={1} style={styles.name}>
          {aunt.name}
        </Text>
        <Button
          outlined
          size="small"
          title="打电话"
          onPress={() => void telTool.call(aunt.phone)}
        />
        <Button outlined={!isLeader} size="small" title="设为队长" onPress={() => onLead(aunt)} />
      </View>
      {visits.length > 0 && (
        <View style={styles.visits}>
          {visits.map((visit, index) => (
            <View key={index} style={styles.visit}>
              {index < visits.length - 1 && <View style={styles.thread} />}
              <View style={styles.dot} />
              <Text style={viewStyle.text.note}>{titleOf(visit)}</Text>
              <Text style={viewStyle.text.note}>
                {joined([visit.province, visit.city, visit.district, visit.address])}
              </Text>
            </View>
          ))}
        </View>
      )}
    </TouchableOpacity>
  );
});

const { text, space, radius, grey, font, background } = viewStyle;
/**
 * The thread, 1 wide, starts at (6 - 1) / 2 = 2.5 and so has its middle at 3, which is the middle
 * of the dot.
 */
const DOT = 6;
/** Amid the first line of a visit. */
const DOT_TOP = (text.note.lineHeight - DOT) / 2;

/**
 * The thread runs from the top of its own dot to the top of the next one, as its negative bottom
 * reaches DOT_TOP into the visit below. With a line height of 18, DOT_TOP would be 6 and the
 * thread would end 6 below its visit. This works only while the space between visits is padding
 * inside them: a margin or row gap would tear the line. The last visit gets no thread, as there is
 * no dot to reach.
 */
const styles = StyleSheet.create({
  row: { padding: space.edge, backgroundColor: background.white },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flex: 1 },
  visits: {
    marginTop: space.gap,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  visit: { paddingLeft: space.edge, paddingBottom: space.gap },
  dot: {
    position: 'absolute',
    top: DOT_TOP,
    left: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: font.color.main,
  },
  thread: {
    position: 'absolute',
    top: DOT_TOP,
    bottom: -DOT_TOP,
    left: (DOT - 1) / 2,
    width: 1,
    backgroundColor: grey.hint,
  },
});
