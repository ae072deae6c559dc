import { useState } from 'react';
import type { Id } from '../../services/request/sent';
import { queryAuntByPhone, queryClueByPhone } from './api';

/** Whom the money concerns. */
export interface Party {
  phone: string;
  name: string;
  /** Empty for somebody without a record. */
  userId: Id;
  /** Name and id have been looked up for the phone. */
  isKnown?: boolean;
}

const nobody: Party = { phone: '', name: '', userId: '' };

async function search(phone: string, isWorker: boolean): Promise<Party> {
  if (isWorker) {
    const aunt = await queryAuntByPhone(phone);
    return { phone, name: aunt?.identity?.name ?? '', userId: aunt?.id ?? '', isKnown: true };
  }
  const clue = await queryClueByPhone(phone);
  const { customerName, customerId } = clue ?? {};
  return { phone, name: customerName ?? '', userId: customerId ?? '', isKnown: true };
}

/** The party of an entry, found by phone. Another phone is another party until it is looked up. */
export function useParty() {
  const [party, setParty] = useState(nobody);
  return {
    party,
    async lookUp(isWorker: boolean): Promise<void> {
      if (party.isKnown) return;
      const found = await search(party.phone, isWorker);
      // Something else may have been typed or chosen since.
      setParty((held) => (held === party ? found : held));
    },
    choose: (next: Partial<Party> = {}) => setParty({ ...nobody, ...next }),
  };
}
