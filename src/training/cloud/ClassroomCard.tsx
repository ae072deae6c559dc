/*
 * Draws one course in the lists of the cloud classroom and reports each tap to the list through
 * callbacks, keeping no state itself. The tab decides the body: a running course shows its buyers,
 * views and days of practice, the other two tabs show the period on top and the teacher below.
 * Whether the practice is unfolded is held by the list and comes back as a prop, so a tap on the
 * toggle changes nothing until the list renders again.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { FoldToggle } from '../../kit/form/FoldToggle';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { shownValue } from '../../kit/ValueRow';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import type { CloudClassroom } from '../records';
import type { ClassroomTab } from './api';
import { ScheduleTexts } from './ScheduleTexts';
import { followText } from './useClassroomActions';

/**
 * The card hands the whole course back to its callbacks, so a list can pass the same functions to
 * every card instead of making closures per row. The picture callback is the exception: it gets
 * just the url.
 */
interface ClassroomCardProps {
  course: CloudClassroom;
  tab: ClassroomTab;
  isExpanded: boolean;
  onOpen: (course: CloudClassroom) => void;
  /**
   * Asks for a toggle, not for a state: the owner looks up whether the course is open and turns
   * that round.
   */
  onExpand: (course: CloudClassroom) => void;
  onPicture: (url: string) => void;
  onFollow: (course: CloudClassroom) => void;
  onPromote: (course: CloudClassroom) => void;
}

/**
 * Both ends are formatted before they are joined, so 至 stands between two finished texts. The
 * result passes through shownValue last. Both bodies of the card use it, the running one as 培训日期
 * and the others as 开课时间.
 */
const periodOf = ({ startDate, endDate }: CloudClassroom) =>
  shownValue(
    joined(
      [startDate, endDate].map((day) => timeTool.format(day, 'YYYY年MM月DD日')),
      '至',
    ),
  );

/** A course of the cloud classroom: with its practice while it runs, else with its teacher. */
export function ClassroomCard({ course, tab, isExpanded, ...on }: ClassroomCardProps) {
  // Tab 1 leads to Running, tabs 2 and 3 to Teacher. Tab 3 differs twice more: it shows the cover
  // in place of the portrait and has no button for promoting.
  const isRunning = tab === 1;
  return (
    <Card hasButtons style={styles.card} onPress={() => on.onOpen(course)}>
      {!isRunning && (
        <Text style={text.hint}>
          开课时间：{periodOf(course)}(共{course.days ?? '--'}天)
        </Text>
      )}
      <View style={styles.head}>
        <Text style={[text.title, styles.rest]}>{course.name}</Text>
        <RowArrow />
      </View>
      {isRunning ? (
        <Running course={course} isExpanded={isExpanded} onExpand={() => on.onExpand(course)} />
      ) : (
        <Teacher course={course} isOver={tab === 3} onPicture={on.onPicture} />
      )}
      <View style={styles.buttons}>
        <Button outlined hasNumber title={followText(course)} onPress={() => on.onFollow(course)} />
        {tab !== 3 && <Button title="推广招生" onPress={() => on.onPromote(course)} />}
      </View>
    </Card>
  );
}

interface RunningProps {
  course: CloudClassroom;
  isExpanded: boolean;
  onExpand: () => void;
}

/** Of the practice only today's shows, until all of it is wanted. */
function Running({ course, isExpanded, onExpand }: RunningProps) {
  const { buyNum, pageViewPeopleNum, schedules } = course;
  // A missing list counts as empty, which leaves the counts, the period and the toggle. With three
  // days of which the second has isToday 1, the folded card shows that one and the unfolded card
  // all three. The index used as key counts within the filtered days, so key 0 moves from day two
  // to day one on unfolding; that does no harm while ScheduleTexts holds no state.
  const shown = (schedules ?? []).filter(({ isToday }) => isExpanded || isSame(isToday, 1));
  return (
    <>
      <Text style={text.body}>
        学员购买<Text style={styles.count}>{buyNum ?? 0}</Text>人/累计浏览
        <Text style={styles.count}>{pageViewPeopleNum ?? 0}</Text>人
      </Text>
      <Text style={styles.period}>培训日期：{periodOf(course)}</Text>
      {shown.map((schedule, index) => (
        <ScheduleTexts key={index} schedule={schedule} />
      ))}
      <FoldToggle
        isOpen={isExpanded}
        openText="展开"
        textColor={font.color.main}
        arrowColor={font.color.main}
        onPress={onExpand}
      />
    </>
  );
}

interface TeacherProps {
  course: CloudClassroom;
  isOver: boolean;
  onPicture: (url: string) => void;
}

function Teacher({ course, isOver, onPicture }: TeacherProps) {
  const { subTitle, coverUrl, teachHeadPhoto, teachName, teachDesc } = course;
  // Null, undefined and an empty string all count as no picture: the row then shows the error
  // image and cannot be tapped, so the viewer is not opened with a placeholder.
  const picture = isOver ? coverUrl : teachHeadPhoto;
  return (
    <>
      {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
      <View style={styles.teacher}>
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel="查看图片"
          disabled={!picture}
          onPress={() => picture && onPicture(picture)}
        >
          <Image source={{ uri: picture || viewStyle.image.imageError }} style={styles.picture} />
        </TouchableOpacity>
        <View style={styles.rest}>
          <Text style={text.body}>{teachName}</Text>
          <Text style={text.hint}>{teachDesc}</Text>
        </View>
      </View>
    </>
  );
}

/**
 * The components above may use these names because they read them when rendering, after the module
 * has run. The styles below read them at once and must stay below.
 */
const { text, space, radius, font, colours } = viewStyle;

const styles = StyleSheet.create({
  card: { marginTop: space.edge, rowGap: space.gap },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  rest: { flex: 1 },
  count: { color: font.color.main },
  period: { ...text.note, color: colours.alarm },
  subTitle: { ...text.body, color: font.color.c666 },
  teacher: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  picture: { width: 48, height: 48, borderRadius: radius.chip },
  // Long counts take a line of their own.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.gap },
});
