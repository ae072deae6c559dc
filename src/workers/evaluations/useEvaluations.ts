import { useCallback, useEffect, useState } from 'react';
import { usePages } from '../../kit/list/usePages';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import { CommenterType, queryComments } from '../api';
import type { AuntComment } from '../records';

export interface SharedWarning {
  warning: string;
  addTime?: number;
}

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
  const customers = usePages(
    { auntId, commenterType: CommenterType.customer, pageSize: 10 },
    queryComments,
  );

  const loadNotes = useCallback(() => {
    newestNotes(
      queryComments({ auntId, commenterType: CommenterType.teacher, pageNum: 0, pageSize: 50 }),
    ).then(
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
  function change(id: Id, fields: Partial<AuntComment>) {
    setNotes((held) => held?.map((note) => (note.id === id ? { ...note, ...fields } : note)));
    customers.change(id, fields);
  }

  async function turnDisplay(comment: AuntComment) {
    const displayFlag = comment.displayFlag ? 0 : 1;
    try {
      await request.post('/b/auntcomment/updateDisplayFlag', { id: comment.id, displayFlag }, true);
      MessageTips.showTips(`评价已${displayFlag ? '显示' : '隐藏'}`);
      change(comment.id, { displayFlag });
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
    if (comment.commenterType === CommenterType.teacher) loadNotes();
    else customers.remove(comment.id);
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
      customers.refresh();
    },
  };
}
