export const COURSE_TYPE_VIDEO = 1;
export const COURSE_TYPE_LIVE_CLASS = 2;
/** For owners of companies. */
export const COURSE_TYPE_OWNERS = 4;
/** Several courses sold together. */
export const COURSE_TYPE_PACKAGE = 5;

/** What a course's row offers. */
export const ClassCellType = {
  class_list: 'price',
  class_manager: 'manage',
  detail_recommend: 'recommend',
  commercial_College: 'commercialCollege',
  commercial_college_recommend: 'commercialCollegeRecommend',
  commercial_College_buy: 'commercialCollegeBuy',
  commercial_College_browse: 'commercialCollegeBrowse',
} as const;

export type ClassCellMode = (typeof ClassCellType)[keyof typeof ClassCellType];
