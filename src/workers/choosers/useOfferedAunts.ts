import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { isSameRecord } from '../../kit/list/isSameRecord';
import type { PageResult } from '../../kit/list/pageQuery';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
import type { AuntRecord } from '../records';
import { itemOf, type ChooseAuntItem } from './chooserItems';

type Params = NonNullable<ParamsOf<'ChooseAunt'>>;

interface Query {
  path: string;
  body: object;
}

interface Offered {
  items: ChooseAuntItem[];
  pageNum: number;
  totalCount: number;
  isLoading: boolean;
  hasFailed: boolean;
  /** What the rows answer: further pages repeat it. */
  query?: Query;
}

const nothing: Offered = {
  items: [],
  pageNum: 0,
  totalCount: 0,
  isLoading: false,
  hasFailed: false,
};

const holds = (text: string | undefined, part: string) => (text ?? '').includes(part);

/** What was entered since the first page has moved rows on to this one: they stand already. */
function withNew(held: ChooseAuntItem[], rows: ChooseAuntItem[]): ChooseAuntItem[] {
  const ids = new Set(held.map(({ auntId }) => auntId));
  return [...held, ...rows.filter(({ auntId }) => !ids.has(auntId))];
}

/** The workers to choose from: the company's, or only those that the opener hands in. */
export function useOfferedAunts({ contain, auntList, searchParams, initSelecteValue }: Params) {
  const handedIn = (auntList ?? []) as ChooseAuntItem[];
  const [offered, setOffered] = useState<Offered>(() =>
    contain ? { ...nothing, items: handedIn } : { ...nothing, isLoading: true },
  );
  const [areConditionsOn, setConditionsOn] = useState(true);
  const [text, setText] = useState('');
  const newest = useNewest();
  /** At most one query runs; what is asked for meanwhile follows it. */
  const running = useRef<Query & { pageNum: number }>(undefined);
  const waiting = useRef<Query>(undefined);

  function queryFor(search: string, withConditions: boolean): Query {
    if (!withConditions && search.trim()) {
      return {
        path: '/b/aunt/searchByPhoneAndName',
        body: { pageSize: 10, phoneAndName: search },
      };
    }
    const conditions = withConditions ? searchParams : undefined;
    const pageSize = handedIn.length + 10;
    return { path: '/b/aunt/list', body: { pageSize, multi: search, ...conditions } };
  }

  const loadPage = useLatest((query: Query, pageNum: number) => {
    running.current = { ...query, pageNum };
    MessageTips.showLoading('加载中...');
    setOffered((held) => ({ ...held, isLoading: true }));
    const answer = request.post<Partial<PageResult<AuntRecord>> | null>(query.path, {
      ...query.body,
      pageNum,
    });
    newest(answer, pageNum).then(
      (page) => {
        const rows = (page?.dataList ?? []).map((aunt) => itemOf(aunt, initSelecteValue));
        end((held) => ({
          items: pageNum === 0 ? rows : withNew(held.items, rows),
          pageNum,
          totalCount: page?.totalCount ?? 0,
          isLoading: false,
          hasFailed: false,
          query,
        }));
      },
      () => end((held) => ({ ...held, isLoading: false, hasFailed: true })),
    );
  });

  function end(outcome: (held: Offered) => Offered) {
    const next = waiting.current;
    running.current = undefined;
    waiting.current = undefined;
    if (next) {
      loadPage(next, 0);
      return;
    }
    MessageTips.hideLoading();
    setOffered(outcome);
  }

  const load = useLatest((search: string = text, withConditions: boolean = areConditionsOn) => {
    if (contain) return;
    const query = queryFor(search, withConditions);
    if (!running.current) loadPage(query, 0);
    else
      waiting.current = isSameRecord({ ...query, pageNum: 0 }, running.current) ? undefined : query;
  });
  useEffect(() => load(), [load]);
  // Leaving during a load must not leave its indicator behind, nor end the one of the next screen.
  useEffect(
    () => () => {
      if (running.current) MessageTips.hideLoading();
    },
    [],
  );

  const left = new Set(handedIn.map(({ insuredNo }) => insuredNo));
  const items = contain
    ? offered.items.filter(
        ({ insuredName, insuredMobile }) => holds(insuredName, text) || holds(insuredMobile, text),
      )
    : auntList
      ? offered.items.filter(({ insuredNo }) => !left.has(insuredNo))
      : offered.items;

  return {
    ...offered,
    items,
    totalCount: contain ? items.length : offered.totalCount,
    text,
    areConditionsOn,
    reload: useCallback(() => load(), [load]),
    loadMore() {
      const { query, pageNum, totalCount } = offered;
      if (!query || running.current || offered.items.length >= totalCount) return;
      loadPage(query, pageNum + 1);
    },
    /** Each typed text is asked at once; an emptied field asks nothing. */
    type(next: string) {
      setText(next);
      if (next) load(next);
    },
    submit(next: string) {
      setText(next);
      load(next);
    },
    dropConditions() {
      setConditionsOn(false);
      if (searchParams) load(text, false);
      else setText('');
    },
  };
}
