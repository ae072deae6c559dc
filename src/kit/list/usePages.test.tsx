import { act, renderHook } from '@testing-library/react-native';
import { after, toasts } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import { noteChange, refetchAll } from '../../services/request/changes';
import type { AskOptions } from '../loading/useAsking';
import { usePages } from './usePages';

interface Row {
  id: number;
  name?: string;
}

interface Asked {
  state: string;
  pageNum: number;
  pageSize: number;
  answer: (dataList: Row[], totalCount?: number) => Promise<void>;
  fail: () => Promise<void>;
}

const rows = (first: number, count: number): Row[] =>
  Array.from({ length: count }, (_, index) => ({ id: first + index }));

function open(options?: AskOptions) {
  startPhone('android');
  const asked: Asked[] = [];
  const ask = (query: { state: string; pageNum: number; pageSize: number }) =>
    new Promise<{ dataList: Row[]; totalCount?: number }>((resolve, reject) =>
      asked.push({
        ...query,
        answer: (dataList, totalCount) => act(async () => resolve({ dataList, totalCount })),
        fail: () => act(async () => reject({ message: '网络差' })),
      }),
    );
  let draws = 0;
  const view = renderHook(
    ({ state, choice }: { state: string; choice?: unknown }) => {
      draws++;
      return usePages({ pageSize: 10, state }, ask, { ...options, choice });
    },
    {
      initialProps: { state: '全部' },
    },
  );
  return {
    asked,
    newest: () => asked.at(-1)!,
    pages: () => view.result.current,
    draws: () => draws,
    ids: () => view.result.current.rows.map(({ id }) => id),
    change: (state: string, choice?: unknown) => view.rerender({ state, choice }),
    leave: view.unmount,
  };
}

test('an answer to an older query is dropped, whichever way it ends', async () => {
  const { asked, pages, ids, change, newest } = open();
  change('待跟进');
  await newest().answer(rows(1, 2), 2);
  await asked[0]!.answer(rows(50, 2), 2);
  expect(ids()).toEqual([1, 2]);

  change('已签约');
  change('待跟进');
  await asked[2]!.fail();
  expect([pages().state, toasts()]).toEqual(['first', []]);
  await newest().fail();
  expect([ids(), pages().state, toasts()]).toEqual([[], 'firstFailed', ['网络差']]);
  expect(pages().totalCount).toBeUndefined();
});

test('a failure keeps the rows and is asked again, and no row comes twice', async () => {
  const { asked, pages, ids, newest } = open();
  await newest().answer(rows(0, 10), 12);
  act(() => pages().loadMore());
  await newest().fail();
  expect([ids().length, pages().state]).toEqual([10, 'nextFailed']);
  act(() => pages().loadMore());
  // Another was entered meanwhile and has moved the last one on: the pages before are read again.
  await newest().answer(rows(9, 3), 13);
  await newest().answer([{ id: 99 }, ...rows(0, 9)], 13);
  expect([ids(), pages().state]).toEqual([[99, ...rows(0, 12).map(({ id }) => id)], 'ended']);

  act(() => void pages().refresh());
  await newest().fail();
  expect([ids().length, pages().state]).toEqual([13, 'ended']);
  expect(asked.map(({ pageNum }) => pageNum)).toEqual([0, 1, 1, 0, 0]);
});

test('the same choice made again begins at the first row, and its rows stay until they come anew', async () => {
  const { pages, ids, change, newest } = open();
  await newest().answer(rows(0, 10), 12);
  const { question } = pages();
  change('全部', ['全部']);
  expect([pages().question, pages().state, ids().length]).toEqual([question + 1, 'first', 10]);
  await newest().fail();
  expect(ids()).toHaveLength(10);
});

test('a list that tells of failures by itself says it aloud where its rows stay', async () => {
  const { pages, newest } = open({ quiet: true });
  await newest().fail();
  expect(toasts()).toEqual([]);
  act(() => void pages().refresh());
  await newest().answer(rows(0, 10), 12);
  act(() => void pages().refresh());
  await newest().fail();
  expect(toasts()).toEqual(['网络差']);
  act(() => pages().loadMore());
  await newest().fail();
  expect(toasts()).toHaveLength(1);
});

test('an answer that was asked before a change is not taken', async () => {
  const { asked, pages, ids, newest } = open();
  act(() => void pages().refresh());
  expect(asked).toHaveLength(1);
  act(() => pages().renew());
  await asked[0]!.answer(rows(0, 3), 3);
  expect(pages().state).toBe('first');
  await newest().answer(rows(1, 2), 2);
  expect(ids()).toEqual([1, 2]);
});

/** Has the list of the back end answer all that is asked, and gives the numbers of the pages. */
const answering = (asked: Asked[], stored: () => Row[]) => async () => {
  const pageNums = [];
  for (let each = asked.shift(); each; each = asked.shift()) {
    const { pageNum } = each;
    pageNums.push(pageNum);
    await each.answer(stored().slice(pageNum * 10, pageNum * 10 + 10), stored().length);
  }
  return pageNums;
};

test('deletions skip no row, also during a load', async () => {
  const { asked, pages, ids } = open();
  let stored = rows(0, 40);
  const answerAll = answering(asked, () => stored);
  const remove = (id: number) => {
    stored = stored.filter((row) => row.id !== id);
    act(() => pages().remove(id));
  };
  await answerAll();
  act(() => pages().loadMore());
  await answerAll();
  remove(3);
  expect(pages().totalCount).toBe(39);
  act(() => pages().loadMore());
  remove(4);
  await answerAll();
  expect(ids()).toEqual(stored.slice(0, 30).map(({ id }) => id));

  stored = [];
  act(() => ids().forEach((id) => pages().remove(id)));
  expect(pages().state).toBe('first');
  await answerAll();
  expect(pages().state).toBe('ended');
});

test('a change outlasts what was asked before it', async () => {
  const { asked, pages, newest } = open();
  await newest().answer([{ id: 1, name: '上架' }], 1);
  act(() => void pages().refresh());
  act(() => pages().change(1, { name: '下架' }));
  await asked[1]!.answer([{ id: 1, name: '上架' }], 1);
  expect(pages().rows).toEqual([{ id: 1, name: '下架' }]);
  await newest().answer([{ id: 1, name: '下架' }], 1);
  expect([asked.length, pages().state]).toEqual([3, 'ended']);
});

test('a back end that tells another total with each page is not asked for ever', async () => {
  const { asked, pages, newest } = open();
  await newest().answer(rows(0, 10), 60);
  act(() => pages().loadMore());
  let answered = 1;
  for (; answered < asked.length && answered < 20; answered += 1) {
    const { pageNum, answer } = asked[answered]!;
    await answer(rows(pageNum * 10, 10), 60 + pageNum);
  }
  expect(answered).toBeLessThan(5);
});

test('only pages around the rows in sight are read again, and the others when they come near', async () => {
  const { asked, pages, ids } = open();
  let stored = rows(0, 60);
  const answerAll = answering(asked, () => stored);
  await answerAll();
  for (const page of [1, 2, 3, 4, 5]) {
    act(() => pages().loadMore());
    expect(await answerAll()).toEqual([page]);
  }
  const see = (first: number) => act(() => pages().see!(pages().rows.slice(first, first + 5)));
  see(42);
  expect(await answerAll()).toEqual([]);

  // The one that the user has opened moves to the top, and a new one stands above it.
  stored = [{ id: 99 }, { id: 43 }, ...stored.filter(({ id }) => id !== 43)];
  act(() => pages().renew(true));
  expect(pages().state).toBe('ended');
  expect(await answerAll()).toEqual([3, 4, 5]);
  const others = rows(0, 60).filter(({ id }) => id !== 43);
  expect(ids().slice(0, 50)).toEqual(others.slice(0, 50).map(({ id }) => id));
  see(40);
  expect(await answerAll()).toEqual([]);
  see(5);
  expect(await answerAll()).toEqual([0, 1]);
  see(20);
  expect(await answerAll()).toEqual([2]);
  act(() => pages().loadMore());
  expect(await answerAll()).toEqual([6]);
  expect(pages().rows).toEqual(stored);

  // Under headings a row of a later page may stand above those of the first.
  act(() => pages().see!([pages().rows[45]!, ...pages().rows.slice(0, 4)]));
  act(() => pages().renew(true));
  expect(await answerAll()).toEqual([0, 1, 3, 4, 5]);

  // A new one comes after the pages in sight were read again, and moves another onto them.
  see(32);
  await answerAll();
  act(() => pages().renew(true));
  expect(await answerAll()).toEqual([2, 3, 4]);
  stored = [{ id: 98 }, ...stored];
  see(12);
  expect(await answerAll()).toEqual([0, 1, 2]);
  expect(ids().slice(0, 30)).toEqual(stored.slice(0, 30).map(({ id }) => id));
});

test.each([
  ['the top', (stored: Row[]) => [stored[17]!, ...stored.filter(({ id }) => id !== 17)]],
  ['the end', (stored: Row[]) => [...stored.filter(({ id }) => id !== 5), stored[5]!]],
])(
  'a record that has moved to %s unseen is not missing at the end of the list',
  async (_, move) => {
    const { asked, pages } = open({ onlyAfterChange: true });
    let stored = rows(0, 25);
    const answerAll = answering(asked, () => stored);
    await answerAll();
    stored = move(stored);
    for (let page = 1; page < 3; page++) {
      act(() => pages().loadMore());
      await answerAll();
    }
    expect([pages().rows, pages().state]).toEqual([stored, 'ended']);
  },
);

test('rows that are read again unasked are drawn only for a change, and the end stays in sight', async () => {
  const { pages, ids, draws, newest } = open();
  await newest().answer(rows(0, 10), 12);
  const before = draws();
  act(() => pages().renew(true));
  await newest().answer(rows(0, 10), 12);
  expect(draws()).toBe(before);

  act(() => pages().renew(true));
  act(() => pages().loadMore());
  await newest().answer(rows(0, 10), 12);
  expect([newest().pageNum, pages().state]).toEqual([1, 'next']);
  await newest().answer(rows(10, 2), 12);
  expect(ids()).toHaveLength(12);
});

test.each([
  ['who counts no rows', undefined, rows(0, 10)],
  ['who counts rows that are not shown', 14, []],
])('%s has a total at the end, and is not asked for ever', async (_, total, last) => {
  const { asked, pages, newest, draws } = open();
  await newest().answer(rows(0, 10), total);
  expect([pages().state, pages().totalCount]).toEqual(['idle', total]);
  act(() => pages().loadMore());
  await newest().answer(last, total);
  act(() => pages().loadMore());
  expect([asked.length, pages().state, pages().totalCount]).toEqual([2, 'ended', total ?? 10]);
  const before = draws();
  act(() => pages().renew(true));
  await newest().answer(rows(0, 10), total);
  expect([pages().state, draws()]).toEqual(['ended', before]);

  // A new row has moved the last one to a page of its own.
  act(() => pages().renew(true));
  await newest().answer([{ id: 50 }, ...rows(0, 9)], total);
  expect(pages().state).toBe('idle');
});

test('an empty first answer is the end, and nothing comes after leaving', async () => {
  const { asked, pages, newest, leave } = open();
  await newest().answer([], 0);
  act(() => pages().loadMore());
  expect(asked).toHaveLength(1);
  act(() => void pages().refresh());
  leave();
  await newest().fail();
  pages().renew();
  expect([asked.length, toasts()]).toEqual([2, []]);
});

test('a re-read drops no page that is awaited, and brings back nothing that was deleted just now', async () => {
  startPhone('android');
  const stored = rows(0, 25);
  const ask = async ({ pageNum }: { pageNum: number }) => ({
    dataList: stored.slice(pageNum * 10, pageNum * 10 + 10),
    totalCount: stored.length,
  });
  const { result } = renderHook(() => usePages({ pageSize: 10 }, ask));
  await after(0);
  await after(0, () => {
    result.current.loadMore();
    refetchAll();
  });
  expect(result.current.rows).toHaveLength(20);
  // The back end's list may not know of it yet.
  act(() => {
    noteChange();
    result.current.remove(3);
  });
  await after(500, () => result.current.see!(result.current.rows.slice(0, 5)));
  expect(result.current.rows).toHaveLength(19);
});
