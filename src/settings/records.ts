import type { Sent } from '../services/request/sent';

/** A flag or a number that the back end sends, and the forms write, in either form. */
export type Digit = number | string;

/** What the user's post allows, as a tree of routes. */
export type PermissionNode = Sent<{ tree: { path: string }; children: PermissionNode[] }>;

/** What the company's administrators set, by the numbers that the back end keeps it under. */
export const ConfigItem = {
  launchPicture: 1,
  lostCustomers: 2,
  /** Whose phone stands below a shared résumé: "0" the shop's, "1" that of who shares it. */
  resumePhone: 3,
  articleLink: 4,
  /** 1 while the company takes part in the shared warnings. */
  sharePlan: 5,
} as const;

/** The second item holds a `state`, the others a `value`. */
export type CompanyConfig = Record<number, Sent<{ value: Digit; state: Digit }> | null | undefined>;

export type SharePlanFigures = Sent<{
  companyName: string;
  /** Warnings that the company has shared. */
  allShareCount: number;
  platformTodayAddShareCount: number;
  joinCompanyCount: number;
  allWarningCount: number;
}>;
