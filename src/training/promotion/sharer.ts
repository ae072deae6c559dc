import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/globalValueConfig';

/** The employee who shares, and where he works. */
export const staffParams = () => ({
  companyId: appConfig.companyId,
  shopCode: globalValueConfig.shopCode,
  employeeId: globalValueConfig.userInfo?.id,
});

/** Tells the training mini program who shared it. The employee counts as the worker too. */
export const sharerParams = () => ({
  ...staffParams(),
  auntId: globalValueConfig.userInfo?.id,
});

/** Pages of the training mini program. */
export const SCHOOL_PAGE = 'pages/index/index';

export const coursePage = (type?: string): string =>
  type === 'doubleTeacher'
    ? 'pages/doubleDivision/doubleDivision'
    : 'pages/curriculumDetail/curriculumDetail';
