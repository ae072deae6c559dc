import { usePages } from '../../kit/list/usePages';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import {
  CommenterType,
  deleteComment,
  queryComments,
  querySharedWarnings,
  showComment,
} from '../api';
import type { AuntComment, Flag } from '../../shared/worker/records';
import { isInResume } from './evaluationText';

/**
 * Everything said about a worker, and what can be done with it. What fails to
 * load is told in its place, or leaves nothing to miss.
 */
export function useEvaluations(auntId: Id) {
  const warnings = useLoad(querySharedWarnings, [auntId], { quiet: true, onlyAfterChange: true });
  const notes = useLoad(
    async () => {
      const commenterType = CommenterType.teacher;
      const page = await queryComments({ auntId, commenterType, pageNum: 0, pageSize: 50 });
      return page?.dataList ?? [];
    },
    [auntId],
    { quiet: true, onlyAfterChange: true },
  );
  const customers = usePages(
    { auntId, commenterType: CommenterType.customer, pageSize: 10 },
    queryComments,
    { quiet: true, onlyAfterChange: true },
  );

  const { send: turnDisplay } = useSend({
    send: ({ id }: AuntComment, displayFlag: Flag) => showComment(id, displayFlag),
    done: (_, displayFlag) => `评价已${displayFlag ? '显示' : '隐藏'}`,
    stays: true,
    next: (_answer, { id }, displayFlag) => {
      if (notes.value) {
        notes.setValue(
          notes.value.map((note) => (note.id === id ? { ...note, displayFlag } : note)),
        );
      }
      customers.change(id, { displayFlag });
    },
  });
  const { send: remove } = useSend({
    send: ({ id }: AuntComment) => deleteComment(id),
    done: '评价已删除',
    stays: true,
    next: (_answer, { id }) => {
      if (notes.value?.some((note) => isSame(note.id, id))) notes.load();
      else customers.remove(id);
    },
  });

  return {
    warnings: warnings.value,
    notes,
    customers,
    refresh() {
      loadMissing(warnings, notes);
      customers.refresh();
    },
    turnDisplay: (comment: AuntComment) => turnDisplay(comment, isInResume(comment) ? 0 : 1),
    remove,
  };
}
