import { memo, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { KeyboardRoom } from '../../kit/KeyboardRoom';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { useWayBack } from '../../kit/useWayBack';
import { loadAuntCommonOption, type AuntCommonOption } from '../../shared/worker/AuntCommonOption';
import { AuntShareModal } from '../../shared/resume-sharing/AuntShareModal';
import { ExperienceStep } from './steps/ExperienceStep';
import { IdentityStep } from './steps/IdentityStep';
import { JobSeekingStep } from './steps/JobSeekingStep';
import { PersonalDataStep } from './steps/PersonalDataStep';
import { PhotosStep } from './steps/PhotosStep';
import type { WizardType } from './steps/stepProps';
import { useWizard, type WizardProps } from './useWizard';
import { LAST_STEP } from './wizardSteps';

const Identity = memo(IdentityStep);
const JobSeeking = memo(JobSeekingStep);
const PersonalData = memo(PersonalDataStep);
const Experience = memo(ExperienceStep);
const Photos = memo(PhotosStep);

function buttonText(type: WizardType, step: number) {
  if (step === LAST_STEP) return type === 'snapshot' ? '分享快照' : '保存';
  return step === 0 && type !== 'snapshot' ? '保存' : '下一步';
}

/** The steps are drawn anew only for another one. */
const none: Partial<AuntCommonOption> = {};

/** Five steps over one working record. */
export function Wizard(props: WizardProps) {
  const { navigation, params } = props;
  const { type = 'add' } = params;
  const wizard = useWizard(props);
  const { aunt, dispatch, hold, step, snapshot } = wizard;
  const options = useLoad(loadAuntCommonOption, [], { quiet: true });
  // Typing waits for the step that is shown, not for the four others.
  const auntElsewhere = useDeferredValue(aunt);

  useWayBack(navigation, wizard.leave);

  const propsOf = (index: number) => ({
    navigation,
    type,
    dispatch,
    hold,
    auntCommonOption: options.value ?? none,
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
  return (
    <KeyboardRoom
      style={styles.page}
      // Saved to the end, nothing may be sent again while the screen leaves.
      pointerEvents={params.isFinished ? 'none' : 'auto'}
    >
      <MissingOptions of={[options]} />
      <TabView
        ref={wizard.pages}
        pages={pages}
        animated={false}
        onChangeTab={wizard.setStep}
        renderTabBar={(bar) => (
          <WhiteTabBar
            {...bar}
            goToPage={wizard.chooseStep}
            tabActiveTextColor={viewStyle.font.color.main}
            tabNormalTextColor={viewStyle.font.color.c666}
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
          visible={snapshot.isSharing}
          aunt={aunt}
          snapshotId={snapshot.snapshotId}
          showPreview={params.showPreviewImg}
          showCard={false}
          showLink={false}
          onCancel={snapshot.hideSharing}
        />
      )}
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { height: viewStyle.height.bar },
});
