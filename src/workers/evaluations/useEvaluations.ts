import { useCallback, useEffect, useState } from 'react';
import { useListQuery } from '../../kit/list/useListQuery';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import type { AuntComment, Id } from '../records';

const CUSTOMER = 1;
const TEACHER = 3;

export interface SharedWarning {
  warning: string;
  addTime?: number;
}

interface Page {
  dataList?: AuntComment[];
  pageNum?: number;
}

const loadPage = (auntId: Id, commenterType: number, pageNum: number, pageSize: number) =>
  request.post<Page | null>('/b/auntcomment/list', { auntId, pageNum, pageSize, commenterType });

/** The warnings of other companies, only while this one takes part in sharing them. */
async function loadWarnings(id: Id): Promise<SharedWarning[] | undefined> {
  if (!(await request.post('/core/systemconfig/blackListSharePlanToggle'))) return undefined;
  return (await request.post('/b/auntcomment/queryCommentWarning', { id })) ?? [];
}

/** Everything said about a worker, and what can be done with it. */
export function useEvaluations(auntId: Id) {
  /** Absent while the company takes no part in the plan. */
  const [warnings, setWarnings] = useState<SharedWarning[]>();
  /** Absent until they have come, null after a failure. */
  const [notes, setNotes] = useState<AuntComment[] | null>();
  const newestWarnings = useNewest();
  const newestNotes = useNewest();
  const customers = useListQuery<AuntComment>(auntId, async (pageNum) => {
    const page = await loadPage(auntId, CUSTOMER, pageNum, 10);
    // Without a total the list asks on until a page comes back empty.
    return { dataList: page?.dataList ?? [], pageNum: page?.pageNum };
  });

  const loadNotes = useCallback(() => {
    newestNotes(loadPage(auntId, TEACHER, 0, 50)).then(
      (page) => setNotes(page?.dataList ?? []),
      () => setNotes((held) => held ?? null),
    );
  }, [auntId, newestNotes]);

  const load = useCallback(() => {
    newestWarnings(loadWarnings(auntId)).then(setWarnings, () => {});
    loadNotes();
  }, [auntId, loadNotes, newestWarnings]);
  useEffect(load, [load]);

  /** Puts a changed evaluation in its place, among the notes or the customers' rows. */
  function replace(old: AuntComment, changed: AuntComment) {
    setNotes((held) => held?.map((note) => (note.id === old.id ? changed : note)));
    customers.ref.current?.replaceItem(old, changed);
  }

  async function turnDisplay(comment: AuntComment) {
    const displayFlag = comment.displayFlag ? 0 : 1;
    try {
      await request.post('/b/auntcomment/updateDisplayFlag', { id: comment.id, displayFlag }, true);
      MessageTips.showTips(`评价已${displayFlag ? '显示' : '隐藏'}`);
      replace(comment, { ...comment, displayFlag });
    } catch {
      // The request has told the user.
    }
  }

  async function remove(comment: AuntComment) {
    MessageTips.showLoading();
    try {
      await request.post('/b/auntcomment/delete', { id: comment.id });
    } catch {
      MessageTips.hideLoading();
      return;
    }
    MessageTips.hideLoading();
    if (comment.commenterType === TEACHER) loadNotes();
    else customers.ref.current?.deleteItem(comment);
    MessageTips.showTips('评价已删除');
  }

  return {
    warnings,
    notes,
    customers,
    load,
    turnDisplay,
    remove,
    reload() {
      load();
      customers.ref.current?.onRefresh();
    },
  };
}
