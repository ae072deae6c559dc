/*
 * Chooses what stands under the head of a course: introduction, catalogue or comments. The page
 * owns the tab and passes it in; the loads and the folds live here, above the parts, so they are
 * kept while the parts change. The kind of course then decides between the live, package and
 * chapter forms.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { COURSE_TYPE_PACKAGE } from '../enums';
import type { CourseRecord } from '../records';
import { queryComments, queryPackage } from './api';
import { ChapterList, LiveLessonList, PackageList, useFolds } from './Catalogue';
import { CourseComments } from './CourseComments';
import { CourseIntroduction, LiveIntroduction } from './CourseIntroduction';
import { CourseTabBar } from './CourseTabBar';
import type { WatchedLesson } from './lessonTexts';

interface CourseDetailTabsProps {
  type: 'live' | 'record';
  infos?: CourseRecord | null;
  /** 0 introduction, 1 catalogue, else comments */
  tabIndex?: number;
  /** The page has a bar of its own. */
  hideTab?: boolean;
  onTabChange?: (index: number) => void;
  /** The page decides whether the lesson may be played. */
  onWatch?: (lesson: WatchedLesson) => void;
  /** Of the introduction of a live course. */
  onEdit?: () => void;
}

/**
 * Null, undefined and 0 all read 目录(0课时), which is also the title while no course is there yet.
 */
export const lessonsTab = ({ lessonCount }: Pick<CourseRecord, 'lessonCount'>) =>
  `目录(${lessonCount || 0}课时)`;

/**
 * Shared by both loads and made once, outside the component, so its identity stays the same
 * between renders.
 */
const resting = { quiet: true, onlyAfterChange: true };

/** The introduction, the lessons or the comments of a course. */
export function CourseDetailTabs({
  type,
  infos,
  tabIndex = 0,
  hideTab = false,
  onTabChange,
  onWatch,
  onEdit,
}: CourseDetailTabsProps) {
  const isPackage = isSame(infos?.type, COURSE_TYPE_PACKAGE);
  const id = infos?.id;
  const comments = useLoad(queryComments, id && [id], resting);
  // The arguments are a list only for a package that has an id. For any other course a falsy value
  // stands in their place, as there are no bundled courses to ask for.
  const courses = useLoad(queryPackage, isPackage && id && [id], resting);
  // Held here and not in the lists, as those unmount when the tab changes; rows the user unfolded
  // are still open on return.
  const folds = useFolds();

  // Called only once infos is there, so the parts need not allow for a missing course.
  function part(course: CourseRecord) {
    const isLive = type === 'live';
    if (tabIndex === 0) {
      return isLive ? (
        <LiveIntroduction introduction={course.introduction} onEdit={onEdit} />
      ) : (
        <CourseIntroduction course={course} />
      );
    }
    // Comments are settled before the kind of course is looked at, so live and recorded courses
    // share them. Below this line the tab is 1, the catalogue.
    if (tabIndex !== 1) return <CourseComments from={comments} />;
    // Live comes before package: a live course shows its live lessons whatever its record type
    // says.
    if (isLive) return <LiveLessonList course={course} onWatch={onWatch} />;
    return isPackage ? (
      <PackageList from={courses} folds={folds} />
    ) : (
      <ChapterList course={course} folds={folds} onWatch={onWatch} />
    );
  }

  return (
    <View style={styles.tabs}>
      {!hideTab && (
        <CourseTabBar
          tabStyle="average"
          tabArray={['课程简介', lessonsTab(infos ?? {})]}
          tabIndex={tabIndex}
          onTabChange={onTabChange}
        />
      )}
      {infos && part(infos)}
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: viewStyle.background.white } });
