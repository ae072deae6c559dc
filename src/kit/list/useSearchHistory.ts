import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceStorage } from '../../services/login/deviceStorage';
import { message } from '../../services/eventChannel';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { MessageTips } from '../../services/feedback/MessageTips';
import { fetchMissingToken } from '../../services/request/request';
import { presentLogin, standing } from '../../services/login/session';

/** Where the device keeps a history: one of what goes with the login. */
export type HistoryKey = keyof typeof globalValueConfig.userCacheKey;

/** Keys under which the device keeps the search histories. */
export const SearchHistoryTypeEnum = {
  SearchHistoryClue: 'SearchHistoryClue',
  SearchHistoryAunt: 'SearchHistoryAunt',
} as const;

/** How a history's terms are stored. */
export interface TermsForm {
  read: (stored: string) => string[];
  write: (terms: string[]) => string;
}

/** A term that holds a comma comes back as two. */
const joinedTerms: TermsForm = {
  read: (stored) => stored.split(','),
  write: (terms) => terms.join(','),
};
export const jsonTerms: TermsForm = {
  read: (stored) => [JSON.parse(stored)].flat().filter((term) => typeof term === 'string'),
  write: JSON.stringify,
};

/** Until it is known who has come, the device may still hold what somebody else has searched. */
const isKnown = () => standing() === 'known';

async function readTerms(key: string, form: TermsForm): Promise<string[]> {
  try {
    await fetchMissingToken();
    if (!isKnown()) return [];
    const stored = await deviceStorage.get(key);
    return stored ? form.read(stored) : [];
  } catch (failure) {
    console.log('读取历史搜索失败', failure);
    return [];
  }
}

/** Past search terms, each once, the oldest first. */
export function useSearchHistory(key: HistoryKey, form = joinedTerms) {
  const [terms, setTerms] = useState<string[]>([]);
  const held = useRef<string[]>([]);
  const reading = useRef<Promise<void>>(undefined);

  const hold = useCallback((next: string[]) => {
    held.current = next;
    setTerms(next);
  }, []);
  useEffect(() => {
    const read = () => {
      const own = presentLogin();
      reading.current = readTerms(key, form).then((stored) => {
        if (own === presentLogin()) hold(stored);
      });
    };
    read();
    const ends = ['login', 'userKnown'].map((event) => message.subscribe(event, read));
    return () => ends.forEach((end) => end());
  }, [key, form, hold]);

  return {
    terms,
    async save(term: string) {
      // A search may be quicker than the device.
      await reading.current;
      if (!term || held.current.includes(term)) return;
      hold([...held.current, term]);
      if (!isKnown()) return;
      try {
        await deviceStorage.set(key, form.write(held.current));
      } catch (failure) {
        console.log('保存历史搜索失败', failure);
      }
    },
    async clear() {
      try {
        await deviceStorage.remove(key);
        hold([]);
      } catch {
        MessageTips.showTips('删除失败');
      }
    },
  };
}
