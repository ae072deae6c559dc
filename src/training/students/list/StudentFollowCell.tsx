import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Card } from '../../../kit/Card';
import { StateTag } from '../../../kit/StateTag';
import { useWechatCopy } from '../../../kit/useWechatCopy';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { telTool } from '../../../services/publicTool/telTool';
import type { StudentRow } from '../records';
import { studentTexts } from './studentTexts';

interface StudentFollowCellProps {
  item: StudentRow;
  onClick: (student: StudentRow) => void;
  /** "写跟进" */
  onFollow: (student: StudentRow) => void;
}

/** One student of a list. Rows are many: pass handlers that stay the same. */
export const StudentFollowCell = memo(function StudentFollowCell({
  item,
  onClick,
  onFollow,
}: StudentFollowCellProps) {
  const { studentName, studentPhone, followLabelDesc } = item;
  const texts = studentTexts(item);
  const copy = useWechatCopy();
  return (
    <Card hasButtons style={styles.card} onPress={() => onClick(item)}>
      <View style={styles.top}>
        {!!studentName && (
          <Text numberOfLines={1} style={styles.name}>
            {studentName}
          </Text>
        )}
        <Text numberOfLines={1} style={styles.interest}>
          {texts.interest}
        </Text>
        {!!followLabelDesc && (
          <View style={styles.labels}>
            <StateTag text={followLabelDesc} color={font.color.orange} />
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={styles.line}>
        {texts.follow}
      </Text>
      {!!texts.updated && (
        <Text numberOfLines={1} style={text.hint}>
          {texts.updated}
        </Text>
      )}
      <View style={styles.foot}>
        <Text numberOfLines={1} style={text.note}>
          {texts.next}
        </Text>
        <View style={styles.buttons}>
          <Button outlined title="写跟进" style={styles.button} onPress={() => onFollow(item)} />
          <Button
            outlined
            title="微信联系"
            style={styles.button}
            onPress={() =>
              studentPhone
                ? copy(studentPhone, '手机号已复制，请在微信中尝试添加该好友进行联系')
                : MessageTips.showTips('暂无微信号')
            }
          />
          <Button
            title="打电话"
            style={styles.button}
            onPress={() => void telTool.call(studentPhone, { failed: '无法拨号' })}
          />
        </View>
      </View>
    </Card>
  );
});

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  card: { gap: space.line },
  top: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.page, flexShrink: 0, maxWidth: 100 },
  interest: { ...text.body, flexShrink: 1, color: font.color.c666 },
  labels: { maxWidth: '35%', marginLeft: 'auto' },
  line: { ...text.body, color: font.color.c666 },
  // On a narrow phone the buttons stand below the time.
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.gap,
    marginTop: space.line,
  },
  buttons: { flexDirection: 'row', gap: space.gap, marginLeft: 'auto' },
  button: { minWidth: 60, paddingHorizontal: space.gap },
});
