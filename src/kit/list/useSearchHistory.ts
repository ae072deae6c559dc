import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceStorage } from '../../services/deviceStorage';
import { MessageTips } from '../../services/MessageTips';

/** Stands between the stored terms: one that holds it comes back as two. */
const SEPARATOR = ',';

async function readTerms(key: string): Promise<string[]> {
  try {
    const stored = await deviceStorage.get(key);
    return stored ? stored.split(SEPARATOR) : [];
  } catch (failure) {
    console.log('读取历史搜索失败', failure);
    return [];
  }
}

/** Past search terms, each once, the oldest first. */
export function useSearchHistory(key: string) {
  const [terms, setTerms] = useState<string[]>([]);
  const held = useRef<string[]>([]);
  const reading = useRef<Promise<void>>(undefined);

  const hold = useCallback((next: string[]) => {
    held.current = next;
    setTerms(next);
  }, []);
  useEffect(() => {
    reading.current = readTerms(key).then(hold);
  }, [key, hold]);

  return {
    terms,
    async save(term: string) {
      // A search may be quicker than the device.
      await reading.current;
      if (!term || held.current.includes(term)) return;
      hold([...held.current, term]);
      try {
        await deviceStorage.set(key, held.current.join(SEPARATOR));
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
