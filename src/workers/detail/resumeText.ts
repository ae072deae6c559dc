/*
 * Turns a worker's record into the strings that the résumé shows. Most functions accept a record
 * with gaps: absent parts are left out together with their separators, and an empty string means
 * that there is nothing to show. infoRows relies on this, as it collects the values first and then
 * drops the empty ones.
 */
import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import { isEmpty } from '../../services/values/checks';
import { maskIdNumber } from '../../services/values/maskPerson';
import { ageText } from '../../shared/worker/ageText';
import { knownFacts } from '../../shared/worker/auntRowTexts';
import type { AuntRecord, WorkExperience } from '../../shared/worker/records';
import { workPeriodText } from '../../shared/worker/workPeriodText';

/** The texts of the résumé screen. */

export const summaryText = (aunt: AuntRecord): string =>
  knownFacts(ageText(aunt.identity?.age, ''), aunt);

/**
 * A missing list and an empty one both fall through to '无'.
 */
export const jobIntentionText = ({ jobIntensionsList }: AuntRecord): string =>
  jobIntensionsList?.join('  ') || '无';

/** The facts above the labelled rows, in two groups. */
export function factsText({ identity, detail, workTime }: AuntRecord): string {
  const groups = [
    joined([detail?.education, identity?.nation, identity?.chineseZodiac], ' | '),
    joined([detail?.married, workTime, identity?.constellation], ' | '),
  ];
  // Seven spaces part the two groups. Trimming the end removes them when the second group is
  // empty, and leaves an empty string when both are.
  return groups.join(' '.repeat(7)).trimEnd();
}

function salaryText({ skills }: AuntRecord): string {
  const { minExpectSalary, maxExpectSalary, expectSalaryType, expectSalaryShowFlag } = skills ?? {};
  // The flag decides whether the salary may be shown; without it the empty result makes infoRows
  // skip the row.
  if (!isSame(expectSalaryShowFlag, 1)) return '';
  // 6000 and 8000 give '6000-8000'; without an upper bound it is '6000', which type 1 turns into
  // '6000左右'.
  const bounds = `${minExpectSalary ?? ''}${maxExpectSalary ? `-${maxExpectSalary}` : ''}`;
  return bounds && isSame(expectSalaryType, 1) ? `${bounds}左右` : bounds;
}

/**
 * Always gives a word, so the row for the sex is present even in an empty record.
 */
const sexText = (sex: number | null | undefined) =>
  isSame(sex, 2) ? '女' : isSame(sex, 1) ? '男' : '未知';

const withUnit = (value: string | null | undefined, unit: string) =>
  isEmpty(value) ? '' : `${value} ${unit}`;

export interface LabelledText {
  label: string;
  value: string;
}

/** The labelled rows that have a value. A résumé from another company hides two of them. */
export function infoRows(aunt: AuntRecord, isRecommended = false): LabelledText[] {
  const { identity, detail, skills, address } = aunt;
  // The order here is the order on the screen. The two entries guarded by isRecommended become
  // false when hidden.
  const rows: [string, unknown][] = [
    ['期望薪资:', salaryText(aunt)],
    ['语言:', skills?.language?.join(',')],
    ['性别:', sexText(identity?.sex)],
    ['身份证:', maskIdNumber(identity?.idcard)],
    ['护照号:', maskIdNumber(identity?.passportNo, false)],
    ['身高:', withUnit(detail?.height, 'cm')],
    ['体重:', withUnit(detail?.weight, 'kg')],
    ['血型:', detail?.bloodType],
    ['宗教信仰:', !isRecommended && detail?.religion],
    ['月子个数:', skills?.sittingMonthNum],
    ['自我简介:', aunt.description?.description],
    ['专业技能:', skills?.composite?.join(',')],
    ['所在门店:', !isRecommended && aunt.shopName],
    ['常驻地址:', joined([address?.province, address?.city, address?.district])],
  ];
  // Empty values are removed before String is applied, otherwise null would be shown as the word
  // 'null'.
  return rows
    .filter(([, value]) => !isEmpty(value))
    .map(([label, value]) => ({ label, value: String(value) }));
}

/**
 * The second argument accounts for the wider gap before the end part: '2024-05-01  至 2024-06-01'.
 */
export const trainPeriodText = (entry: WorkExperience): string => workPeriodText(entry, ' ');

/** Who entered the résumé, and when. */
export function entryText({ addTime, shopName, addUserName }: AuntRecord): string {
  // Either part may be missing, and the '的' goes with it. When both are, author is empty and the
  // clause with '由' drops out, as in '2024年05月01日录入'.
  const author = joined([shopName, addUserName], '的');
  return `${timeTool.format(addTime, 'YYYY年MM月DD日')}${author && `,由${author}`}录入`;
}
