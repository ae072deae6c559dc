import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceStorage } from '../../services/deviceStorage';
import { message } from '../../services/eventChannel';
import { globalValueConfig } from '../../services/globalValueConfig';
import { MessageTips } from '../../services/MessageTips';
import { ofLogin } from '../../services/session';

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
  read: (stored) => [JSON.parse(stored)].flat(),
  write: JSON.stringify,
};

async function readTerms(key: string, form: TermsForm): Promise<string[]> {
  try {
    const stored = await deviceStorage.get(key);
    return stored ? form.read(stored) : [];
  } catch (failure) {
    console.log('读取历史搜索失败', failure);
    return [];
  }
}

/** Tells one login from the next. */
const owner = ofLogin(() => ({}));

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
      const own = owner();
      reading.current = readTerms(key, form).then((stored) => {
        if (own === owner()) hold(stored);
      });
    };
    read();
    // The device may still have held what a former user had searched.
    return message.subscribe('login', read);
  }, [key, form, hold]);

  return {
    terms,
    async save(term: string) {
      // A search may be quicker than the device.
      await reading.current;
      if (!term || held.current.includes(term)) return;
      hold([...held.current, term]);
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
