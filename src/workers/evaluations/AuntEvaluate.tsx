import { useCallback, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { MultilineBox } from '../../kit/form/items/MultilineBox';
import { Icon } from '../../kit/Icon';
import { WhyEmpty } from '../../kit/Loaded';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { Stars } from '../../kit/Stars';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useLeaveIf } from '../../kit/useLeaveIf';
import { useLoad } from '../../kit/useLoad';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../services/useSend';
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

const cut = (text: string) => (text.length > 10 ? `${text.slice(0, 10)}...` : text);

/** A note by the company's staff about a worker. */
export function AuntEvaluate({ navigation, route }: ScreenProps<'AuntEvaluate'>) {
  const { auntId, callBack } = route.params;
  // Only that her record can be read matters.
  const worker = useLoad(useCallback(() => queryAunt(auntId).then(() => true), [auntId]));
  // A pull that fails must not take away what was typed.
  useLeaveIf(navigation, !worker.value && worker.state === 'failed');
  const [scores, setScores] = useState({
    skillScore: 5,
    workAttitudeScore: 5,
    responsibilityScore: 5,
    moralStandingScore: 5,
  });
  const [warnings, setWarnings] = useState<CommentWarning[]>([]);
  const [isChoosing, setChoosing] = useState(false);
  const [content, setContent] = useState('');
  const [photos, setPhotos] = useState<string[]>([]);
  const [isShown, setShown] = useState(false);
  const warning = warnings.map(({ name }) => name).join(',');
  const closeWarnings = () => setChoosing(false);

  const { send: submit, hold } = useSend(
    () =>
      addComment({
        auntId,
        content,
        imgUrls: photos.join(','),
        ...scores,
        warning,
        displayFlag: isShown ? 1 : 0,
      }),
    { loading: '提交中...', done: '评价成功' },
    () => {
      leaveWhenShown(navigation, 0);
      callBack?.();
    },
  );

  if (!worker.value) {
    return (
      <View style={styles.page}>
        <WhyEmpty from={worker} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <RefreshControl refreshing={worker.state === 'loading'} onRefresh={worker.load} />
        }
      >
        <View style={styles.card}>
          <Text style={styles.title}>工作考评打分</Text>
          {categories.map(([label, field]) => (
            <View key={field} style={styles.line}>
              <View style={styles.label}>
                {[...label].map((letter) => (
                  <Text key={letter} style={styles.text}>
                    {letter}
                  </Text>
                ))}
              </View>
              <Stars
                size={22}
                score={scores[field]}
                onChange={(score) => setScores({ ...scores, [field]: score })}
              />
              <Text style={styles.word} numberOfLines={1}>
                {words[scores[field] - 1]}
              </Text>
            </View>
          ))}
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.line, styles.warningLine]}
            onPress={() => setChoosing(true)}
          >
            <Icon iconCode={glyphs.alarm} style={styles.alarm} />
            <Text style={styles.text}>警示信息</Text>
            <Text style={styles.warning}>{cut(warning)}</Text>
            <Icon iconCode={glyphs.arrow} style={styles.arrow} />
          </TouchableOpacity>
        </View>
        <View style={styles.card}>
          <Text style={styles.title}>备注内容</Text>
          <MultilineBox
            hasCounter
            maxLength={200}
            placeholder="可填写该家政员的考试评价,家政员信息备注,面试情况,家政员近况等内容"
            value={content}
            onTextChange={setContent}
          />
          <NotePhotos photos={photos} hold={hold} onChange={setPhotos} />
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <SingleChooseBtn
          title="简历上是否显示"
          fontSize={14}
          checked={isShown}
          click={() => setShown(!isShown)}
        />
        <SubmitButton title="提交评价  " style={styles.submit} onPress={submit} />
      </View>
      <CommentWarningPicker
        visible={isChoosing}
        selectedList={warnings}
        onSelected={setWarnings}
        onOk={closeWarnings}
        cancel={closeWarnings}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  title: { marginBottom: 8, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  label: { width: 64, marginRight: 10, flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 15, color: '#333333' },
  word: { marginLeft: 'auto', fontSize: 14, color: '#999999' },
  warningLine: { marginTop: 4, ...StyleSheet.flatten(viewStyle.style.borderTop) },
  alarm: { marginRight: 6, fontSize: 18, color: '#E80D0D' },
  warning: { flex: 1, marginLeft: 12, textAlign: 'right', fontSize: 14, color: '#E80D0D' },
  arrow: { marginLeft: 4, fontSize: 16, color: '#CCCCCC' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 10,
    paddingBottom: 10 + viewStyle.bottomSafeHeight,
    backgroundColor: '#FFFFFF',
  },
  submit: { flex: 1, marginLeft: 20, height: 44 },
});
