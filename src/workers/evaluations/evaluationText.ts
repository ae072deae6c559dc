import { isSame } from '../../services/values/isSame';
import type { AuntComment } from '../../shared/worker/records';
import { maskName } from '../../services/values/maskPerson';

const CUSTOMER = 1;
const CONTRACT = 1;

type Score = keyof Pick<
  AuntComment,
  | 'skillScore'
  | 'responsibilityScore'
  | 'workAttitudeScore'
  | 'moralStandingScore'
  | 'babyCareScore'
  | 'maternalCareScore'
  | 'dailyScore'
  | 'consultantScore'
>;

const simple: [string, Score][] = [
  ['工作技能', 'skillScore'],
  ['责任心', 'responsibilityScore'],
  ['工作态度', 'workAttitudeScore'],
  ['人    品', 'moralStandingScore'],
];

const full: Record<number, [string, Score][] | undefined> = {
  1: [
    ['护理宝宝技能', 'babyCareScore'],
    ['护理产妇技能', 'maternalCareScore'],
    ['技师行为规范', 'dailyScore'],
    ['母婴顾问服务', 'consultantScore'],
  ],
  2: [
    ['护理宝宝技能', 'babyCareScore'],
    ['阿姨行为规范', 'dailyScore'],
    ['母婴顾问服务', 'consultantScore'],
  ],
};

/** Whether the worker's résumé shows the evaluation. */
export const isInResume = ({ displayFlag }: AuntComment): boolean => !!Number(displayFlag);

/** What is rated, which depends on the template of the evaluation. */
export const scoresOf = (comment: AuntComment) =>
  (full[Number(comment.commentType ?? 0)] ?? simple).map(([label, field]) => ({
    label,
    score: comment[field] ?? 0,
  }));

export function commenterOf({ commenterType, commenterName, bizType, bizNo }: AuntComment): string {
  // Whoever is not known as staff may be a customer.
  if (commenterType && !isSame(commenterType, CUSTOMER)) return commenterName ?? '';
  // The unlike brackets are what users know.
  const contract = isSame(bizType, CONTRACT) ? `(合同${bizNo ?? ''}）` : '';
  return maskName(commenterName) + contract;
}

/** The entries of a text joined with ",". */
export const listOf = (text?: string | null): string[] =>
  text ? String(text).split(',').filter(Boolean) : [];
