import { appConfig } from '../../services/config/appConfig';
import { globalValueConfig } from '../../services/config/globalValueConfig';

/** Tells the training mini program who shared it. The employee counts as the worker too. */
export function sharerParams(): string {
  const { shopCode, userInfo } = globalValueConfig;
  const id = userInfo?.id ?? '';
  return `companyId=${appConfig.companyId}&shopCode=${shopCode}&employeeId=${id}&auntId=${id}`;
}

/** Pages of the training mini program. */
export const SCHOOL_PAGE = 'pages/index/index';

export const coursePage = (type?: string): string =>
  type === 'doubleTeacher'
    ? 'pages/doubleDivision/doubleDivision'
    : 'pages/curriculumDetail/curriculumDetail';
