import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Card } from '../../kit/Card';
import { FormRows } from '../../kit/form/FormPage';
import { SwitchRow } from '../../kit/form/rows';
import { Loaded } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { useSend } from '../../kit/sending/useSend';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { queryCourseConfig, saveCourseConfig } from '../api';
import { NoticeBand } from './NoticeBand';

const samples = [
  [
    '新的课程销售机会出现，快快跟进！',
    '刚刚又有12名学员浏览了您的课程，您赶紧抓住销售机会，快快跟进，点击即可查看详细情况！',
  ],
  [
    '有人对您的课程很感兴趣，快快跟进一下！',
    '刚刚学员李小花13800000000浏览了【高级育婴师】下单时取消了支付，该学员可能有很大的购买意向，快快跟进一下吧。',
  ],
] as const;

const queryNotices = async () => isSame((await queryCourseConfig())?.studentNotifyFlag, 1);

/** Whether the staff hears of what students do with the courses. */
export function NotificationSetting() {
  const notices = useLoad(queryNotices, [], { loading: '' });
  const { value: isOn, setValue } = notices;
  const { send } = useSend({
    send: (studentNotifyFlag: number) => saveCourseConfig({ studentNotifyFlag }),
    loading: '设置中...',
    done: (flag) => (flag ? '通知已开启' : '通知已关闭'),
    stays: true,
  });
  /** What the user has chosen, until the answer tells. */
  const [wanted, want] = useState<boolean>();
  async function turn(next: boolean) {
    want(next);
    if (await send(next ? 1 : 0)) setValue(next);
    want(undefined);
  }
  return (
    <ScrollView style={viewStyle.style.page}>
      <NoticeBand text="开启学员通知设置，让您更快获取商机，提升您的学员转化率" />
      <Loaded from={notices}>
        {() => (
          <FormRows>
            <SwitchRow
              label="学员通知设置"
              value={wanted ?? isOn}
              onChange={(next) => void turn(next)}
            />
          </FormRows>
        )}
      </Loaded>
      <Text style={styles.caption}>通知示例如下：</Text>
      {samples.map(([title, body]) => (
        <Card key={title}>
          <Text style={viewStyle.text.title}>{title}</Text>
          <Text style={styles.body}>{body}</Text>
        </Card>
      ))}
    </ScrollView>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  caption: { ...text.note, marginTop: space.edge, marginHorizontal: space.edge },
  body: { ...text.body, marginTop: space.line, color: font.color.c666 },
});
