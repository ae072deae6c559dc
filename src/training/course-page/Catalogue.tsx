/*
 * Draws the catalogue of a course in three forms: chapters with their lessons, the courses of a
 * package with their chapters, and the lessons of a live course. The first two fold by row
 * position and take that state from outside through useFolds, so it outlives the list being
 * unmounted. Chapters and live lessons report a tapped lesson through onWatch and play nothing
 * themselves; a package is there to be read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Loaded } from '../../kit/loading/Loaded';
import type { Load } from '../../kit/loading/useLoad';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isMarked, isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { timeTool } from '../../services/publicTool/timeTool';
import type { CourseRecord } from '../records';
import { LessonRow } from './LessonRow';
import { lengthText, type WatchedLesson } from './lessonTexts';

/**
 * Without onWatch the rows still render, and tapping one that could be watched does nothing.
 */
interface CatalogueProps {
  course: CourseRecord;
  onWatch?: (lesson: WatchedLesson) => void;
}

/** Which rows are unfolded: the first one, until the user says otherwise. */
export function useFolds() {
  // Held by position, not by id. Starting from [true], a toggle of row 3 copies the array and sets
  // place 3, leaving 1 and 2 as holes; isOpen turns those into false. The copy is needed because
  // React skips the render when a state setter returns the same array.
  const [open, setOpen] = useState([true]);
  return {
    isOpen: (index: number) => !!open[index],
    toggle: (index: number) =>
      setOpen((held) => Object.assign([...held], { [index]: !held[index] }) as boolean[]),
  };
}
/**
 * Derived from the hook, so the lists accept exactly what it returns.
 */
export type Folds = ReturnType<typeof useFolds>;

/**
 * The glyph shows the present state. It takes no taps itself; the row around it does.
 */
const Fold = ({ isOpen }: { isOpen: boolean }) => (
  <Icon iconCode={isOpen ? glyphs.fold : glyphs.unfold} style={styles.fold} />
);

/** The lessons of a recorded course by chapters. */
export function ChapterList({ course, folds, onWatch }: CatalogueProps & { folds: Folds }) {
  const { chapters, coverUrl } = course;
  // A missing list and an empty one end alike. Past this point there is at least one chapter,
  // though each may still lack lessons, in which case its unfolded row adds nothing.
  if (!chapters?.length) return <ListEmptyView />;
  return chapters.map(({ id, name, lessons }, index) => {
    // Read once per row, so the glyph, the state told to screen readers and the lessons below
    // agree. The lock and the price of a lesson are shown here but do not stop a tap: both travel
    // to onWatch, where the page decides.
    const isOpen = folds.isOpen(index);
    return (
      <View key={id ?? index}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          style={styles.chapter}
          onPress={() => folds.toggle(index)}
        >
          <Fold isOpen={isOpen} />
          <Text style={styles.name}>{name}</Text>
        </TouchableOpacity>
        {isOpen &&
          lessons?.map((lesson, place) => (
            <LessonRow
              key={lesson.id ?? place}
              coverUrl={coverUrl}
              badge={isSame(lesson.free, 1) ? '免费' : '收费'}
              isGreen={isSame(lesson.free, 1)}
              name={lesson.name}
              detail={lengthText(lesson.timeLength)}
              mark={
                <View style={styles.mark}>
                  {isMarked(lesson.isLock) && (
                    <Icon iconCode={glyphs.lock} accessibilityLabel="已锁定" style={styles.lock} />
                  )}
                </View>
              }
              onPress={() =>
                onWatch?.({
                  pageTitle: name ?? undefined,
                  title: lesson.name ?? undefined,
                  url: lesson.videoUrl ?? undefined,
                  isLock: lesson.isLock,
                  free: lesson.free,
                })
              }
            />
          ))}
        <Line inset />
      </View>
    );
  });
}

/** The courses that are sold together. */
export const PackageList = ({ from, folds }: { from: Load<CourseRecord[]>; folds: Folds }) => (
  <Loaded from={from} isEmpty={(courses) => !courses.length}>
    {(courses) =>
      courses.map((course, index) => {
        // An unfolded course lists its chapters as boxes, and these take the place of the line
        // beneath it. Folded courses are parted by a line except after the last: of three folded
        // ones, the first and the second have it.
        const isOpen = folds.isOpen(index);
        return (
          <View key={course.id ?? index}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityState={{ expanded: isOpen }}
              style={styles.course}
              onPress={() => folds.toggle(index)}
            >
              <Image
                source={{ uri: course.coverUrl || viewStyle.image.imageError }}
                style={styles.cover}
              />
              <View style={styles.texts}>
                <Text numberOfLines={1} style={text.title}>
                  {course.name}
                </Text>
                <Text numberOfLines={2} style={text.hint}>
                  {course.subTitle}
                </Text>
                <View style={styles.count}>
                  <Text style={text.note}>{course.lessonCount || 0}课时</Text>
                  <Fold isOpen={isOpen} />
                </View>
              </View>
            </TouchableOpacity>
            {isOpen
              ? course.chapters?.map(({ id, name, lessons }, place) => (
                  <View key={id ?? place} style={styles.box}>
                    <Text style={text.note}>{lessons?.length ?? 0}课时</Text>
                    <Text numberOfLines={1} style={styles.boxName}>
                      {name}
                    </Text>
                  </View>
                ))
              : index < courses.length - 1 && <Line inset />}
          </View>
        );
      })
    }
  </Loaded>
);

/** The lessons of a live course. Those that were given can be watched again. */
export function LiveLessonList({ course, onWatch }: CatalogueProps) {
  // The course's cover stands for each lesson, as the rows use no picture of their own. Where
  // lessons are missing or empty, the heading stays and the empty view follows it.
  const { liveLessons, coverUrl } = course;
  return (
    <>
      <Text style={styles.heading}>直播授课</Text>
      {liveLessons?.map(({ id, name, beginTime, endTime, playbackSliceUrl }, index) => {
        // A lesson with a usable endTime counts as given; the present time plays no part. This one
        // value chooses the badge, the colour, the state and what a tap does.
        const isOver = !!timeTool.epoch(endTime);
        return (
          <LessonRow
            key={id ?? index}
            coverUrl={coverUrl}
            badge={isOver ? '回看' : '未开始'}
            isGreen={isOver}
            name={name}
            detail={timeTool.YYYY_MM_DD_HH_mm_ss(beginTime)}
            state={isOver ? '已结束' : '未开始'}
            onPress={() => {
              // Null becomes undefined for the lesson handed on. It serves twice, as title of the
              // page and of the lesson, since live lessons have no chapter to name the page after.
              const title = name ?? undefined;
              // A given lesson goes to onWatch even where it has no playback url; the url is then
              // undefined and the page has to deal with it. One not yet given shows a tip and does
              // not reach onWatch.
              if (isOver)
                onWatch?.({ pageTitle: title, title, url: playbackSliceUrl ?? undefined });
              else MessageTips.showTips('该直播还未开始');
            }}
          />
        );
      })}
      {!liveLessons?.length && <ListEmptyView />}
    </>
  );
}

/**
 * Must stand above the styles, which spread these texts while the module loads.
 */
const { text, space, radius, font, grey } = viewStyle;

/**
 * The mark keeps its width of 14 whether or not it holds a lock, so the rows line up. The texts of
 * a package course are at least as high as its cover, 80, which pushes the count down to the
 * cover's lower edge.
 */
const styles = StyleSheet.create({
  chapter: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    minHeight: viewStyle.height.bar,
    paddingHorizontal: space.edge,
  },
  fold: { fontSize: 14, color: font.color.c999 },
  name: { ...text.body, flex: 1, fontWeight: 'bold' },
  mark: { width: 14 },
  lock: { fontSize: 14, color: font.color.c999 },
  course: { flexDirection: 'row', columnGap: space.edge, padding: space.edge },
  cover: { width: 140, height: 80, borderRadius: radius.chip },
  texts: { flex: 1, justifyContent: 'space-between', minHeight: 80 },
  count: { flexDirection: 'row', justifyContent: 'space-between' },
  box: {
    flexDirection: 'row',
    columnGap: space.gap,
    marginHorizontal: space.edge,
    marginBottom: space.gap,
    padding: space.gap,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  boxName: { ...text.note, flex: 1, color: font.color.c333 },
  heading: { ...text.title, padding: space.edge },
});
