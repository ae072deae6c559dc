/*
 * Draws one referral as a card that can be pressed: the referred person and the review state on
 * top, the inviter and the reward below the rule. Wording and colours are worked out by the
 * helpers in referralTexts, and the card only decides whether there is something to show.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import type { AuntInviteRecord } from './records';
import { PhoneLink } from './PhoneLink';
import { rewardStage, rewardText, stateOf } from './referralTexts';

interface AuntInviteCellProps {
  item: AuntInviteRecord;
  /**
   * May be left out; a press then does nothing.
   */
  onClick?: (item: AuntInviteRecord) => void;
}

/** Somebody whom a worker has referred. */
export function AuntInviteCell({ item, onClick }: AuntInviteCellProps) {
  const { auntPossibleVO: person, inviterAuntName, addTime } = item;
  // A state without a known text gives nothing here, and the card then has no tag.
  const state = stateOf(item);
  // Stage and sum appear only together: if either is missing, the inviter stands alone on the
  // line.
  const stage = rewardStage(item);
  const reward = rewardText(item.reward);
  return (
    <Card hasButtons onPress={() => onClick?.(item)}>
      <CardTitle text={person?.name}>{state && <StateTag {...state} />}</CardTitle>
      <View style={styles.line}>
        <PhoneLink phone={person?.phone} />
        <Text style={text.hint}>{addTime ? timeTool.YYYY_MM_DD_HH_mm(addTime) : ''}</Text>
      </View>
      <View style={styles.rule}>
        <Line />
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.inviter}>
          介绍人：{inviterAuntName || '--'}
        </Text>
        {stage && !!reward && (
          <Text style={[text.body, styles.stage, { color: stage.color }]}>
            {stage.text}
            <Text style={styles.reward}>{reward}</Text>
          </Text>
        )}
      </View>
    </Card>
  );
}

const { text, space } = viewStyle;

/**
 * When the last line gets tight the inviter shrinks and is cut to one line, while the stage with
 * its sum keeps its width.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.gap,
  },
  rule: { marginVertical: space.gap },
  inviter: { ...text.body, flexShrink: 1 },
  stage: { flexShrink: 0 },
  reward: { fontWeight: 'bold' },
});
