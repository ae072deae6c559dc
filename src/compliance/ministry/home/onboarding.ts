import { isSame } from '../../../services/values/isSame';
import type { MinistryBusinessInfo } from '../records';

const sumOf = (...counts: (number | null | undefined)[]): number =>
  counts.reduce<number>((sum, count) => sum + (Number(count) || 0), 0);

/** How far the company has come, as the home shows it. */
export function onboardingOf(info: MinistryBusinessInfo) {
  const { successReportCount, waitingReportCount, unReportCount, failureReportCount } = info;
  const hasAccount = isSame(info.businessState, 1);
  const canReport = !isSame(info.businessAppState, 0);
  // Failed reports alone show no count, though the total holds them.
  const reported = sumOf(successReportCount, waitingReportCount, unReportCount);
  return {
    hasAccount,
    hasApplication: isSame(info.businessAppState, 1),
    /** Also while nothing is known of the application. */
    canReport,
    count:
      canReport && reported > 0
        ? `${successReportCount || 0}/${sumOf(reported, failureReportCount)}`
        : undefined,
  };
}
