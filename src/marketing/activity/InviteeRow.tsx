/*
 * Draws one invited company as two lines: the name with a tag for its state, then the time it was
 * added with, in some cases, a button to invite it again. The row keeps no state of its own. The
 * record alone picks the tag, while the button needs both a refused record and an `onInvite` from
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import type { InviteeRecord } from '../../shared/activity/records';

const REFUSED = 2;
/**
 * A state missing from this table falls to `passed`. So 0 shows 审核中 and 2 shows 未通过, while 1, or a
 * record without a state (looked up as "undefined"), shows 已通过.
 */
const states: Record<string, { text: string; color: string } | undefined> = {
  0: { text: '审核中', color: viewStyle.font.color.yellow1 },
  [REFUSED]: { text: '未通过', color: viewStyle.colours.alarm },
};
const passed = { text: '已通过', color: viewStyle.font.color.green };

interface InviteeRowProps {
  invitee: InviteeRecord;
  /** A company that was refused can be invited once more. */
  onInvite?: () => void;
}

export const InviteeRow = ({ invitee, onInvite }: InviteeRowProps) => (
  <View style={styles.row}>
    <View style={styles.head}>
      <Text numberOfLines={1} style={styles.name}>
        {invitee.name}
      </Text>
      <StateTag isTinted {...(states[String(invitee.auditState)] ?? passed)} />
    </View>
    <View style={styles.head}>
      <Text style={styles.time}>{timeTool.YYYY_MM_DD_HH_mm_ss(invitee.addTime)}</Text>
      {onInvite && isSame(invitee.auditState, REFUSED) && (
        <Button size="small" outlined title="再次邀请" onPress={onInvite} />
      )}
    </View>
  </View>
);

/**
 * Runs when the module loads, before a row is first drawn, so the component above may use
 * `styles`.
 */
const { text, space, grey, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    marginHorizontal: space.edge,
    padding: space.edge,
    rowGap: space.line,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
    backgroundColor: background.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap, minHeight: 24 },
  name: { ...text.title, flexShrink: 1 },
  time: { ...text.hint, flex: 1 },
});
