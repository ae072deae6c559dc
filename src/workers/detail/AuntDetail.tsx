import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { useLatest } from '../../kit/form/useLatest';
import { usePreviewMode } from '../../kit/form/usePreviewMode';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { viewStyle } from '../../kit/theme/viewStyle';
import { ImageViewerModal } from '../../kit/viewers/ImageViewerModal';
import type { Navigation, ScreenProps } from '../../services/navigation';
import type { ParamsOf } from '../../services/routeGroup';
import { AuntShareModal } from '../share/AuntShareModal';
import { useAuntDetailActions } from './AuntDetailActions';
import { comesFromWizard, leaveResume } from './leaveResume';
import { MergedOrderBar, ResumeBottomBar } from './ResumeBottomBar';
import { ResumeContent } from './ResumeContent';
import { ResumeFeedbackModal } from './ResumeFeedbackModal';
import { useMergedOrderFeedback } from './useMergedOrderFeedback';
import { useResume } from './useResume';
import { useResumeHeader } from './useResumeHeader';

type Params = Partial<ParamsOf<'AuntDetail'>>;

/**
 * One worker's résumé. Brought back for another worker it starts anew; for the
 * same one it keeps the parameters that the new caller does not name.
 */
export function AuntDetail({ navigation, route }: ScreenProps<'AuntDetail'>) {
  const [last, setLast] = useState(route.params);
  const [params, setParams] = useState(route.params);
  if (route.params !== last) {
    const isSame = String(route.params.id) === String(params.id);
    setLast(route.params);
    setParams({ ...(isSame && params), ...route.params });
  }
  return <ResumeScreen key={String(params.id)} navigation={navigation} params={params} />;
}

function ResumeScreen({ navigation, params }: { navigation: Navigation; params: Params }) {
  const { fromHeDan, fromHeDanShowShare, isMergeOrderOtherPeopleRecommendAunt } = params;
  const loaded = useResume(navigation, params);
  const { resume } = loaded;
  const isPreview = usePreviewMode(resume.aunt?.id);
  const [isSharing, setSharing] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const [viewer, setViewer] = useState({ visible: false, urls: [] as string[], index: 0 });

  const actions = useAuntDetailActions({
    ...loaded,
    navigation,
    params,
    onShare: () => setSharing(true),
    onDeleted: () => setDeleted(true),
  });
  const feedback = useMergedOrderFeedback(navigation, params, loaded);
  useResumeHeader(navigation, {
    onBack: () => feedback.holdsBack() || leaveResume(navigation, params),
    onMenu: fromHeDan || isPreview || isDeleted ? undefined : actions.openMenu,
    gestureEnabled: !fromHeDan && !comesFromWizard(),
  });

  const showImages = useLatest((urls: string[], index: number) =>
    setViewer({ visible: true, urls, index }),
  );
  const content = {
    onShowImages: showImages,
    onCall: useLatest(actions.call),
    onOpenUpdate: useLatest(actions.openUpdate),
    onOpenEvaluation: useLatest(actions.openEvaluation),
  };

  const retry = { title: '刷新', action: loaded.load, bgColor: viewStyle.background.main };
  if (!resume.aunt && resume.state !== 'loading') {
    return (
      <View style={styles.page}>
        <ListEmptyView
          emptyType={resume.state === 'empty' ? 'noData' : 'errorData'}
          noDataTipText="暂无简历"
          noDataButtons={[retry]}
          errDataButtons={[retry]}
        />
      </View>
    );
  }
  return (
    <View style={styles.page} pointerEvents={isDeleted ? 'none' : 'auto'}>
      <PreveiwControlContext value={isPreview}>
        <ResumeContent
          {...content}
          resume={resume}
          fromHeDan={fromHeDan}
          isRecommended={isMergeOrderOtherPeopleRecommendAunt}
        />
      </PreveiwControlContext>
      {resume.aunt && (
        <>
          {fromHeDan ? (
            <MergedOrderBar
              showShare={fromHeDanShowShare}
              onFeedback={feedback.show}
              actions={actions}
            />
          ) : (
            <ResumeBottomBar resume={resume} actions={actions} />
          )}
          <AuntShareModal
            visible={isSharing}
            aunt={resume.aunt}
            onCancel={() => setSharing(false)}
          />
        </>
      )}
      <ImageViewerModal
        visible={viewer.visible}
        imageUrls={viewer.urls.map((url) => ({ url }))}
        imageIndex={viewer.index}
        onDismiss={() => setViewer({ ...viewer, visible: false })}
      />
      <ResumeFeedbackModal
        visible={feedback.visible}
        data={resume.feedbackOptions}
        onConfirm={feedback.confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
});
