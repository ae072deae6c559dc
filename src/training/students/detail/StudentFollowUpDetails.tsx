/*
 * Shows one student with her details on top and two tabs below, her follow-ups and her purchases,
 * while the footer starts new follow-ups. `useLoad` holds the student, and nearly every action
 * passes through `withStudent`, which loads her again when she is missing instead of acting.
 * Entries go out through `useFollowPanel`, either from its panel or straight from the state
 * chooser. A stored entry puts its state back into the loaded student, from which the card and the
 * footer are drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhiteTabBar } from '../../../kit/bars/WhiteTabBar';
import { PagedSectionList } from '../../../kit/list/PagedSectionList';
import { usePages } from '../../../kit/list/usePages';
import { openSheet } from '../../../kit/pickers/openSheet';
import { useHeaderButton } from '../../../kit/bars/useHeaderButton';
import { useLoad } from '../../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../../kit/bars/useNavigatorBgColor';
import { useOnLeave } from '../../../kit/leaving/useOnLeave';
import { shownValue } from '../../../kit/ValueRow';
import { viewStyle } from '../../../look/viewStyle';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { telTool } from '../../../services/publicTool/telTool';
import { LabelType } from '../../../shared/labels/api';
import { LabelOperationType } from '../../../shared/labels/typedLabel';
import { queryFollowRecords, queryPurchases, queryStudent } from '../api';
import { useFollowPanel } from '../follow/useFollowPanel';
import { followStateOf, followStates } from '../followStates';
import type { FollowRecord, PurchasedCourse, StudentFollowRecord } from '../records';
import { FollowRecordCell } from './FollowRecordCell';
import { PurchasedCourseCell } from './PurchasedCourseCell';
import { StudentFollowFooter } from './StudentFollowFooter';
import { StudentInfoCard } from './StudentInfoCard';

const { main, white, c666 } = viewStyle.font.color;

/**
 * Both drawing functions stand outside the component, so they stay the same from one render to the
 * next.
 */
const drawRecord = (record: FollowRecord) => <FollowRecordCell item={record} />;
const drawCourse = (course: PurchasedCourse) => <PurchasedCourseCell item={course} />;

/** One student of the company's courses, whom the staff follow up. */
export function StudentFollowUpDetails({
  navigation,
  route,
}: ScreenProps<'StudentFollowUpDetails'>) {
  const { id, callback } = route.params;
  const [tab, setTab] = useState(0);
  const loaded = useLoad(queryStudent, [id], { loading: '加载中...' });
  const student = loaded.value;
  const history = { id, pageSize: 10 };
  // Only the tab in view has a query; the other hook is still called, as the order of hooks must
  // not change, but gets undefined.
  const records = usePages(tab === 0 ? history : undefined, queryFollowRecords, { quiet: true });
  const courses = usePages(tab === 1 ? history : undefined, queryPurchases, { quiet: true });

  // Tells the screen that opened this one, if it passed a callback, that it is being left.
  useOnLeave(navigation, () => callback?.());
  // Runs after an entry was stored. Its `followState` is filled in by then, even where the user
  // chose none, so it can be copied into the student without loading her again.
  const follow = useFollowPanel(
    (_, { followState }) => {
      if (student) loaded.setValue({ ...student, followState });
    },
    { id, studentOf: () => student },
  );
  // Carries the state as this screen knows it. Before a change of state is stored, `send` compares
  // it with the student queried anew. No name is given, so the panel shows no caption about whom
  // it is for.
  const followed = { id, followState: student?.followState };

  /**
   * Without the record a form would enter a new student, the labels would lose the old ones, and
   * a follow-up would show the first state in place of the student's.
   */
  const withStudent = (act: (held: StudentFollowRecord) => void) => () =>
    student ? act(student) : loaded.load();
  const edit = withStudent((held) =>
    pageTool.navigate(navigation, 'StudentFollowUpAdd', { student: held }),
  );
  // A student with an `auntId` has a resume to open; without one the form for a new resume starts
  // with her name and phone.
  const openResume = withStudent(({ auntId, studentName, studentPhone }) =>
    auntId
      ? pageTool.navigate(navigation, 'AuntDetail', { id: auntId, goPrePage: true })
      : pageTool.navigate(navigation, 'AuntEdit', {
          name: studentName ?? '',
          phone: studentPhone ?? '',
        }),
  );
  const openLabels = withStudent(({ labels }) =>
    pageTool.navigate(navigation, 'ClueLabel', {
      objectId: id,
      labelType: LabelType.student,
      operationType: LabelOperationType.studentFollowUp,
      labelList: labels?.filter((label) => !!label),
    }),
  );
  // Stores a change of state without opening the panel. The sheet starts at her present state, or
  // at the first one if hers is unknown.
  const chooseState = withStudent((held) =>
    openSheet(followStates, followStateOf(held.followState).value, (followState) => {
      // An entry needs a text, so the change describes itself: choosing value 3 writes "修改状态为已付费".
      const followContent = `修改状态为${followStateOf(followState).text}`;
      void follow.send(followed, { followState, followContent });
    }),
  );
  useNavigatorBgColor(navigation, main, white);
  useHeaderButton(navigation, '编辑', white, edit);

  // Both tabs spread these same props, so the card and the tab bar look alike above either list.
  const list = {
    header: (
      <StudentInfoCard
        student={student}
        onLabelAdd={openLabels}
        onResumeAdd={openResume}
        onPhoneCall={() => void telTool.call(student?.studentPhone, { failed: '无法拨号' })}
        onBelongClick={edit}
      />
    ),
    bar: (
      <WhiteTabBar
        tabs={['跟进记录', '已购课程']}
        activeTab={tab}
        goToPage={setTab}
        tabNormalTextColor={c666}
        tabNormalTextSize={16}
        tabButtonWap={styles.tab}
      />
    ),
    emptyText: '暂无内容',
    // Pulling down renews the student and the list in view; the hidden list is left alone.
    onRefresh: () => {
      loaded.load();
      (tab === 0 ? records : courses).refresh();
    },
    endRoom: viewStyle.space.edge,
  };

  // Both branches put the same component in the same place, so React keeps one list instance when
  // the tab changes, and only its pages and its cell change.
  return (
    <View style={viewStyle.style.page}>
      {tab === 0 ? (
        <PagedSectionList {...list} pages={records} renderItem={drawRecord} />
      ) : (
        <PagedSectionList {...list} pages={courses} renderItem={drawCourse} />
      )}
      <StudentFollowFooter
        stateText={shownValue(student && followStateOf(student.followState).text)}
        onState={chooseState}
        speakMode={follow.speakMode}
        onSpeakMode={follow.setSpeakMode}
        dictation={follow.dictation}
        onWrite={withStudent(() => follow.write(followed))}
      />
      {follow.followPanel}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
