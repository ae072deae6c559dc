/*
 * Loads one course by its id and lays out its head, its detail tabs and a bar with the profit. The
 * loaded record is shared: useStream works on it and can reload it, while an edited introduction
 * is written into it in place. Starting and stopping a broadcast, editing, sharing and opening the
 * students all begin here, and the child components merely report the taps.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryCourse } from '../course-page/api';
import { CourseDetailTabs } from '../course-page/CourseDetailTabs';
import { coursePage, staffParams } from '../promotion/sharer';
import { shareCourse } from '../promotion/shareCourse';
import type { CourseRecord } from '../records';
import { LiveHead } from './LiveHead';
import { ProfitBar } from './ProfitBar';
import { useIntroductionEditor } from './useIntroductionEditor';
import { useStream } from './useStream';

/** One live course, from which its teacher goes on air. */
export function LiveClassDetail({ navigation, route }: ScreenProps<'LiveClassDetail'>) {
  const { id } = route.params;
  // Held outside Loaded, so the chosen tab does not depend on whether the content below is mounted
  // at the moment.
  const [tab, setTab] = useState(0);
  const detail = useLoad(queryCourse, [id], { loading: '' });
  // Receives undefined until the course has loaded, and the load function so that the course can
  // be fetched again when the broadcast changes.
  const stream = useStream(detail.value, detail.load);
  // Replaces the introduction alone in the loaded record, which shows the new text without another
  // request. While nothing is loaded there is no record to copy, and the step is skipped.
  const editIntroduction = useIntroductionEditor(
    navigation,
    (introduction) => detail.value && detail.setValue({ ...detail.value, introduction }),
  );

  const share = ({ name, coverUrl }: CourseRecord) =>
    shareCourse(navigation, {
      title: name ?? '',
      picture: coverUrl,
      page: `/${coursePage()}`,
      // A function, so staffParams is read when shareCourse calls for the parameters and not when
      // the button is drawn.
      param: () => ({ id, ...staffParams() }),
    });

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={detail}>
        {(course) => (
          <>
            <ScrollView
              style={styles.content}
              contentContainerStyle={styles.end}
              // Android would scroll to the edge of a tapped introduction.
              scrollsChildToFocus={false}
            >
              <LiveHead course={course} onStart={stream.start} onStop={stream.stop} />
              <View style={styles.gap} />
              <CourseDetailTabs
                type="live"
                infos={course}
                tabIndex={tab}
                onTabChange={setTab}
                onEdit={() => void editIntroduction(course)}
                onWatch={(lesson) => {
                  // A lesson with a missing or blank url has no replay to open, so the user gets a
                  // tip and stays here. Otherwise the whole lesson becomes the parameters of the
                  // watching screen.
                  if (lesson.url) pageTool.navigate(navigation, 'RecordClassWatch', lesson);
                  else MessageTips.showTips('没有可观看的回放');
                }}
              />
            </ScrollView>
            <ProfitBar
              course={course}
              onPromote={() => void share(course)}
              onStudents={() =>
                pageTool.navigate(navigation, 'RecordClassStudent', { detail: course })
              }
            />
          </>
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  end: { paddingBottom: viewStyle.space.wide },
  gap: { height: viewStyle.space.gap },
});
