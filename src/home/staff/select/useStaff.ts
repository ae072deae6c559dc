import { useLoad } from '../../../kit/loading/useLoad';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { myCompany } from '../../../services/login/session';
import { deviceStorage } from '../../../services/login/deviceStorage';
import { queryEmployees, type EmployeeRecord } from '../../../services/staff';
import { sortBy } from '../../../services/request/page';

const { StaffSelectCache } = globalValueConfig.userCacheKey;

/** The last staff list of this phone. The Android host may have changed the account since: another company's is passed over. */
async function readCache(): Promise<EmployeeRecord[]> {
  try {
    const staff: EmployeeRecord[] = JSON.parse((await deviceStorage.get(StaffSelectCache)) ?? '[]');
    const isOurs = staff.every(
      ({ companyId }) => !companyId || String(companyId) === String(myCompany()),
    );
    return isOurs ? staff : [];
  } catch {
    return [];
  }
}

/** The company's staff, kept on the phone for the next time. */
async function loadStaff(): Promise<EmployeeRecord[] | null> {
  const staff = (
    await queryEmployees({
      state: 1,
      pageNum: 0,
      pageSize: 500,
      excludeAdminFlag: 1,
      sortInfos: sortBy('addTime'),
    })
  )?.dataList;
  if (!staff) return null;
  deviceStorage.set(StaffSelectCache, JSON.stringify(staff)).catch(() => {});
  return staff;
}

const NOBODY: EmployeeRecord[] = [];

/** The staff to choose from: the given list, or the company's, for which the last one stands in until it comes. */
export function useStaff(given: EmployeeRecord[] | undefined) {
  const isGiven = !!given?.length;
  const cached = useLoad(async () => (isGiven ? null : readCache()), [isGiven]);
  const loaded = useLoad(async () => (isGiven ? given : loadStaff()), [isGiven, given], {
    failed: '查询员工列表失败,请稍后重试',
  });
  return { staff: loaded.value ?? cached.value ?? NOBODY, loaded };
}
