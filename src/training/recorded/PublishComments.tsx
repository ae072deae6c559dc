/*
 * Collects a star rating and a remark for a course and sends them with addComment. At first only
 * the overall stars are shown; the first tap on a star opens three partial ratings. All values
 * live in one form, and the submit button works once each rating is at least 1 and the remark is
 * not empty. The course id comes from the route and is added when sending.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { Line } from '../../kit/Line';
import { Stars } from '../../kit/Stars';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { addComment } from './api';

/**
 * Indexed by the score itself, 0 to 5; entry 0 is the prompt shown before anything is rated.
 */
const overall = [
  '给老师的课程打个分吧',
  '1.0分 略感失望',
  '2.0分 比较一般',
  '3.0分 值得一听',
  '4.0分 十分精彩',
  '5.0分 强烈推荐',
];
const partial = ['', '非常差', '很差', '还行', '很好', '非常好'];

/**
 * The constant assertion keeps the field names as literals, so each can index the form's values
 * and be passed to rate as a ScoreName.
 */
const parts = [
  ['老师上课状态', 'teacherClassStatusScore'],
  ['老师讲课是否简单易懂', 'teacherClassEasyScore'],
  ['学习效果怎么样', 'learnEffectScore'],
] as const;

/**
 * A score of 0 means not rated yet. The remark starts filled in, so someone who leaves it alone
 * can still submit.
 */
const begun = {
  score: 0,
  teacherClassStatusScore: 0,
  teacherClassEasyScore: 0,
  learnEffectScore: 0,
  content: '非常好的课程，感谢老师的辛苦付出。',
};
type ScoreName = Exclude<keyof typeof begun, 'content'>;

/** Scores a course, with a remark. */
export function PublishComments({ navigation, route }: ScreenProps<'PublishComments'>) {
  const { courseId } = route.params;
  const [isDetailed, setDetailed] = useState(false);
  const form = useForm(navigation, {
    start: begun,
    send: (comment) => addComment({ courseId, ...comment }),
    done: '提交成功，预计24小时内显示',
  });
  const { values, enter } = form;

  // With 4 stars given, a tap on the fourth leaves 3, and a tap on the second sets 2. Taking back
  // a single star leads to 0, which makes the form incomplete again.
  const rate = (name: ScoreName, star: number) => {
    // The highest filled star takes itself back.
    enter({ [name]: star === values[name] ? star - 1 : star });
    // Nothing sets this back, so the partial ratings stay open even if the overall score returns
    // to 0.
    setDetailed(true);
  };
  // Both a score of 0 and an empty remark are falsy, so one check covers all five values.
  const isComplete = Object.values(values).every(Boolean);
  const submit = {
    text: '提交评价',
    btnStyle: isComplete ? styles.submit : styles.pale,
    // The pale style is only a look and the button still takes taps, so the condition is needed
    // here to keep an incomplete form from being sent.
    click: () => isComplete && form.submit(),
  };
  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[submit]} />}>
      <View style={styles.block}>
        <View style={styles.overall}>
          <Stars score={values.score} size={30} onChange={(star) => rate('score', star)} />
          <Text style={text.body}>{overall[values.score]}</Text>
        </View>
        {isDetailed && (
          <>
            <Line />
            <Text style={text.hint}>欢迎你告诉我们你对课程的满意度</Text>
            {parts.map(([title, name]) => (
              <View key={name}>
                <Text style={text.body}>{title}</Text>
                <View style={styles.part}>
                  <Stars score={values[name]} size={22} onChange={(star) => rate(name, star)} />
                  <Text style={text.note}>{partial[values[name]]}</Text>
                </View>
              </View>
            ))}
          </>
        )}
      </View>
      <NotesRow
        label="备注内容"
        placeholder="请输入您想对我们说的话"
        maxLength={500}
        value={values.content}
        onChange={(content) => enter({ content })}
        looks={{ row: styles.remark }}
      />
    </FormPage>
  );
}

const { text, space, font, background, colours } = viewStyle;

const styles = StyleSheet.create({
  block: {
    rowGap: space.gap,
    marginTop: space.block,
    padding: space.edge,
    backgroundColor: background.white,
  },
  overall: { alignItems: 'center', rowGap: space.gap, paddingVertical: space.gap },
  part: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  remark: { marginTop: space.block },
  submit: { backgroundColor: font.color.orange },
  pale: { backgroundColor: colours.booked },
});
