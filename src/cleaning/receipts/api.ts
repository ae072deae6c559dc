import { urlsOf } from '../../services/navigation/urlTable';
import { type Page, sortBy } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { URLConfig_ClueManage } from '../../shared/lead/api';

const urls = urlsOf(URLConfig_ClueManage);

/** The newest lead with the phone. */
export async function queryClueByPhone(customerPhone: string) {
  const page = await ask<Page<Sent<{ id: Id; customerId: Id; customerName: string }>>>(
    urls.queryClueList,
    { customerPhone, sortInfos: sortBy('optTime') },
  );
  return page?.dataList?.[0];
}

export const queryAuntByPhone = (phone: string) =>
  ask<Sent<{ id: Id; identity: { name: string } }> | null>('/b/aunt/queryAuntDetailByPhone', {
    phone,
  });
