import { StyleSheet, View } from 'react-native';
import { FormPage } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

const answers = [
  [
    '一、店长和员工的账号由谁创建？',
    '店长账号和员工账号都可以由公司的老板创建；店长只能创建本门店员工的账号。',
  ],
  [
    '二、APP收费吗？',
    'APP由公司统一购买，员工免费使用；使用时产生的网络流量费由运营商收取。免费试用活动会在微信公众号上发布。',
  ],
  [
    '三、如何管理家政员的资料？',
    '录入时可以识别身份证上的文字，也可以付费通过公安网核验身份，还可以上传照片和一段自我介绍的短视频；查找时可以按工种、年龄、籍贯和经验筛选；简历可以通过微信和短信分享给客户。',
  ],
  [
    '四、为什么要用APP管理客户信息？',
    '每条客户线索都要花钱。标记客户的状态，就不会忘记跟进；店长可以看到每条线索的状态和员工的跟进速度；客户来电时，还会显示客户的最新信息。',
  ],
] as const;

/** Questions that are often asked. */
export const Help = () => (
  <FormPage>
    <Text style={styles.heading}>常见问题</Text>
    {answers.map(([question, answer]) => (
      <View key={question} style={styles.answer}>
        <Text style={styles.question}>{question}</Text>
        <Text style={text.body}>{answer}</Text>
      </View>
    ))}
  </FormPage>
);

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  heading: { ...text.title, padding: space.edge },
  answer: { rowGap: space.gap, padding: space.edge, backgroundColor: background.white },
  question: { ...text.title, color: font.color.main },
});
