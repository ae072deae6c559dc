import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useLayoutEffect } from 'react';
import { TypedContext } from '../../../look/layer/typed';
import { useLatest } from '../../useLatest';

type Refusal = () => string | undefined;

interface Page {
  /** Tell why the text of each box can't go out, with the sheet or dialog that the box stands in. */
  boxes: Set<{ refusal: Refusal; sheet: unknown }>;
  /** What could not be read, by the names of the boxes: these are drawn anew when their row or sheet comes back. */
  unread: Map<string, string>;
}

const pages = new WeakMap<object, Page>();

/** Whether the fields within stand on a tab that another one covers. */
export const CoveredContext = createContext(false);

/** For the fields of a host's own module, which may stand in no stack. */
const noPage = {};

function usePage(): Page {
  const key = useContext(NavigationContext) ?? noPage;
  const page = pages.get(key) ?? { boxes: new Set(), unread: new Map() };
  pages.set(key, page);
  return page;
}

export const useUnread = (): Page['unread'] => usePage().unread;

/** Has the form around a box ask for its `refusal` while it stands there. */
export function useTellRefusal(refusal: Refusal): void {
  const { boxes } = usePage();
  const sheet = useContext(TypedContext);
  const isCovered = useContext(CoveredContext);
  const newest = useLatest(() => (isCovered ? undefined : refusal()));
  useLayoutEffect(() => {
    const box = { refusal: newest, sheet };
    boxes.add(box);
    return () => void boxes.delete(box);
  }, [boxes, sheet, newest]);
}

/** Tells why what is typed on the page can't go out: in the sheet on top, while there is one with fields. */
export function useTypedRefusal(): Refusal {
  const { boxes } = usePage();
  return useCallback(() => {
    const all = [...boxes];
    const sheet = all.findLast((box) => box.sheet)?.sheet;
    const asked = all.filter((box) => box.sheet === sheet);
    return asked.map(({ refusal }) => refusal()).find(Boolean);
  }, [boxes]);
}
