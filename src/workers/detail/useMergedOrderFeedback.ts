import { useRef, useState } from 'react';
import { useElapsed } from '../../kit/time/useElapsed';
import { useLoad } from '../../kit/loading/useLoad';
import { goBack, type Navigation } from '../../services/navigation/navigation';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { useSend } from '../../kit/sending/useSend';
import type { useResume } from './useResume';
import { sendFeedback, queryDictionary, type OrderDictEntry } from '../../shared/merged-order/api';

/** Milliseconds after the record, which is to be drawn first. */
const OPTIONS_WAIT = 1500;

/** The answer that the publisher of a merged order owes before leaving a recommended résumé. */
export function useMergedOrderFeedback(
  navigation: Navigation,
  { fromHeDan, id, orderId }: ParamsOf<'AuntDetail'>,
  { value: aunt, state }: ReturnType<typeof useResume>['record'],
) {
  const [isAsked, setAsked] = useState(false);
  // Also while it is on its way, and in vain: who can't get it through may leave.
  const hasAnswered = useRef(false);
  const options = useLoad(
    queryDictionary,
    useElapsed(OPTIONS_WAIT, !!fromHeDan && !!aunt) && ['RESUME_FEEDBACK'],
  );

  // Without anything to choose from nobody could leave.
  const hasNone = options.state !== 'loading' && !options.value?.length;
  const canAnswer = !!fromHeDan && !hasNone && (!!aunt || state === 'loading');

  const { send } = useSend({
    send: ({ key }: OrderDictEntry) => {
      hasAnswered.current = true;
      return sendFeedback({ feedback: key, orderId, resumeUserId: id });
    },
    done: '操作成功',
    next: () => goBack(navigation),
  });

  return {
    visible: isAsked && canAnswer,
    /** Absent while they load. */
    options: options.value ?? undefined,
    show() {
      if (hasNone) options.load();
      setAsked(true);
    },
    /** Shows the question in place of leaving, until it was answered. */
    holdsBack(): boolean {
      const isOpen = canAnswer && !hasAnswered.current;
      if (isOpen) setAsked(true);
      return isOpen;
    },
    confirm(option: OrderDictEntry) {
      setAsked(false);
      void send(option);
    },
  };
}
