/*
 * Draws the top of a live course: the cover with the state of the broadcast on it, and below it
 * the name, the price and the number of lessons. The state picks the caption, the countdown and
 * the buttons together. Nothing is started or stopped here; the taps go to onStart and onStop,
 * which the screen supplies.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import { isFree } from '../coursePrice';
import type { CourseRecord } from '../records';
import { LiveCountdown } from './LiveCountdown';
import { currentLesson, ENDED, ON_AIR, WAITING } from './liveStates';

interface LiveHeadProps {
  course: CourseRecord;
  /**
   * Called for a first start and also for going back on air after the teacher has left, so it has
   * to cope with a broadcast that is already running.
   */
  onStart: () => void;
  onStop: () => void;
}

/**
 * A state outside this table finds no caption, and none of the buttons match it either.
 */
const captions: Record<number, string> = {
  [WAITING]: '直播倒计时',
  [ON_AIR]: '讲师离开',
  [ENDED]: '全部直播课程已结束',
};

/** A live course with what its teacher can do now. */
export function LiveHead({ course, onStart, onStop }: LiveHeadProps) {
  const { coverUrl, name, salePrice, marketPrice, lessonCount } = course;
  // The comparisons below are strict, so a state sent as the text "1" has to become the number 1
  // first. A missing state counts as waiting.
  const state = Number(course.liveState ?? WAITING);
  // Waiting shows the countdown to the current lesson and a start button, on air offers to
  // continue or to end, and ended leaves just the caption. The cover falls back with ||, so a
  // blank address gets the substitute picture as well as a missing one. A free course shows
  // neither price, and a missing lesson count reads as 0.
  return (
    <View style={styles.head}>
      <View style={styles.cover}>
        <Image
          source={{ uri: coverUrl || viewStyle.image.imageError }}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.shade} />
        <Text style={styles.caption}>{captions[state]}</Text>
        {state === WAITING && <LiveCountdown beginTime={currentLesson(course)?.beginTime} />}
        <View style={styles.buttons}>
          {state === WAITING && <Button title="开始直播" style={styles.orange} onPress={onStart} />}
          {state === ON_AIR && (
            <>
              <Button title="继续直播" style={styles.orange} onPress={onStart} />
              <Button outlined title="结束直播" color={font.color.white} onPress={onStop} />
            </>
          )}
        </View>
      </View>
      <View style={styles.block}>
        <View style={styles.line}>
          <Text style={styles.live}>直播</Text>
          <Text style={[text.page, styles.name]}>{name}</Text>
        </View>
        <View style={styles.line}>
          {isFree(course) ? (
            <Text style={[styles.price, styles.free]}>免费</Text>
          ) : (
            <>
              <Text style={styles.price}>{yuanOf(salePrice)}元</Text>
              <Text style={styles.market}>原价{yuanOf(marketPrice)}元</Text>
            </>
          )}
          <Text style={styles.lessons}>{lessonCount ?? 0}个直播课时</Text>
        </View>
      </View>
    </View>
  );
}

const { text, space, radius, font, colours, background } = viewStyle;

/**
 * The shade fills the cover and is drawn after the picture but before the caption and buttons,
 * which keeps white text legible on a bright cover. The automatic left margin of the lesson count
 * pushes it to the right end of its line, whatever the width of the price.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: background.white },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: space.edge,
    aspectRatio: 16 / 9,
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: background.black_0_6 },
  caption: { ...text.title, color: font.color.white },
  buttons: { flexDirection: 'row', columnGap: space.edge },
  orange: { backgroundColor: background.orange },
  block: { rowGap: space.gap, padding: space.edge },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  live: {
    ...text.tag,
    paddingHorizontal: space.line,
    overflow: 'hidden',
    borderRadius: radius.tag,
    color: font.color.white,
    backgroundColor: background.orange,
  },
  name: { flex: 1 },
  price: { ...text.figure, color: colours.alarm },
  free: { color: font.color.green },
  market: { ...text.hint, textDecorationLine: 'line-through' },
  lessons: {
    ...text.note,
    marginLeft: 'auto',
    paddingHorizontal: space.gap,
    overflow: 'hidden',
    borderRadius: radius.tag,
    backgroundColor: viewStyle.grey.page,
  },
});
