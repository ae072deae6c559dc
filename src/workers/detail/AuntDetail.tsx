import { useState } from 'react';
import { View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { useLatest } from '../../kit/useLatest';
import { usePreviewMode } from '../../kit/form/usePreviewMode';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { handleDetailClick } from '../../shared/evaluations/handleDetailClick';
import type { ScreenProps } from '../../services/navigation/navigation';
import type { AuntComment, AuntRecord } from '../../shared/worker/records';
import { AuntShareModal } from '../../shared/resume-sharing/AuntShareModal';
import { leaveResume } from './leaveResume';
import { resumeActions } from './resumeActions';
import { MergedOrderBar, ResumeBottomBar } from './ResumeBottomBar';
import { ResumeContent } from './ResumeContent';
import { ResumeFeedbackModal } from './ResumeFeedbackModal';
import { useMergedOrderFeedback } from './useMergedOrderFeedback';
import { useResume } from './useResume';
import { useResumeHeader } from './useResumeHeader';
import { useResumeMenu } from './useResumeMenu';

const unknown: AuntRecord = {};

/** One worker's résumé. */
export function AuntDetail({ navigation, route: { params } }: ScreenProps<'AuntDetail'>) {
  const { id, fromHeDan, fromHeDanShowShare, isMergeOrderOtherPeopleRecommendAunt } = params;
  const { record, extras } = useResume(params);
  const aunt = record.value ?? unknown;
  const isPreview = usePreviewMode(aunt.id);
  const [isSharing, setSharing] = useState(false);
  const { showImages, imageViewer } = useImageViewer();
  const actions = resumeActions(navigation, params, {
    aunt,
    onShare: () => setSharing(true),
  });
  const openMenu = useResumeMenu(navigation, {
    id,
    aunt,
    extras,
    onChange: (fields) => record.value && record.setValue({ ...aunt, ...fields }),
  });
  const feedback = useMergedOrderFeedback(navigation, params, record);

  useLeaveIf(navigation, record.state === 'failed' && !record.value);
  useResumeHeader(navigation, {
    onBack: () => feedback.holdsBack() || leaveResume(navigation, params),
    onMenu: fromHeDan || isPreview ? undefined : openMenu,
    gestureEnabled: !fromHeDan,
  });

  const content = {
    onShowImages: showImages,
    onCall: useLatest(actions.call),
    onOpenUpdate: useLatest(actions.openUpdate),
    onOpenEvaluation: useLatest((comment: AuntComment) => handleDetailClick(comment, navigation)),
  };
  if (!record.value && record.state !== 'loading') {
    return (
      <View style={viewStyle.style.page}>
        <WhyEmpty from={record} emptyText="该简历不存在或已被删除" />
      </View>
    );
  }
  return (
    <View style={viewStyle.style.page}>
      <PreveiwControlContext value={isPreview}>
        <ResumeContent
          {...content}
          aunt={aunt}
          extras={extras}
          fromHeDan={fromHeDan}
          isRecommended={isMergeOrderOtherPeopleRecommendAunt}
        />
      </PreveiwControlContext>
      {record.value &&
        (fromHeDan ? (
          <MergedOrderBar
            showShare={fromHeDanShowShare}
            onFeedback={feedback.show}
            actions={actions}
          />
        ) : (
          <ResumeBottomBar aunt={aunt} creditState={extras.creditState} actions={actions} />
        ))}
      {record.value && (
        <AuntShareModal visible={isSharing} aunt={aunt} onCancel={() => setSharing(false)} />
      )}
      {imageViewer}
      <ResumeFeedbackModal
        visible={feedback.visible}
        data={feedback.options}
        onConfirm={feedback.confirm}
      />
    </View>
  );
}
