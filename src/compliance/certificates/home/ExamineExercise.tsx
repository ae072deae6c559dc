/*
 * Pages through the practice questions of one course and marks the right answers from the start;
 * nothing is answered or scored. The questions are loaded for the `certId` of the route together
 * with the company's id. `index` is the only state of the screen's own: question, progress bar,
 * counter and the look of the next button all follow from it. The header button shares the same
 * course.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Icon } from '../../../look/Icon';
import { Loaded } from '../../../kit/loading/Loaded';
import { Text } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useHeaderButton } from '../../../kit/bars/useHeaderButton';
import { useLoad } from '../../../kit/loading/useLoad';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { appTool } from '../../../services/publicTool/appTool';
import { queryQuestions } from '../api';
import { handleShareClick } from '../sharePages';
import { answerText, isRight } from './answers';

const shareButton = { glyph: glyphs.headerShare, label: '分享' };

/** The questions of a course one by one, with their right answers. */
export function ExamineExercise({ navigation, route }: ScreenProps<'ExamineExercise'>) {
  const { certId, certName } = route.params;
  // Another bank at a return would take away the question at hand.
  const questions = useLoad(
    async () => {
      // The company's id has to be there first, as the question bank is asked for by course and
      // company. If either call fails, the whole load fails.
      const { companyId } = await appTool.getShopInfo();
      return queryQuestions(certId, companyId);
    },
    [certId],
    { once: true },
  );
  // Zero-based, while the reader sees it counted from 1.
  const [index, setIndex] = useState(0);

  // Takes the same id and name as the share button of a course in `Practice`, so both hand on the
  // same thing.
  useHeaderButton(
    navigation,
    shareButton,
    font.color.c333,
    () => void handleShareClick(navigation, { certId, certName }),
  );

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={questions} isEmpty={({ length }) => !length}>
        {(all) => {
          // The `!` rests on two rules: an empty list is caught by `isEmpty`, and both buttons
          // keep `index` within the list. With 4 questions, next at index 3 gives min(4, 3) = 3,
          // and previous at index 0 gives max(-1, 0) = 0.
          const { title, answerList, rightChoices } = all[index]!;
          // The last question gives the bar a frame in the main colour and fades the next button,
          // which can still be pressed but stays where it is. The bar counts the question at hand
          // as done: index 1 of 4 fills 50% and the counter reads 2/4, so the last one fills it
          // wholly.
          const isLast = index === all.length - 1;
          return (
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
              <Text style={styles.heading}>{certName}练习试题以及答案</Text>
              <View style={[styles.bar, isLast && styles.fullBar]}>
                <View style={[styles.done, { width: `${((index + 1) / all.length) * 100}%` }]} />
              </View>
              <Text style={styles.count}>
                {index + 1}/{all.length}
              </Text>
              <View style={styles.question}>
                <Text style={text.row}>{`${index + 1}、${title ?? ''}`}</Text>
                {answerList?.map((answer, place) => {
                  // One value drives the icon, its colour and the `selected` state for screen
                  // readers, so what is seen and what is read out agree.
                  const isMarked = isRight(answer, rightChoices);
                  return (
                    <View
                      key={place}
                      accessible
                      accessibilityState={{ selected: isMarked }}
                      style={styles.answer}
                    >
                      <Icon
                        iconCode={isMarked ? glyphs.markTick : glyphs.circle}
                        style={[styles.mark, isMarked && styles.right]}
                      />
                      <Text style={styles.text}>{answerText(answer)}</Text>
                    </View>
                  );
                })}
              </View>
              <View style={styles.buttons}>
                <Button
                  outlined
                  size="form"
                  title="上一题"
                  color={font.color.c999}
                  style={styles.button}
                  onPress={() => setIndex(Math.max(index - 1, 0))}
                />
                <Button
                  size="form"
                  title="下一题"
                  style={[styles.button, isLast && styles.faded]}
                  onPress={() => setIndex(Math.min(index + 1, all.length - 1))}
                />
              </View>
            </ScrollView>
          );
        }}
      </Loaded>
    </View>
  );
}

const { text, space, grey, font } = viewStyle;
/**
 * Half of it is the corner radius, which makes the ends round; `overflow: 'hidden'` on the bar
 * cuts the square fill to that shape.
 */
const BAR = 16;

/**
 * The least height of `question` keeps the buttons below in one place while short questions
 * change; a longer one pushes them down and the page scrolls.
 */
const styles = StyleSheet.create({
  heading: { ...text.body, marginBottom: space.edge, textAlign: 'center', color: font.color.c666 },
  content: { padding: space.edge },
  bar: {
    height: BAR,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: BAR / 2,
    borderColor: grey.frame,
  },
  fullBar: { borderColor: font.color.main },
  done: { height: '100%', backgroundColor: font.color.main },
  count: { ...text.body, marginVertical: space.gap, textAlign: 'center' },
  question: { minHeight: 270, rowGap: space.edge },
  answer: { flexDirection: 'row', columnGap: space.gap },
  mark: { fontSize: 18, lineHeight: 24, color: grey.frame },
  right: { color: font.color.main },
  text: { ...text.row, flex: 1 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    columnGap: space.wide,
    marginTop: space.wide,
  },
  button: { width: 128 },
  faded: { opacity: 0.3 },
});
