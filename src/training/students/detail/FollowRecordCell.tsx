/*
 * Draws one entry of a student's follow-up history as a card. The writer's name and the time run
 * together in one line beside the state's tag, with the text below and the next appointment last.
 * It holds no state and takes all it shows from the record.
 */
import { StyleSheet, View } from 'react-native';
import { NextFollow } from '../../../shared/histories/NextFollow';
import { Card } from '../../../kit/Card';
import { Text } from '../../../look/primitives';
import { StateTag } from '../../../kit/StateTag';
import { viewStyle } from '../../../look/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import { followStateOf } from '../followStates';
import type { FollowRecord } from '../records';

/** What was noted on a student, by whom and when. */
export function FollowRecordCell({ item }: { item: FollowRecord }) {
  const { optUserName, followTime, followState, followContent, nextFollowTime } = item;
  // A next time whose epoch is 0 draws nothing, and `!!` keeps that bare 0 from being rendered
  // outside a `Text`, which React Native rejects.
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.who}>
          {(optUserName ?? '') + timeTool.YYYY_MM_DD_HH_mm(followTime)}
        </Text>
        <StateTag {...followStateOf(followState)} />
      </View>
      <Text style={text.row}>{followContent}</Text>
      {!!timeTool.epoch(nextFollowTime) && <NextFollow time={nextFollowTime} />}
    </Card>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  card: { paddingTop: 0, gap: space.gap },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.gap, height: 44 },
  who: { ...text.note, flexShrink: 1 },
});
