import { me, myCompany, myShop } from '../../services/login/session';

/** The employee who shares, and where he works. */
export const staffParams = () => ({
  companyId: myCompany(),
  shopCode: myShop().id,
  employeeId: me().id,
});

/** Tells the training mini program who shared it. The employee counts as the worker too. */
export const sharerParams = () => ({
  ...staffParams(),
  auntId: me().id,
});

/** Pages of the training mini program. */
export const SCHOOL_PAGE = 'pages/index/index';

export const coursePage = (type?: string): string =>
  type === 'doubleTeacher'
    ? 'pages/doubleDivision/doubleDivision'
    : 'pages/curriculumDetail/curriculumDetail';
