/*
 * Turns a worker's record into the label and value pairs that the business card draws. The lists
 * pass through withValue, so the layout can take an empty list as nothing to show.
 */
import { isEmpty } from '../../services/values/checks';
import { ageText } from '../../shared/worker/ageText';
import type { AuntRecord, WorkExperience } from '../../shared/worker/records';
import { workPeriodText } from '../../shared/worker/workPeriodText';

/** A label and its value. */
export type CardFact = [label: string, value: string];

/**
 * Drops null, undefined and empty text; the guard then lets the compiler treat the remaining
 * values as strings.
 */
const withValue = (facts: [string, string | null | undefined][]) =>
  facts.filter((fact): fact is CardFact => !!fact[1]);

/**
 * A line that loses both facts is removed too, so no blank row is left between the name and the
 * columns.
 */
export const headerLines = ({ identity, detail }: AuntRecord): CardFact[][] =>
  [
    withValue([
      ['学历:', detail?.education],
      ['属相:', identity?.chineseZodiac],
    ]),
    withValue([
      ['民族:', identity?.nation],
      ['星座:', identity?.constellation],
    ]),
  ].filter((line) => line.length > 0);

export function headerColumns({ identity, skills }: AuntRecord): CardFact[] {
  // Missing years give NaN and none give 0; both are falsy and drop the column, while 3 becomes
  // "3年".
  const years = Number(skills?.workingLife);
  return withValue([
    ['年龄:', ageText(identity?.age)],
    ['经验:', years ? `${years}年` : ''],
    ['籍贯:', identity?.nativePlaceProvince],
  ]);
}

/**
 * An empty list joins to '', so it is dropped like a missing one.
 */
export const jobFacts = (aunt: AuntRecord): CardFact[] =>
  withValue([
    ['上工状态', aunt.jobStatus],
    ['工作类型', aunt.jobIntensionsList?.join('、')],
    ['工作时间', aunt.workTime],
    ['简        介', aunt.description?.description],
  ]);

export const skillFacts = ({ skills }: AuntRecord): CardFact[] =>
  withValue([
    ['掌握菜系', skills?.cuisine?.join('、')],
    ['做饭能力', skills?.cookAble],
    ['语言能力', skills?.language?.join('、')],
    ['普通话水平', skills?.mandarinAble],
  ]);

/** An end in the worker's own words stands after two blanks. */
export const periodText = (experience: WorkExperience): string =>
  workPeriodText(experience, isEmpty(experience.selfDefineTime) ? '' : ' ');
