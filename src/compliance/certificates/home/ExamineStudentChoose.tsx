/*
 * Shows the students of an exam order and lets them be added or removed. The list belongs to the
 * parent: this component never changes it in place but passes a new array to `onChange`. Adding
 * goes through the `ChooseAunt` screen and its callback, removing through a press on the student's
 * row.
 */
import { StyleSheet } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { InsuredPersonItem } from '../../insurance/InsuredPersonItem';
import type { ChosenAunt } from '../../../shared/worker/records';

/** A worker who is to take the exam; `insuredNo` is her ID number. */
export type ExamApplicant = Pick<
  ChosenAunt,
  'auntId' | 'auntHeadPhoto' | 'insuredNo' | 'insuredMobile' | 'insuredName'
>;

interface ExamineStudentChooseProps {
  navigation: Navigation;
  studentList: ExamApplicant[];
  onChange: (studentList: ExamApplicant[]) => void;
}

/** Who takes the exam. */
export function ExamineStudentChoose({
  navigation,
  studentList,
  onChange,
}: ExamineStudentChooseProps) {
  // Those already in the list go along as `auntList`.
  const choose = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: true,
      needCheckMobile: true,
      auntList: studentList,
      needSearchMatchResultHint: false,
      // What comes back is added behind the present students: two in the list and one chosen make
      // three. It must hold new people only, because `insuredNo` is the key of a row and also what
      // removal goes by. The five fields are copied one by one, so nothing else of the chooser's
      // record gets into the order.
      callBack: (chosen) =>
        onChange([
          ...studentList,
          ...chosen.map(({ auntId, auntHeadPhoto, insuredNo, insuredMobile, insuredName }) => ({
            auntId,
            auntHeadPhoto,
            insuredNo,
            insuredMobile,
            insuredName,
          })),
        ]),
    });
  // One button for two places: in the card's title while the list is empty, below the rows once it
  // isn't. The two conditions exclude each other, so it shows once. `hitSlop` widens the touch
  // area from 32 to 44.
  const add = (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="添加学员"
      hitSlop={6}
      style={styles.add}
      onPress={choose}
    >
      <Icon iconCode={glyphs.plus} style={styles.plus} />
    </TouchableOpacity>
  );
  return (
    <Card>
      <CardTitle text="学员">{!studentList.length && add}</CardTitle>
      {studentList.map((student, index) => (
        <InsuredPersonItem
          key={student.insuredNo}
          index={index}
          aunt={student}
          onPress={() =>
            onChange(studentList.filter(({ insuredNo }) => insuredNo !== student.insuredNo))
          }
        />
      ))}
      {studentList.length > 0 && add}
    </Card>
  );
}

const { space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    width: 32,
    height: 32,
    marginTop: space.line,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: font.color.main,
  },
  plus: { fontSize: 16, color: font.color.main },
});
