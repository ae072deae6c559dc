import { useCallback, useEffect, useRef, useState } from 'react';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { Option } from '../filterRecords';

type Answer = { dataList?: { id: Id; name: string }[] } | null;

const DOMESTIC_SERVICES = 11;

/** The service types of the dictionary. `load` asks again only for what has not come. */
export function useJobTypes() {
  const [types, setTypes] = useState<Option[]>([]);
  const isAsked = useRef(false);

  const load = useCallback(() => {
    if (isAsked.current) return;
    isAsked.current = true;
    request.post<Answer>('/b/product/queryDictionary', { cateId: DOMESTIC_SERVICES }).then(
      (answer) =>
        setTypes((answer?.dataList ?? []).map(({ id, name }) => ({ text: name, value: id }))),
      (failure) => {
        isAsked.current = false;
        MessageTips.showTips(failureText(failure));
      },
    );
  }, []);
  useEffect(load, [load]);

  return { types, load };
}
