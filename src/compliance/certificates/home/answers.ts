import { isSame } from '../../../services/values/isSame';
import type { ExamineAnswer, ExamineQuestion } from '../records';

/** The right ones come as a list, or in one text: "A", "A,B" or "AB". */
export const isRight = (
  { answerNo }: ExamineAnswer,
  rightChoices: ExamineQuestion['rightChoices'],
): boolean => {
  // Yes and no may come as the numbers 1 and 0.
  const wanted = String(answerNo ?? '');
  return Array.isArray(rightChoices)
    ? rightChoices.some((choice) => isSame(choice, answerNo))
    : wanted !== '' && String(rightChoices ?? '').includes(wanted);
};

/** An answer in one line. Yes and no are numbered 1 and 0, which nobody needs to see. */
export function answerText({ answerNo, content }: ExamineAnswer): string {
  const text = String(content ?? '').replace(/[\r\n]/g, '');
  return isSame(answerNo, 0) || isSame(answerNo, 1) ? text : `${answerNo ?? ''}. ${text}`;
}
