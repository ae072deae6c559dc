/*
 * Joins the five steps to the state that `useWizard` keeps: the working record, the step number
 * and the sharing of a snapshot. The steps all get the same record and a `dispatch` to change it,
 * and `stepOf` spares those whose own fields stayed as they were. The tab bar, the button at the
 * foot and the way back hand their events to functions of `useWizard`; here it is only decided
 * what is drawn.
 */
import { memo, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { useDrawnInTurn } from '../../kit/DrawnInTurn';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { KeyboardRoom } from '../../kit/KeyboardRoom';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { loadAuntCommonOption, type AuntCommonOption } from '../../shared/worker/AuntCommonOption';
import { AuntShareModal } from '../../shared/resume-sharing/AuntShareModal';
import { ExperienceStep } from './steps/ExperienceStep';
import { IdentityStep } from './steps/IdentityStep';
import { JobSeekingStep } from './steps/JobSeekingStep';
import { PersonalDataStep } from './steps/PersonalDataStep';
import { PhotosStep } from './steps/PhotosStep';
import type { StepProps, WizardType } from './steps/stepProps';
import { useWizard, type WizardProps } from './useWizard';
import { LAST_STEP } from './wizardSteps';

/** A step that is drawn anew only when it shows what has changed: each letter is typed into one of five. */
function stepOf<Props extends StepProps>(
  Step: ComponentType<Props>,
  fields: Record<keyof Props['aunt'], true>,
) {
  // The type of `fields` demands every key of the step's `aunt`, so a field newly added to a
  // step's props does not compile until it is listed here and thereby compared.
  const names = Object.keys(fields) as (keyof Props['aunt'])[];
  // Compares by identity, so a change has to bring a new object, as `changeAunt` does for the
  // section it touches. A change of `address` redraws only the personal data; one of `skills`
  // redraws the three steps that list it. The other props are compared too: a handler made anew on
  // each render would redraw every step for each letter.
  const isSame = ({ aunt: held, ...last }: Props, { aunt, ...next }: Props) =>
    names.every((name) => held[name as never] === aunt[name as never]) &&
    Object.entries(next).every(([name, value]) => last[name as never] === value);
  return memo(Step, isSame);
}

const Identity = stepOf(IdentityStep, { id: true, phone: true, identity: true });
const JobSeeking = stepOf(JobSeekingStep, {
  skills: true,
  jobIntensionsList: true,
  workTime: true,
});
const PersonalData = stepOf(PersonalDataStep, {
  detail: true,
  address: true,
  skills: true,
  description: true,
  familyMemberList: true,
});
const Experience = stepOf(ExperienceStep, {
  skills: true,
  jobStatus: true,
  workingExperiencesList: true,
  trainExperiencesList: true,
});
const Photos = stepOf(PhotosStep, { auntHeadPhoto: true, photoVideo: true });

/**
 * An edited record can be saved from the first step and from the last, with "下一步" in between. A
 * snapshot shows "下一步" from step 0 on and "分享快照" at the end.
 */
function buttonText(type: WizardType, step: number) {
  if (step === LAST_STEP) return type === 'snapshot' ? '分享快照' : '保存';
  return step === 0 && type !== 'snapshot' ? '保存' : '下一步';
}

/** The steps are drawn anew only for another one. */
const none: Partial<AuntCommonOption> = {};

/** Five steps over one working record. */
export function Wizard(props: WizardProps) {
  const { navigation, params } = props;
  // The same default as in `AuntEdit`, so that title, prefilled record and button agree on a
  // launch without a type.
  const { type = 'add' } = params;
  const wizard = useWizard(props);
  const { aunt, dispatch, hold, step, snapshot } = wizard;
  // The steps do not wait for these options: until they are there, `none` stands in for them.
  const options = useLoad(loadAuntCommonOption, [], { quiet: true });

  useWayBack(navigation, wizard.leave);

  // Holds the whole record, though a step is redrawn only for its listed fields. A step that read
  // another field could go on showing an old value.
  const shared = {
    navigation,
    type,
    dispatch,
    hold,
    auntCommonOption: options.value ?? none,
    aunt,
  };
  // The order is the numbering of the steps: `buttonText` and `saveStep` both treat 0 as the
  // identity page, so moving a page means changing them as well.
  const pages = [
    {
      title: '身份',
      view: (
        <Identity
          {...shared}
          currentPage={wizard.documentKind}
          currentPageChange={wizard.setDocumentKind}
        />
      ),
    },
    { title: '求职信息', view: <JobSeeking {...shared} /> },
    { title: '个人资料', view: <PersonalData {...shared} /> },
    { title: '人力', view: <Experience {...shared} /> },
    { title: '照片', view: <Photos {...shared} /> },
  ];
  // Each photo takes its time.
  const drawn = useDrawnInTurn(pages.length, 1);
  // Pages from index `drawn` on are marked lazy: at 2, the first two are not and the last three
  // are. In the tab bar `goToPage` has to follow the spread of `bar`, so that a press goes through
  // `chooseStep` whatever `bar` brings along.
  return (
    <KeyboardRoom
      hasFoot
      style={styles.page}
      // Saved to the end, nothing may be sent again while the screen leaves.
      pointerEvents={wizard.isFinished ? 'none' : 'auto'}
    >
      <MissingOptions of={[options]} />
      <TabView
        ref={wizard.pages}
        pages={pages.map((page, index) => ({ ...page, lazy: index >= drawn }))}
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
