/*
 * Draws an exam order as a card: agency, title and state on top, then a row for each student with
 * photo, name, ID number and result. The order's state comes from `stateConfig` and the student's
 * from `examResult`, so the students of one order can show different results. The card keeps no
 * state, and a press on it opens the detail page by the order's id.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Line } from '../../../kit/Line';
import { Image, Text } from '../../../look/primitives';
import { resized } from '../../../look/pictures';
import { RowArrow } from '../../../kit/RowArrow';
import { StateTag } from '../../../kit/StateTag';
import { viewStyle } from '../../../look/viewStyle';
import { stateConfig } from '../orderStates';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { ExamOrderRecord } from '../records';
import { examResult } from './examResult';

interface ExamOrderCardProps {
  order: ExamOrderRecord;
  navigation: Navigation;
}

/** One order, and how the exam of each student went. */
export function ExamOrderCard({ order, navigation }: ExamOrderCardProps) {
  // A missing agency or title becomes an empty text, so the heading never reads "undefined":
  // agency A with title B gives "A：B(高级)". An order without `applyForAunts` shows its heading
  // alone. Lines stand between students only, two for three of them.
  return (
    <Card onPress={() => pageTool.navigate(navigation, 'ExamineDetail', { id: order.id })}>
      <CardTitle lines={2} text={`${order.certAgencyName ?? ''}：${order.title ?? ''}(高级)`}>
        <StateTag {...stateConfig(order.certOrderSate)} />
        <RowArrow />
      </CardTitle>
      {order.applyForAunts?.map((student, index) => {
        // Worked out once per student, as the text and its colour must belong together.
        const result = examResult(student);
        return (
          <View key={student.id ?? index}>
            {index > 0 && <Line />}
            <View style={styles.student}>
              <Image
                source={{ uri: resized(viewStyle.getDefaultAuntAvater(student.paperworkImgUrl)) }}
                style={styles.photo}
              />
              <View style={styles.texts}>
                <View style={styles.line}>
                  <Text numberOfLines={1} style={styles.name}>
                    {student.name}
                  </Text>
                  <Text style={[text.body, { color: result.color }]}>{result.text}</Text>
                </View>
                <Text style={text.note}>{student.idCard}</Text>
              </View>
            </View>
          </View>
        );
      })}
    </Card>
  );
}

const { text, space, radius, grey } = viewStyle;
/**
 * Width and height share it, which keeps the photo square.
 */
const PHOTO = 48;

const styles = StyleSheet.create({
  student: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingVertical: space.gap,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1 },
  line: { flexDirection: 'row', columnGap: space.gap },
  name: { ...text.body, flex: 1 },
});
