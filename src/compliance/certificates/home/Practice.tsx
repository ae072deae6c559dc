/*
 * Lists the courses of the chosen agency, each with a button to open its questions and one to
 * share them. The catalogue comes from the parent and runs through `useAgency`, which keeps the
 * agency and gives its courses. No course is chosen here, as the buttons of a row act on that
 * row's own course. Opening leads to `ExamineExercise`, which gets its course through the route.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Card, CardTitle } from '../../../kit/Card';
import { Line } from '../../../kit/Line';
import { Loaded } from '../../../kit/loading/Loaded';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Load } from '../../../kit/loading/useLoad';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { ExamCatalogue } from '../records';
import { handleShareClick } from '../sharePages';
import { useAgency } from '../useAgency';
import { NameChips } from './NameChips';

interface PracticeProps {
  navigation: Navigation;
  catalogue: Load<ExamCatalogue>;
}

/** The questions of each course, to look at or to hand on to its students. */
export function Practice({ navigation, catalogue }: PracticeProps) {
  // Called outside `Loaded`, since hooks must run at each render, also while the catalogue has no
  // value yet.
  const { agency, chooseAgency, courses, lack } = useAgency(catalogue.value);
  // The notice stands outside both `Loaded` and the scroll view, so it is there during loading and
  // stays in place while the courses scroll.
  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.notice}>题库仅供考前练习，可分享给学员在手机上答题。</Text>
      <Loaded from={catalogue} isEmpty={({ organization }) => !organization.length}>
        {({ organization }) => (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Card>
              <CardTitle text="发证机构" />
              <NameChips named={organization} chosen={agency} onChoose={chooseAgency} />
            </Card>
            <Card>
              <CardTitle text="课程" />
              {!courses.length && <Text style={text.hint}>{lack}</Text>}
              {courses.map(({ id: certId, name }, index) => {
                // Both buttons pass this same object, so the opened and the shared course can't
                // differ. A missing name becomes an empty text, because the exercise screen puts
                // `certName` straight into its heading.
                const course = { certId, certName: name ?? '' };
                return (
                  <View key={certId}>
                    {index > 0 && <Line />}
                    <View style={styles.course}>
                      <Text style={styles.name}>{name}</Text>
                      <Button
                        outlined
                        size="small"
                        title="详情"
                        onPress={() => pageTool.navigate(navigation, 'ExamineExercise', course)}
                      />
                      <Button
                        outlined
                        size="small"
                        title="分享"
                        onPress={() => void handleShareClick(navigation, course)}
                      />
                    </View>
                  </View>
                );
              })}
            </Card>
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

const { text, space, height, font, background } = viewStyle;

/**
 * `content` adds the bottom safe height because the scroll view reaches the end of the page;
 * without it the last course could lie under the system's bar. The least height of `course` keeps
 * rows even, and `flex: 1` on the name pushes the buttons to the right edge.
 */
const styles = StyleSheet.create({
  notice: {
    ...text.body,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    color: font.color.hint,
    backgroundColor: background.hint,
  },
  content: { paddingBottom: space.wide + viewStyle.bottomSafeHeight },
  course: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    minHeight: height.listRow,
  },
  name: { ...text.body, flex: 1 },
});
