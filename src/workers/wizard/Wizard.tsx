import { memo, useDeferredValue, useEffect, useLayoutEffect, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { PublicTabBar } from '../../kit/bars/PublicTabBar';
import { TabView } from '../../kit/bars/TabView';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { navBarToStatusBar } from '../../kit/theme/device';
import { viewStyle } from '../../kit/theme/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import type { Navigation } from '../../services/navigation';
import { loadAuntCommonOption, type AuntCommonOption } from '../AuntCommonOption';
import { AuntShareModal } from '../share/AuntShareModal';
import { ExperienceStep } from './steps/ExperienceStep';
import { IdentityStep } from './steps/IdentityStep';
import { JobSeekingStep } from './steps/JobSeekingStep';
import { PersonalDataStep } from './steps/PersonalDataStep';
import { PhotosStep } from './steps/PhotosStep';
import type { WizardType } from './steps/stepProps';
import { useWayBack } from '../../kit/useWayBack';
import { useWizard, type WizardParams } from './useWizard';
import { LAST_STEP } from './wizardSteps';

const Identity = memo(IdentityStep);
const JobSeeking = memo(JobSeekingStep);
const PersonalData = memo(PersonalDataStep);
const Experience = memo(ExperienceStep);
const Photos = memo(PhotosStep);

interface WizardProps {
  navigation: Navigation;
  params: WizardParams;
  /** The last step is saved: nothing may be sent again while the screen leaves. */
  isFinished: boolean;
  onFinished: () => void;
}

const titleOf = (type: WizardType) =>
  type === 'snapshot' ? '编辑快照' : `${type === 'edit' ? '编辑' : '新增'}${getAuntCallName()}`;

function buttonText(type: WizardType, step: number) {
  if (step === LAST_STEP) return type === 'snapshot' ? '分享快照' : '保存';
  return step === 0 && type !== 'snapshot' ? '保存' : '下一步';
}

/** Five steps over one working record. */
export function Wizard({ navigation, params, isFinished, onFinished }: WizardProps) {
  const { type = 'add' } = params;
  const wizard = useWizard(navigation, params, onFinished);
  const { aunt, dispatch, state, step } = wizard;
  const [auntCommonOption, setOption] = useState<Partial<AuntCommonOption>>({});
  // Typing waits for the step that is shown, not for the four others.
  const auntElsewhere = useDeferredValue(aunt);

  useLayoutEffect(() => navigation.setOptions({ title: titleOf(type) }), [navigation, type]);
  useWayBack(navigation, wizard.leave);
  useEffect(() => loadAuntCommonOption(setOption), []);

  if (state === 'failed' || state === 'empty') {
    const retry = { title: '刷新', action: wizard.load, bgColor: viewStyle.background.main };
    return (
      <View style={styles.page}>
        <ListEmptyView
          emptyType={state === 'empty' ? 'noData' : 'errorData'}
          noDataTipText="暂无简历"
          noDataButtons={[retry]}
          errDataButtons={[retry]}
        />
      </View>
    );
  }

  const propsOf = (index: number) => ({
    navigation,
    type,
    dispatch,
    auntCommonOption,
    aunt: index === step ? aunt : auntElsewhere,
  });
  const pages = [
    {
      title: '身份',
      view: (
        <Identity
          {...propsOf(0)}
          currentPage={wizard.documentKind}
          currentPageChange={wizard.setDocumentKind}
        />
      ),
    },
    { title: '求职信息', view: <JobSeeking {...propsOf(1)} /> },
    { title: '个人资料', view: <PersonalData {...propsOf(2)} /> },
    { title: '人力', view: <Experience {...propsOf(3)} /> },
    { title: '照片', view: <Photos {...propsOf(4)} /> },
  ];
  const isLoading = state === 'loading';
  return (
    <KeyboardAvoidingView
      style={[styles.page, isLoading && styles.waiting]}
      pointerEvents={isLoading || isFinished ? 'none' : 'auto'}
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      keyboardVerticalOffset={44 + navBarToStatusBar()}
    >
      <TabView
        ref={wizard.pages}
        pages={pages}
        animated={false}
        onChangeTab={wizard.setStep}
        renderTabBar={(bar) => (
          <PublicTabBar
            {...bar}
            goToPage={wizard.chooseStep}
            tabBackgroundColor="#FFFFFF"
            tabActiveTextColor={viewStyle.font.color.main}
            tabActiveTextSize={16}
            tabNormalTextColor={viewStyle.font.color.c666}
            tabNormalTextSize={14}
            style={styles.bar}
          />
        )}
      />
      <PublicPageBtn
        needWhiteBg
        btnConfig={[{ text: buttonText(type, step), click: wizard.confirm }]}
      />
      {type === 'snapshot' && (
        <AuntShareModal
          visible={wizard.isSharing}
          aunt={aunt}
          snapshotId={wizard.snapshotId}
          showPreview={params.showPreviewImg}
          showCard={false}
          showLink={false}
          onCancel={wizard.hideSharing}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  waiting: { opacity: 0.5 },
  bar: { height: 44 },
});
