import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '../../../kit/form/useLatest';
import type { Load } from '../../../kit/useLoad';
import { useSend } from '../../../kit/useSend';
import type { Id } from '../../../services/request/sent';
import { saveForOrder, saveForStudent, type SharedEvidence, type StudentPhotos } from '../api';
import type { ExamOrderRecord, ExamStudent } from '../records';

/**
 * Changes what an order's students have to prove, on the screen at once and then
 * in the back end. A change that could not be saved stays until the next load.
 * The opener, whose rows tell of the photos too, hears of changes once the screen closes.
 */
export function useEvidence(
  { value: order, setValue }: Load<ExamOrderRecord | null>,
  onChanged = () => {},
) {
  const isChanged = useRef(false);
  const tellOpener = useLatest(onChanged);
  useEffect(
    () => () => {
      if (isChanged.current) tellOpener();
    },
    [tellOpener],
  );
  const change = useLatest((changed: (student: ExamStudent) => ExamStudent) => {
    isChanged.current = true;
    if (order) setValue({ ...order, applyForAunts: order.applyForAunts?.map(changed) });
  });
  const { send } = useSend((save: () => Promise<unknown>) => save(), { stays: true });
  // A photo can arrive while something else is being saved: it waits for its turn.
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const saveInTurn = useCallback(
    (save: () => Promise<unknown>) => void (last.current = last.current.then(() => send(save))),
    [send],
  );
  return {
    saveForAll(evidence: SharedEvidence) {
      if (!order) return;
      change((student) => ({ ...student, ...evidence }));
      saveInTurn(() => saveForOrder(order.id, evidence));
    },
    saveForOne(id: Id, photos: StudentPhotos) {
      if (!order) return;
      change((student) => (student.id === id ? { ...student, ...photos } : student));
      saveInTurn(() => saveForStudent(order.id, id, photos));
    },
  };
}
