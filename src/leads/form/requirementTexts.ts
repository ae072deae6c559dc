import { staticOptionList } from '../../shared/lead/staticOptionList';
import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import { wageOf, wageRefusal } from '../../shared/lead/wage';
import type { Requirement } from './clueDraft';

type Bound = string | number | null | undefined;

/** Bounds of 0 ask for nothing; one of them may be missing. */
const isOpen = (...bounds: Bound[]) =>
  bounds.some((bound) => isSame(bound, 0)) && bounds.every((bound) => !Number(bound ?? 0));

export function ageText({ ageFloor, ageCeil }: Requirement): string {
  const range = joined([ageFloor, ageCeil], '-');
  if (isOpen(ageFloor, ageCeil)) return '不限';
  return range && `${range}岁`;
}

const [anyExperience, firstYear, ...longer] = staticOptionList.workingLifeList as [
  string,
  string,
  ...string[],
];

/** Stands for an upper bound of experience that nobody asks for. */
export const ANY_MORE = '40';

/** The years that an entry of the experience list stands for. */
export function experienceOf(
  text: string,
): Pick<Requirement, 'workingLifeFloor' | 'workingLifeCeil'> {
  if (text === anyExperience) return { workingLifeFloor: 0, workingLifeCeil: 0 };
  if (text === firstYear) return { workingLifeFloor: 0, workingLifeCeil: 1 };
  const [workingLifeFloor, workingLifeCeil = ANY_MORE] = text.split('年')[0]!.split('-');
  return { workingLifeFloor, workingLifeCeil };
}

export const experienceText = ({ workingLifeFloor, workingLifeCeil }: Requirement): string =>
  [firstYear, ...longer].find((text) => {
    const years = experienceOf(text);
    return (
      isSame(years.workingLifeFloor, workingLifeFloor) &&
      isSame(years.workingLifeCeil, workingLifeCeil)
    );
  }) ?? anyExperience;

/** The wage that was chosen or typed, or why it can't be taken. */
export function salaryOf(
  texts: string[],
): Pick<Requirement, 'salaryFloor' | 'salaryCeil'> | string {
  if (texts[0]?.startsWith('不限') || texts[0] === NEGOTIABLE) {
    return { salaryFloor: 0, salaryCeil: 0 };
  }
  const wage = wageOf(texts);
  if (!wage) return '工资请填数字，如 6000';
  return wageRefusal(wage) ?? { salaryFloor: wage[0], salaryCeil: wage[1] || wage[0] };
}

const NEGOTIABLE = '面议';

export const salaryText = ({ salaryFloor, salaryCeil }: Requirement): string =>
  isOpen(salaryFloor, salaryCeil) ? NEGOTIABLE : joined([salaryFloor, salaryCeil], '-');
