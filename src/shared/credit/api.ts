import { ask } from '../../services/request/request';
import type { CreditReport } from './records';

/** The newest report on that identity number, in whatever state it is. */
export const queryNewestReport = (idCard: string) =>
  ask<CreditReport | null>('/b/report/queryCreditByIdCard', { idCard }, { method: 'GET' });
