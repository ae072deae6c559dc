import { useRef, useState } from 'react';
import { useLatest } from '../../../kit/useLatest';
import type { Load } from '../../../kit/useLoad';
import { useSend } from '../../../kit/useSend';
import type { Id } from '../../../services/request/sent';
import { saveForOrder, saveForStudent, type SharedEvidence, type StudentPhotos } from '../api';
import type { ExamOrderRecord, ExamStudent } from '../records';

/**
 * Changes what an order's students have to prove, on the screen at once and then
 * in the back end. A change that could not be saved stays until the next load.
 */
export function useEvidence(
  { value: order, setValue }: Load<ExamOrderRecord | null>,
  onChanged?: () => void,
) {
  const change = useLatest((changed: (student: ExamStudent) => ExamStudent) => {
    if (order) setValue({ ...order, applyForAunts: order.applyForAunts?.map(changed) });
  });
  // An order without students has nobody whose record holds it, and nobody who lacks a training.
  const [own, setOwn] = useState<SharedEvidence>({ offlineTrainingFlag: 1 });
  const { send } = useSend({
    send: (save: () => Promise<unknown>) => save(),
    stays: true,
    tell: () => onChanged?.(),
  });
  // A photo can arrive while something else is being saved: it waits for its turn.
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const saveInTurn = (save: () => Promise<unknown>) =>
    void (last.current = last.current.then(() => send(save)));
  return {
    /** What holds for all students. */
    shared: order?.applyForAunts?.[0] ?? own,
    saveForAll(evidence: SharedEvidence) {
      if (!order) return;
      change((student) => ({ ...student, ...evidence }));
      setOwn((last) => ({ ...last, ...evidence }));
      saveInTurn(() => saveForOrder(order.id, evidence));
    },
    saveForOne(id: Id, photos: StudentPhotos) {
      if (!order) return;
      change((student) => (student.id === id ? { ...student, ...photos } : student));
      saveInTurn(() => saveForStudent(order.id, id, photos));
    },
  };
}
