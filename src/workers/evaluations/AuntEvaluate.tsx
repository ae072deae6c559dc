import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { Card, CardTitle } from '../../kit/Card';
import { FormPage } from '../../kit/form/FormPage';
import { MultilineBox } from '../../kit/form/items/MultilineBox';
import { useForm } from '../../kit/form/useForm';
import { Icon } from '../../look/Icon';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { PullToLoad } from '../../kit/loading/PullToLoad';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { Stars } from '../../kit/Stars';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { shortened } from '../../services/values/graphemes';
import { addComment, queryAunt } from '../api';
import { CommentWarningPicker, type CommentWarning } from './CommentWarningPicker';
import { NotePhotos } from './NotePhotos';

const categories = [
  ['工作技能', 'skillScore'],
  ['工作态度', 'workAttitudeScore'],
  ['责任心', 'responsibilityScore'],
  ['人品', 'moralStandingScore'],
] as const;

const words = ['不佳', '一般', '不错', '满意', '超赞'];

const namesOf = (warnings: CommentWarning[]) => warnings.map(({ name }) => name).join(',');

/** A note by the company's staff about a worker. */
export function AuntEvaluate({ navigation, route }: ScreenProps<'AuntEvaluate'>) {
  const { auntId, callBack } = route.params;
  // Only that her record can be read matters.
  const worker = useLoad(() => queryAunt(auntId).then(() => true), [auntId], { once: true });
  // A pull that fails must not take away what was typed.
  useLeaveIf(navigation, !worker.value && worker.state === 'failed');
  const [isChoosing, setChoosing] = useState(false);
  const closeWarnings = () => setChoosing(false);
  const { values, enter, submit, hold } = useForm(navigation, {
    start: {
      skillScore: 5,
      workAttitudeScore: 5,
      responsibilityScore: 5,
      moralStandingScore: 5,
      warnings: [] as CommentWarning[],
      content: '',
      photos: [] as string[],
      isShown: false,
    },
    send: ({ warnings, photos, isShown, ...note }) =>
      addComment({
        auntId,
        ...note,
        imgUrls: photos.join(','),
        warning: namesOf(warnings),
        displayFlag: isShown ? 1 : 0,
      }),
    loading: '提交中...',
    done: '评价成功',
    tell: () => callBack?.(),
    pause: 0,
  });
  const { warnings, isShown } = values;

  if (!worker.value) {
    return (
      <View style={viewStyle.style.page}>
        <WhyEmpty from={worker} />
      </View>
    );
  }
  return (
    <FormPage
      refreshControl={<PullToLoad loads={[worker]} />}
      footer={
        <View style={styles.footer}>
          <SingleChooseBtn
            title="简历上是否显示"
            fontSize={18}
            titleStyle={text.body}
            checked={isShown}
            click={() => enter({ isShown: !isShown })}
          />
          <SubmitButton title="提交评价  " style={styles.submit} onPress={submit} />
        </View>
      }
    >
      <Card>
        <CardTitle text="工作考评打分" />
        {categories.map(([label, field]) => (
          <View key={field} style={styles.line}>
            <View style={styles.label}>
              {[...label].map((letter) => (
                <Text key={letter} style={text.body}>
                  {letter}
                </Text>
              ))}
            </View>
            <Stars
              size={22}
              score={values[field]}
              onChange={(score) => enter({ [field]: score })}
            />
            <Text style={[text.note, styles.word]} numberOfLines={1}>
              {words[values[field] - 1]}
            </Text>
          </View>
        ))}
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.line, styles.warningLine]}
          onPress={() => setChoosing(true)}
        >
          <Icon iconCode={glyphs.alarm} style={styles.alarm} />
          <Text style={text.body}>警示信息</Text>
          <Text style={[text.body, styles.warning]}>{shortened(namesOf(warnings), 10)}</Text>
          <RowArrow />
        </TouchableOpacity>
      </Card>
      <Card>
        <CardTitle text="备注内容" />
        <MultilineBox
          hasCounter
          maxLength={200}
          placeholder="可填写该家政员的考试评价,家政员信息备注,面试情况,家政员近况等内容"
          value={values.content}
          onTextChange={(content) => enter({ content })}
        />
        <NotePhotos photos={values.photos} hold={hold} enter={enter} />
      </Card>
      <CommentWarningPicker
        visible={isChoosing}
        selectedList={warnings}
        onSelected={(chosen) => enter({ warnings: chosen })}
        onOk={closeWarnings}
        cancel={closeWarnings}
      />
    </FormPage>
  );
}

const { text, space, height, background, colours } = viewStyle;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: height.bar },
  label: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: 60,
    marginRight: space.edge,
  },
  word: { marginLeft: 'auto' },
  warningLine: { ...StyleSheet.flatten(viewStyle.style.borderTop), marginBottom: -space.gap },
  alarm: { marginRight: space.line, fontSize: 18, color: colours.alarm },
  warning: { flex: 1, marginHorizontal: space.gap, textAlign: 'right', color: colours.alarm },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.wide,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap + viewStyle.bottomSafeHeight,
    backgroundColor: background.white,
  },
  submit: { flex: 1 },
});
