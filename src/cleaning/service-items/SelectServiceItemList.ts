export const SINGLE = 1;
export const PACKAGE = 2;
const PLACEMENT = 3;

export interface ServiceKind {
  type: number;
  title: string;
  text: string;
}

/** The kinds of what a company sells. */
export const SelectServiceItemList: ServiceKind[] = [
  {
    type: SINGLE,
    title: '单次服务',
    text: '（指单次的家庭日常保洁，油烟机清洗等项目）',
  },
  {
    type: PACKAGE,
    title: '套餐服务',
    text: '（指家庭保洁套餐，或产后修复套餐等项目）',
  },
  {
    type: PLACEMENT,
    title: '家政长单',
    text: '（指月嫂、保姆等中介类的长单）',
  },
];
