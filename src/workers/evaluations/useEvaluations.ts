import { useCallback } from 'react';
import { usePages } from '../../kit/list/usePages';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../services/useSend';
import {
  CommenterType,
  deleteComment,
  queryComments,
  querySharedWarnings,
  showComment,
} from '../api';
import type { AuntComment } from '../records';

const quietly = { failed: '' };

/** Everything said about a worker, and what can be done with it. */
export function useEvaluations(auntId: Id) {
  const warnings = useLoad(
    useCallback(() => querySharedWarnings(auntId), [auntId]),
    quietly,
  );
  const notes = useLoad(
    useCallback(
      () =>
        queryComments({ auntId, commenterType: CommenterType.teacher, pageNum: 0, pageSize: 50 }),
      [auntId],
    ),
    quietly,
  );
  const customers = usePages(
    { auntId, commenterType: CommenterType.customer, pageSize: 10 },
    queryComments,
  );

  /** Puts a changed evaluation in its place, among the notes or the customers' rows. */
  function change(id: Id, fields: Partial<AuntComment>) {
    const { value } = notes;
    const change = (note: AuntComment) => (note.id === id ? { ...note, ...fields } : note);
    if (value) notes.setValue({ ...value, dataList: value.dataList?.map(change) });
    customers.change(id, fields);
  }

  const { send: turnDisplay } = useSend(
    ({ id, displayFlag }: AuntComment) => showComment(id, isSame(displayFlag, 1) ? 0 : 1),
    {
      done: ({ displayFlag }) => `评价已${isSame(displayFlag, 1) ? '隐藏' : '显示'}`,
      stays: true,
    },
    (_, { id, displayFlag }) => change(id, { displayFlag: isSame(displayFlag, 1) ? 0 : 1 }),
  );

  const { send: remove } = useSend(
    ({ id }: AuntComment) => deleteComment(id),
    { done: '评价已删除', stays: true },
    (_, { id, commenterType }) => {
      if (isSame(commenterType, CommenterType.teacher)) notes.load();
      else customers.remove(id);
    },
  );

  return {
    warnings,
    notes,
    customers,
    turnDisplay,
    remove,
    reload() {
      warnings.load();
      notes.load();
      customers.refresh();
    },
  };
}
