import { ask } from './request/request';
import type { Sent } from './request/sent';

export type Company = Sent<{
  name: string;
  logoUrl: string;
  /** As its certificate names it. */
  certificationName: string;
  creditCode: string;
}>;

/** The company of the signed-in employee. */
export const queryCompany = () => ask<Company | null>('/b/company/query', {});
