import { ask } from '../../services/request/request';
import type { ExclusiveServerInfo } from './ExclusiveServerModal';

/** Who looks after the company. */
export const queryServer = () =>
  ask<ExclusiveServerInfo | null>('/b/crmsystemservice/query', { random: Math.random() });
