import { request } from '../../services/request/request';
import type { ExclusiveServerInfo } from './ExclusiveServerModal';

/** Who looks after the company. */
export const queryServer = () =>
  request.post<ExclusiveServerInfo | null>('/b/crmsystemservice/query', { random: Math.random() });
