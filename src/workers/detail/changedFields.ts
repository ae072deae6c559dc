/*
 * Turns a record that carries a worker's changes into labelled rows, grouped by section. What
 * counts is whether a field stands in the record, not whether it has a value: an absent field
 * gives no row, and an emptied one is mostly shown as a dash. The exported functions hand rowsOf a
 * callback that names the fields in display order, and some of them then drop certain emptied rows
 * with whenFilled.
 */
import { timeTool } from '../../services/publicTool/timeTool';
import type { AuntRecord } from '../../shared/worker/records';

/**
 * Both parts are ready for display; whenFilled looks rows up by the label and recognises an
 * emptied one by its dash.
 */
export interface ChangedRow {
  label: string;
  text: string;
}

/** In place of what was emptied. */
export const OR_DASH = '-';

/** A field that stands in the record was changed, also when it was emptied. */
const stands = (record: object | null | undefined, field: string) => !!record && field in record;

/**
 * Only undefined, null and the empty string count as empty, so 0 becomes '0' and false becomes
 * 'false'.
 */
const shown = (value: unknown): string =>
  value === undefined || value === null || value === '' ? OR_DASH : String(value);

/**
 * A missing list and an empty one both end as the dash, since joining no items gives an empty
 * string.
 */
const joined = (list?: unknown[] | null) => shown(list?.join(','));

/** Collects the rows of a section: those whose field the worker changed. */
function rowsOf(add: (row: RowAdder) => void): ChangedRow[] {
  const rows: ChangedRow[] = [];
  // A text function given here replaces shown entirely, so it has to return the dash for emptied
  // values itself.
  add((record, field, label, text = shown) => {
    if (!stands(record, field)) return;
    rows.push({ label, text: text((record as Record<string, unknown>)[field]) });
  });
  return rows;
}

type RowAdder = (
  record: object | null | undefined,
  field: string,
  label: string,
  text?: (value: any) => string,
) => void;

/** These rows tell a value or nothing: an emptied one is not shown. */
const whenFilled = (rows: ChangedRow[], ...labels: string[]) =>
  rows.filter(({ label, text }) => !labels.includes(label) || text !== OR_DASH);

/**
 * The labels at the end must be spelled exactly as in the rows above them. An emptied 姓名 stays as
 * a dash, while an emptied 学历 disappears.
 */
export const basicRows = (aunt: AuntRecord): ChangedRow[] =>
  whenFilled(
    rowsOf((row) => {
      const { identity, detail, description, skills } = aunt;
      row(identity, 'name', '姓名');
      row(aunt, 'age', '年龄');
      row(description, 'description', '简介');
      row(identity, 'idcard', '身份证');
      row(aunt, 'phone', '手机号');
      row(identity, 'birthday', '生日', (day) => timeTool.YYYY_MM_DD(day) || OR_DASH);
      row(detail, 'nativePlace', '籍贯');
      row(identity, 'permanentAddress', '户籍');
      row(identity, 'chineseZodiac', '生肖');
      row(identity, 'constellation', '星座');
      row(identity, 'nation', '民族');
      row(detail, 'education', '学历');
      row(detail, 'married', '婚姻');
      row(skills, 'mandarinAble', '普通话水平');
    }),
    '籍贯',
    '学历',
    '婚姻',
    '普通话水平',
  );

export const jobRows = (aunt: AuntRecord): ChangedRow[] =>
  whenFilled(
    rowsOf((row) => {
      const { skills } = aunt;
      row(aunt, 'jobStatus', '工作状态');
      row(aunt, 'jobIntensionsList', '工作类型', joined);
      // Anything that is 0 or not a number gives the dash: '3' becomes '3年', but '0' becomes '-'.
      row(skills, 'workingLife', '工作经验', (years) => (Number(years) ? `${years}年` : OR_DASH));
      row(aunt, 'workTime', '工作时间');
      // The adder hands over one value only, so the upper bound is read from the surrounding
      // skills. 6000 and 8000 give '6000-8000'.
      row(
        skills,
        'minExpectSalary',
        '期望薪资',
        (least) => `${shown(least)}-${shown(skills?.maxExpectSalary)}`,
      );
    }),
    '工作状态',
  );

export const skillRows = ({ skills }: AuntRecord): ChangedRow[] =>
  rowsOf((row) => {
    row(skills, 'cookAble', '做饭能力');
    row(skills, 'cuisine', '掌握菜系', joined);
    row(skills, 'language', '语言能力', joined);
  });

export const otherRows = ({ address, detail }: AuntRecord): ChangedRow[] => {
  // The order here is also the order in which the parts are written.
  const place = ['province', 'city', 'district'] as const;
  const rows = rowsOf((row) => {
    row(address, 'houseNumber', '详细地址');
    row(detail, 'height', '身高', (height) => (height ? `${height} cm` : OR_DASH));
    row(detail, 'weight', '体重', (weight) => (weight ? `${weight} kg` : OR_DASH));
    row(detail, 'religion', '宗教信仰');
  });
  // One changed part is enough for the joint row; parts that are absent count as blank.
  if (!place.some((part) => stands(address, part))) return rows;
  const text =
    place
      .map((part) => address?.[part] ?? '')
      .join(' ')
      .trim() || OR_DASH;
  // Put in front, so that the region stands above the house number.
  return [{ label: '现居地', text }, ...rows];
};

/** A list that the worker changed; nothing when she left it as it was. */
export function changedList<T>(
  record: object | null | undefined,
  ...fields: string[]
): T[] | undefined {
  // Undefined tells the caller that nothing was changed, while an emptied list comes back as [].
  // Past this line the record cannot be null. Several fields are joined in the order given.
  if (!fields.some((field) => stands(record, field))) return undefined;
  return fields.flatMap((field) => ((record as Record<string, T[] | null>)[field] ?? []) as T[]);
}
