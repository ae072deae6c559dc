/*
 * Shows one course with its tabs and, by the route's type, the actions of a seller or a buyer. The
 * course itself decides whether the page appears; score, settings, recommendations and comment
 * count load beside it and fill in when they arrive. `tab` steers the content and the foot alike.
 * A purchase writes the bought record back into `detail`, from which the foot and the lesson check
 * both read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Loaded } from '../../../kit/loading/Loaded';
import { loadMissing, useLoad } from '../../../kit/loading/useLoad';
import { useTimeOnScreen, wholeSeconds } from '../../../kit/time/useTimeOnScreen';
import { viewStyle } from '../../../look/viewStyle';
import { isMarked, isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { umeng } from '../../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryCourseConfig } from '../../api';
import { queryCourse } from '../../course-page/api';
import { CourseDetailTabs, lessonsTab } from '../../course-page/CourseDetailTabs';
import { CourseHead } from '../../course-page/CourseHead';
import { CoursePage } from '../../course-page/CoursePage';
import type { WatchedLesson } from '../../course-page/lessonTexts';
import { revenueText } from '../../course-page/revenueText';
import { ClassCellType } from '../../enums';
import { queryOwnersCourse } from '../../owners-classroom/api';
import { BOUGHT, useCoursePurchase } from '../../owners-classroom/useCoursePurchase';
import type { CourseRecord } from '../../records';
import { showCertificates } from '../../showCertificates';
import { countComments, queryAverageScore, queryRecommended } from '../api';
import { CourseFoot } from './CourseFoot';
import { Recommended } from './Recommended';

/**
 * Positions in the array that `tabs` builds; a tab put in before them shifts both numbers.
 */
const LESSONS = 1;
/**
 * Owners get no such tab, so this index isn't reached on their page.
 */
const COMMENTS = 2;

/** One course: for the company to sell, or to buy for its owner. */
export function RecordClassDetail({ navigation, route }: ScreenProps<'RecordClassDetail'>) {
  // Without a type the page is the seller's. `source` serves the usage record alone.
  const { id, type = ClassCellType.class_list, source = '' } = route.params;
  const isOwners = type === ClassCellType.commercial_College;
  // Tells how the page was opened, not whether the course is on the shelf. Other types leave both
  // this and `isOwners` false; they get the comments tab but no foot on the other tabs.
  const isSold = type === ClassCellType.class_list;
  const [tab, setTab] = useState(0);

  // The two audiences have separate requests, so `isOwners` belongs to the keys as well as the id.
  const detail = useLoad(
    () => (isOwners ? queryOwnersCourse(id) : queryCourse(id)),
    [isOwners, id],
    { loading: '' },
  );
  const score = useLoad(queryAverageScore, [id], { quiet: true, onlyAfterChange: true });
  // Not tied to a course, so it has no keys. It feeds the revenue text and goes along to the price
  // page.
  const config = useLoad(queryCourseConfig);
  const recommended = useLoad(queryRecommended, [id], { quiet: true, onlyAfterChange: true });
  const count = useLoad(countComments, [id], { quiet: true, onlyAfterChange: true });
  // Undefined until loaded, hence the `?.` in `watch`; the render below gets a present record as
  // `shown`.
  const course = detail.value;
  /** After a failure the course comes back with all that belongs to it. */
  const retry = () => loadMissing(detail, score, config, recommended, count);
  // `BOUGHT` is spread last so that its fields win over those of the record handed in.
  const { checkBalanceAndBuy, payPanel } = useCoursePurchase(navigation, (bought) =>
    detail.setValue({ ...bought, ...BOUGHT }),
  );
  useTimeOnScreen('courseDetailView', (seconds) => ({
    ...wholeSeconds(seconds),
    courseId: id,
    type: source,
  }));

  // Opens a lesson or says why it can't be opened. The owner is held back when the course isn't
  // bought and the lesson has `free` 2; elsewhere the lesson's own lock decides. With `isBuy` 0, a
  // lesson whose `free` is 1 still opens for the owner.
  function watch(lesson: WatchedLesson) {
    if (isOwners && isSame(course?.isBuy, 0) && isSame(lesson.free, 2)) {
      MessageTips.showTips('请购买课程后学习哦');
    } else if (!isOwners && isMarked(lesson.isLock)) {
      MessageTips.showTips('付费课程免费观看的体验期已结束,您可以继续转发获得权益');
    } else {
      pageTool.navigate(navigation, 'RecordClassWatch', lesson);
    }
  }

  // The order has to match `LESSONS` and `COMMENTS`. A count of 12 gives 课程评价(12); null, undefined
  // and 0 all leave the number out, since `Number` makes them 0 or NaN.
  const tabs = (shown: CourseRecord) => [
    '课程简介',
    lessonsTab(shown),
    ...(isOwners ? [] : [Number(count.value) ? `课程评价(${count.value})` : '课程评价']),
  ];

  // The first case that fits wins: the comments tab has its own button, then an unbought course
  // offers the purchase to an owner, then the seller gets the full row. What remains has no foot.
  function foot(shown: CourseRecord) {
    if (tab === COMMENTS) {
      // Takes the id from the route, the same one that the comment count is loaded with.
      const comment = () => pageTool.navigate(navigation, 'PublishComments', { courseId: id });
      return <PublicPageBtn needWhiteBg btnConfig={[{ text: '发表评价', click: comment }]} />;
    }
    if (isOwners && isSame(shown.isBuy, 0)) {
      const buy = {
        text: '立即购买',
        btnStyle: styles.orange,
        click: () => checkBalanceAndBuy(shown),
      };
      return <PublicPageBtn needWhiteBg btnConfig={[buy]} />;
    }
    // Reached by an owner who has bought the course too, as `isSold` is false on that page.
    if (!isSold) return null;
    return (
      <CourseFoot
        course={shown}
        onPrice={() => {
          // Passes the loaded record, so the price page can show prices and bounds before its own
          // load ends. Null settings become undefined for the optional parameter.
          pageTool.navigate(navigation, 'RecordClassPrice', {
            detail: shown,
            referralInfo: config.value ?? undefined,
          });
          umeng.onEventWithMap('adjustPriceClick', {});
        }}
        onReport={() =>
          pageTool.navigate(navigation, 'StudentCertificate', { courseId: id, loadSubmitState: 0 })
        }
        onStudents={() => {
          // The student page draws its header from this record and doesn't load the course again.
          pageTool.navigate(navigation, 'RecordClassStudent', { detail: shown });
          umeng.onEventWithMap('studentClick', {});
        }}
        onShelf={() => pageTool.navigate(navigation, 'RecordClassManager')}
        onPromote={() =>
          pageTool.navigate(navigation, 'RecordClassAdvertising', {
            id,
            title: shown.name ?? undefined,
            subTitle: shown.subTitle ?? undefined,
            coverUrl: shown.coverUrl ?? undefined,
            fromSource: '3',
          })
        }
      />
    );
  }

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={{ ...detail, load: retry }}>
        {(shown) => (
          <>
            <CoursePage
              tabArray={tabs(shown)}
              tabIndex={tab}
              onTabChange={setTab}
              head={
                <CourseHead
                  course={shown}
                  score={score.value}
                  revenue={
                    isSold && isSame(shown.saleMode, 2)
                      ? revenueText(shown, config.value)
                      : undefined
                  }
                  onCertificates={() => showCertificates(navigation, shown.certs, '温馨提示')}
                />
              }
            >
              <CourseDetailTabs
                hideTab
                type="record"
                infos={shown}
                tabIndex={tab}
                onWatch={watch}
              />
              {tab === LESSONS && !!recommended.value?.length && (
                <Recommended
                  courses={recommended.value}
                  type={
                    isOwners
                      ? ClassCellType.commercial_college_recommend
                      : ClassCellType.detail_recommend
                  }
                  onOpen={(other) =>
                    pageTool.push(navigation, 'RecordClassDetail', { id: other.id, type })
                  }
                />
              )}
            </CoursePage>
            {foot(shown)}
          </>
        )}
      </Loaded>
      {payPanel}
    </View>
  );
}

/**
 * Sets the purchase button apart from the comment button, which keeps the default colour.
 */
const styles = StyleSheet.create({
  orange: { backgroundColor: viewStyle.background.orange },
});
