import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { appTool } from '../../services/publicTool/appTool';

const rules = (isOwnApp: boolean) => [
  {
    question: '一、积分有什么用？',
    answers: ['目前可用于抵扣家政员信用查询的费用，以后还可以兑换礼品。'],
  },
  {
    question: '二、如何获得积分？',
    answers: [
      '签到、分享和购买服务都可以获得积分：',
      '每日签到；',
      ...(isOwnApp ? ['分享APP，可得 10 分；'] : []),
      '推广热文；',
      '分享海报；',
      '购买保险；',
      '报名考证。',
      '每次获得的积分可在“积分明细”中查看。',
      '更多获取积分的方式，敬请期待。',
    ],
  },
  {
    question: '三、员工积分和门店积分有什么区别？',
    answers: ['每位员工签到获得的积分都会计入门店积分，每次消费从门店积分中扣除。'],
  },
];

/** What credit points are good for, and how they are earned. */
export function SignRulerDes() {
  // As the first screen of a launch it is drawn before the host has told which app it is.
  useLoad(appTool.getCurrentEnvAppPackage, [], { quiet: true, once: true });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text style={styles.title}>常见问题</Text>
      {rules(appTool.isHvRApp()).map(({ question, answers }) => (
        <View key={question}>
          <Text style={styles.question}>{question}</Text>
          {answers.map((answer) => (
            <Text key={answer} style={styles.answer}>
              {answer}
            </Text>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const { text, space, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  content: { padding: space.edge, paddingBottom: space.wide + bottomSafeHeight },
  title: {
    ...text.title,
    padding: space.gap,
    color: font.color.white,
    backgroundColor: font.color.c999,
  },
  question: {
    ...text.title,
    marginTop: space.edge,
    marginBottom: space.line,
    color: font.color.main,
  },
  answer: { ...text.body, lineHeight: 22, color: font.color.c666 },
});
