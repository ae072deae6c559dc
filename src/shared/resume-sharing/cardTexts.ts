import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import { isEmpty } from '../../services/values/checks';
import { ageText } from '../worker/ageText';
import type { AuntRecord, WorkExperience } from '../worker/records';

/** What both templates of the résumé card draw. */
export interface ResumeCardProps {
  aunt: AuntRecord;
  /** The name as the shop lets it be shared. */
  shownName: string;
  showShopInfo: boolean;
  photos: string[];
  /** Address of the code that leads to the résumé page; empty until it is there. */
  qrPicture: string;
}

export interface CardRow {
  label: string;
  value: string;
  lines?: number;
}

const month = (time: number | null | undefined) => timeTool.format(time, 'YYYY-MM');

/** "安徽 | 38岁 | 8年经验" */
export const factsLine = ({ identity, skills }: AuntRecord): string =>
  joined(
    [
      identity?.birthPlace,
      ageText(identity?.age),
      !!Number(skills?.workingLife) && `${skills?.workingLife}年经验`,
    ],
    ' | ',
  );

/** Undefined when the worker keeps it to herself. */
export function expectedSalary({ skills }: AuntRecord): string | undefined {
  const { minExpectSalary, maxExpectSalary, expectSalaryShowFlag } = skills ?? {};
  return minExpectSalary && isSame(expectSalaryShowFlag, 1)
    ? `期望薪资：${minExpectSalary} - ${maxExpectSalary || '左右'}`
    : undefined;
}

function experienceText(experience: WorkExperience): string {
  const { startTime, endTime, selfDefineTime, experienceDiscription } = experience;
  const end = isEmpty(selfDefineTime) ? `至${month(endTime) || '今'}` : ` ${selfDefineTime}`;
  return joined([`${month(startTime)}${end}`, experienceDiscription], '，');
}

/** The rows of "基本介绍" that have something to show; the living arrangement always stands. */
export function introductionRows(aunt: AuntRecord): CardRow[] {
  const { skills, jobIntensionsList, workingExperiencesList } = aunt;
  const experience = workingExperiencesList?.[0];
  return [
    { label: '类型：', value: jobIntensionsList?.join('、') },
    { label: '住家：', value: aunt.workTime ?? '' },
    { label: '技能：', value: skills?.composite?.join('，') },
    { label: '证书：', value: skills?.auntCert?.join('，') },
    { label: '简介：', value: aunt.description?.description },
    { label: '经历：', value: experience && experienceText(experience), lines: 4 },
  ].filter((row): row is CardRow => !!row.value || row.label === '住家：');
}

/** The name line of the simple card. The blanks stay when a part is missing. */
export function personLine({ identity, detail }: AuntRecord, shownName: string): string {
  return [shownName, identity?.birthPlace, ageText(identity?.age), detail?.education]
    .map((part) => part ?? '')
    .join('  ');
}
