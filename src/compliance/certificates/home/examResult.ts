import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import type { ExamStudent } from '../records';

const { main, green, red } = viewStyle.font.color;

/** How a student's exam went: the score online, else whether there are photos of it. */
export function examResult({ examMode, maxScore, examSiteImgUrlList }: ExamStudent) {
  if (isSame(examMode, 1)) return { text: `笔试:${maxScore ?? 0}`, color: main };
  return examSiteImgUrlList?.length
    ? { text: '已考试', color: green }
    : { text: '待考试', color: red };
}
