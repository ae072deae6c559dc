import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Card } from '../../../kit/Card';
import { openSheet } from '../../../kit/pickers/openSheet';
import { RowArrow } from '../../../kit/RowArrow';
import { useWechatCopy } from '../../../kit/useWechatCopy';
import { glyphs } from '../../../look/glyphs';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { telTool } from '../../../services/publicTool/telTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import { activityStates } from '../followStates';
import type { StudentClueRecord } from '../records';

interface ActivityCardProps {
  activity: StudentClueRecord;
  /** What its age is counted from. */
  now: number;
  onResume: (activity: StudentClueRecord) => void;
  onState: (activity: StudentClueRecord, state: number) => void;
}

/** Which course a student has looked at. */
export const ActivityCard = memo(function ActivityCard({
  activity,
  now,
  onResume,
  onState,
}: ActivityCardProps) {
  const { addTime, studentHeadPhoto, studentName, studentPhone, auntId } = activity;
  const { typeName, courseName } = activity;
  const copy = useWechatCopy();
  // A state that is not offered has no name here.
  const state = activityStates.find(({ value }) => isSame(value, activity.state));
  const chooseState = () =>
    openSheet(activityStates, activity.state, (chosen) => onState(activity, chosen));
  return (
    <Card style={styles.card}>
      <Text style={text.hint}>{timeTool.friendConvertTime(addTime, undefined, now)}</Text>
      <View style={styles.body}>
        <Image
          source={{ uri: studentHeadPhoto || viewStyle.defaultHeader.defaultCustomer }}
          style={styles.photo}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {studentName}
            </Text>
            {!!auntId && (
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={12}
                style={styles.link}
                onPress={() => onResume(activity)}
              >
                <Text style={text.note}>查看简历</Text>
                <RowArrow size={14} />
              </TouchableOpacity>
            )}
          </View>
          <Text numberOfLines={2} style={text.body}>
            浏览
            {!!typeName && <Text style={styles.kind}>【{typeName}】</Text>}
            {courseName}
          </Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <Button
          outlined
          title={state?.text ?? ''}
          glyph={glyphs.unfold}
          style={styles.button}
          onPress={chooseState}
        />
        <Button
          outlined
          title="微信联系"
          style={styles.button}
          onPress={() =>
            studentPhone
              ? copy(studentPhone, '手机号码已复制\n请在微信上添加好友，粘贴查询')
              : MessageTips.showTips('暂无微信号')
          }
        />
        <Button
          title="电话沟通"
          style={styles.button}
          onPress={() => void telTool.call(studentPhone)}
        />
      </View>
    </Card>
  );
});

const { text, space, radius, grey, font } = viewStyle;
const PHOTO = 64;

const styles = StyleSheet.create({
  card: { marginTop: 10, gap: space.gap },
  body: { flexDirection: 'row', gap: space.edge },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1, gap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.gap },
  name: { ...text.title, flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center' },
  kind: { color: font.color.main },
  buttons: { flexDirection: 'row', gap: space.gap, marginTop: space.line },
  button: { flex: 1, minWidth: 0, paddingHorizontal: space.line },
});
