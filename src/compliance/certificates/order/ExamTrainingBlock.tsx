import { StyleSheet, View } from 'react-native';
import { SingleChooseBtn } from '../../../kit/buttons/SingleChooseBtn';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import type { SharedEvidence } from '../api';
import { isEnableOperation } from '../orderStates';
import type { ExamOrderRecord } from '../records';
import { ExamPhotos } from './ExamPhotos';

export interface ExamBlockProps {
  orderDetail: ExamOrderRecord;
  shared: SharedEvidence;
  /** Holds for all students of the order. */
  saveForAll: (evidence: SharedEvidence) => unknown;
  showImages: (urls: string[], index: number) => void;
}

/** Whether the students were trained offline, and the photos of it. */
export function ExamTrainingBlock({ orderDetail, shared, saveForAll, showImages }: ExamBlockProps) {
  const canChange = isEnableOperation(orderDetail.certOrderSate);
  const isTicked = isSame(shared.offlineTrainingFlag, 1);
  return (
    <View style={styles.block}>
      <SingleChooseBtn
        title="我已线下参加培训"
        checked={isTicked}
        enable={canChange}
        click={() => canChange && saveForAll({ offlineTrainingFlag: isTicked ? 0 : 1 })}
      />
      <ExamPhotos
        photos={shared.trainingImgUrl ?? []}
        title={'添加\n培训照片'}
        canChange={canChange}
        onChange={(trainingImgUrl) => saveForAll({ trainingImgUrl })}
        showImages={showImages}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { rowGap: viewStyle.space.edge } });
