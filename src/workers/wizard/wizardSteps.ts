import type { AuntRecord } from '../../shared/worker/records';
import { ID_NUMBER_LENGTH } from './steps/identityFacts';
import { DocumentKind } from './steps/stepProps';

interface WizardStep {
  /** Stores the whole record; the path tells which step is confirmed with it. */
  savePath: string;
  /** Analytics events: the save was pressed, and it succeeded. */
  saveClick: string;
  saved?: string;
}

export const wizardSteps: readonly WizardStep[] = [
  {
    savePath: '/b/aunt/saveAuntByFirstStep',
    saveClick: 'AddHousekeeperBaseInfoSaveClick',
  },
  {
    savePath: '/b/aunt/saveAuntBySecondStep',
    saveClick: 'AddHousekeeperOccupationSaveClick',
    saved: 'AddHousekeeperOccupationView',
  },
  {
    savePath: '/b/aunt/saveAuntByThirdStep',
    saveClick: 'AddHousekeeperPersonalInfoSaveClick',
    saved: 'AddHousekeeperPersonalInfoView',
  },
  {
    savePath: '/b/aunt/saveAuntByFourthStep',
    saveClick: 'AddHousekeeperLabourPowerSaveClick',
    saved: 'AddHousekeeperLabourPowerView',
  },
  {
    savePath: '/b/aunt/saveAuntByFifthStep',
    saveClick: 'AddHousekeeperPhotoSaveClick',
    saved: 'AddHousekeeperPhotoView',
  },
];

export const LAST_STEP = wizardSteps.length - 1;

export const savePathOf = (step: number, kind: DocumentKind): string =>
  step === 0 && kind === DocumentKind.PASSPORT
    ? '/b/aunt/saveAuntPassportByFirstStep'
    : wizardSteps[step]!.savePath;

/** What goes out: beside a passport no number that the field of the other page refuses. */
export function shownOf(aunt: AuntRecord, kind: DocumentKind): AuntRecord {
  const { idcard, ...identity } = aunt.identity ?? {};
  const isRefused = (idcard ?? '').length > ID_NUMBER_LENGTH;
  return kind === DocumentKind.PASSPORT && isRefused ? { ...aunt, identity } : aunt;
}

type Check = [value: unknown, message: string];

/** What each step must hold to be saved, in the order in which the user is told. */
const checks: ((aunt: AuntRecord, kind: DocumentKind) => Check[])[] = [
  ({ phone, identity }, kind) => [
    [phone, '请输入手机号'],
    [identity?.name, '请输入姓名'],
    kind === DocumentKind.PASSPORT
      ? [identity?.passportNo, '请输入护照编号']
      : [identity?.idcard, '请输入身份证号'],
    [identity?.birthday, '请选择生日'],
  ],
  ({ jobIntensionsList, workTime, skills }) => [
    [jobIntensionsList?.[0], '请输入求职类型'],
    [workTime, '请选择住家'],
    [skills?.workingLife, '请选择工作经验'],
  ],
  ({ detail, address }) => [
    [detail?.education, '请选择学历'],
    [detail?.married, '请选择婚姻'],
    [address?.province, '请选择现住址'],
  ],
  ({ jobStatus }) => [[jobStatus, '请选择状态']],
  () => [],
];

/** No years of experience are an answer. */
const isMissing = (value: unknown) => value === undefined || value === null || value === '';

/** What the first check that the record fails tells the user. */
export const missingText = (
  step: number,
  aunt: AuntRecord,
  kind: DocumentKind,
): string | undefined => checks[step]!(aunt, kind).find(([value]) => isMissing(value))?.[1];
