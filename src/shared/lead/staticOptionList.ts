/**
 * Supplies the fixed choices offered when a lead's wishes are filled in, some as value and text
 * pairs, others as plain texts. The values are codes and don't follow the display order: "2" comes
 * first among the sexes and last among the working times. Reordering pairs therefore changes only
 * what is shown, while moving a plain text changes what its position means.
 */
export interface StaticOption {
  value: string;
  text: string;
}

/**
 * Both ends are included and the numbers become texts: 2000 to 20000 by 2000 gives (18000 / 2000)
 * + 1 = 10 entries. If the step doesn't divide the span, the length is cut to a whole number and
 * the list stops below the upper end.
 */
const range = (from: number, to: number, step = 1) =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => String(from + index * step));

/**
 * What a customer asks of a worker. Pickers show the entries in this order,
 * and the lists of plain texts are read by position.
 */
export const staticOptionList = {
  sexList: [
    { value: '2', text: '女' },
    { value: '1', text: '男' },
    { value: '3', text: '均可' },
  ] as StaticOption[],

  education: [
    { value: '0', text: '不限' },
    { value: '1', text: '小学' },
    { value: '2', text: '初中' },
    { value: '3', text: '中专' },
    { value: '4', text: '职高' },
    { value: '5', text: '高中' },
    { value: '6', text: '大专' },
    { value: '7', text: '本科' },
    { value: '8', text: '研究生及以上' },
  ] as StaticOption[],

  workTimeList: [
    { value: '0', text: '住家' },
    { value: '1', text: '全天白班' },
    { value: '3', text: '上午白班' },
    { value: '4', text: '下午白班' },
    { value: '5', text: '钟点' },
    { value: '2', text: '均可' },
  ] as StaticOption[],

  birthPlaceList: [
    { value: '0', text: '不限籍贯' },
    { value: '1', text: '要北方家政员', param: '北方' },
    { value: '2', text: '要南方家政员', param: '南方' },
    { value: '3', text: '按具体省/市选择' },
  ] as (StaticOption & { param?: string })[],

  clueStateList: [
    { state: 1, name: '待跟进' },
    { state: 3, name: '跟进中' },
    { state: 5, name: '已签约' },
    { state: 9, name: '已失效' },
  ],

  ageList: ['不限', '20-30岁', '31-40岁', '41-50岁', '51-60岁'],

  workingLifeList: [
    '不限经验',
    '1年以内(做过一点,大概知道)',
    '1-3年(入门级别)',
    '3-5年(经验丰富)',
    '5年以上(贵点也没关系)',
  ],

  workLenList: [...range(1, 12).map((months) => `${months}个月`), '1年', '2年', '长期'],

  familyPopulationList: range(1, 10),

  /** Two wheels: the lowest and the highest monthly salary in yuan. */
  salaryList: [
    [...range(2000, 20000, 2000), '25000', '30000', '35000'],
    ['左右', ...range(4000, 20000, 2000), '25000', '30000', '35000', '40000'],
  ],
};
