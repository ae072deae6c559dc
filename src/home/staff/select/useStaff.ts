import { useCallback, useEffect, useState } from 'react';
import { useNewest } from '../../../kit/useNewest';
import { appConfig } from '../../../services/config/appConfig';
import { globalValueConfig } from '../../../services/config/globalValueConfig';
import { deviceStorage } from '../../../services/deviceStorage';
import { MessageTips } from '../../../services/MessageTips';
import { request } from '../../../services/request/request';
import type { EmployeeRecord } from '../records';

const { StaffSelectCache } = globalValueConfig.userCacheKey;

const QUERY = {
  state: 1,
  pageNum: 0,
  pageSize: 500,
  excludeAdminFlag: 1,
  sortInfos: [{ field: 'addTime', sort: 'desc' }],
};

/** The last staff list of this phone. The Android host may have changed the account since: another company's is passed over. */
async function readCache(): Promise<EmployeeRecord[]> {
  try {
    const staff: EmployeeRecord[] = JSON.parse((await deviceStorage.get(StaffSelectCache)) ?? '[]');
    const isOurs = staff.every(
      ({ companyId }) => !companyId || String(companyId) === String(appConfig.companyId),
    );
    return isOurs ? staff : [];
  } catch {
    return [];
  }
}

/** The staff to choose from: the given list, or the company's, for which the last one stands in until it comes. */
export function useStaff(given: EmployeeRecord[] = []) {
  const isGiven = given.length > 0;
  const [staff, setStaff] = useState(given);
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>(isGiven ? 'ready' : 'loading');
  const newest = useNewest();

  const load = useCallback(() => {
    setState('loading');
    newest(request.post<{ dataList?: EmployeeRecord[] }>('/b/employee/queryPageList', QUERY)).then(
      (answer) => {
        setState('ready');
        if (!answer?.dataList) return;
        setStaff(answer.dataList);
        deviceStorage.set(StaffSelectCache, JSON.stringify(answer.dataList)).catch(() => {});
      },
      () => {
        setState('failed');
        MessageTips.showTips('查询员工列表失败,请稍后重试');
      },
    );
  }, [newest]);

  useEffect(() => {
    if (isGiven) return;
    newest(readCache()).then((cached) => {
      setStaff(cached);
      load();
    });
  }, [isGiven, newest, load]);

  return { staff, state, load };
}
