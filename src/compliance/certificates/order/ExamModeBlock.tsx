import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SingleChooseBtn } from '../../../kit/buttons/SingleChooseBtn';
import { Text } from '../../../look/primitives';
import { useLoad } from '../../../kit/loading/useLoad';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import type { Navigation } from '../../../services/navigation/navigation';
import { queryAunts } from '../../../shared/worker/api';
import type { StudentPhotos } from '../api';
import { isEnableOperation, ORDER_STATE_WAIT_PAY } from '../orderStates';
import type { ExamStudent } from '../records';
import { AddPhotoCell } from './AddPhotoCell';
import { ExamQrCardModal, type ExamQrCardHandle } from './ExamQrCardModal';
import { ExamStudentRow } from './ExamStudentRow';
import type { ExamBlockProps } from './ExamTrainingBlock';

interface ExamModeBlockProps extends ExamBlockProps {
  navigation: Navigation;
  saveForOne: (student: ExamStudent, photos: StudentPhotos) => unknown;
}

/** How the exam is taken, and by whom. */
export function ExamModeBlock({
  orderDetail,
  shared,
  navigation,
  saveForAll,
  saveForOne,
  showImages,
}: ExamModeBlockProps) {
  const card = useRef<ExamQrCardHandle>(null);
  const students = orderDetail.applyForAunts ?? [];
  const canChange = isEnableOperation(orderDetail.certOrderSate);
  // Only 0 is offline here: an order that says nothing is examined online.
  const isOffline = isSame(shared.examMode, 0);
  const idList = students.flatMap(({ auntId }) => auntId || []);
  // An order keeps the ID numbers that it was made with, whatever is corrected in a résumé.
  const resumes = useLoad(
    queryAunts,
    isSame(orderDetail.certOrderSate, ORDER_STATE_WAIT_PAY) &&
      idList.length && [{ idList, pageNum: 0, pageSize: idList.length }],
    { quiet: true, onlyAfterChange: true },
  );
  const resumeOf = ({ auntId }: ExamStudent) =>
    resumes.value?.dataList?.find(({ id }) => isSame(id, auntId));
  const choose = (examMode: 0 | 1) => canChange && saveForAll({ examMode });
  return (
    <View style={styles.block}>
      <View style={styles.modes}>
        <SingleChooseBtn
          title="我已线下考试"
          checked={isOffline}
          enable={canChange}
          click={() => choose(0)}
          style={styles.mode}
        />
        <SingleChooseBtn
          title="我要在线考试"
          checked={!isOffline}
          enable={canChange}
          click={() => choose(1)}
          style={styles.mode}
        />
      </View>
      {!isOffline && (
        <>
          <Text style={styles.heading}>统一考试二维码</Text>
          <View style={styles.shared}>
            <AddPhotoCell
              title={'点击\n扫码考试'}
              fontColor={font.color.red}
              click={() => card.current?.showPublicCard()}
              style={styles.code}
            />
            <Text style={styles.note}>
              {
                '可将本二维码分享给订单所有考试的学员进行考试；\n扫码后，需要学员输入自己的姓名和手机号进行登录；'
              }
            </Text>
          </View>
        </>
      )}
      {students.map((student, index) => (
        <ExamStudentRow
          key={student.id}
          student={student}
          resumeIdCard={resumeOf(student)?.identity?.idcard}
          index={index}
          isOffline={isOffline}
          canChange={canChange}
          navigation={navigation}
          onChange={(photos) => saveForOne(student, photos)}
          showPrivateCard={() => card.current?.showPrivateCard(student)}
          showImages={showImages}
        />
      ))}
      <ExamQrCardModal ref={card} orderDetail={orderDetail} />
    </View>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  block: { marginTop: space.wide },
  modes: { flexDirection: 'row', columnGap: space.edge, marginBottom: space.edge },
  mode: { flex: 1 },
  heading: { ...text.body, fontWeight: 'bold', marginBottom: space.gap },
  shared: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    marginBottom: space.gap,
  },
  code: { width: '23%' },
  note: { ...text.hint, flex: 1 },
});
