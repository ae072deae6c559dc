import { useRef, useState } from 'react';
import { goBackIfShown, type Navigation } from '../../services/navigation';
import type { ParamsOf } from '../../services/routeGroup';
import { useSend } from '../../services/useSend';
import { sendFeedback } from '../api';
import type { FeedbackOption, useResume } from './useResume';

/** The answer that the publisher of a merged order owes before leaving a recommended résumé. */
export function useMergedOrderFeedback(
  navigation: Navigation,
  { fromHeDan, id, orderId }: Partial<ParamsOf<'AuntDetail'>>,
  { resume, loadFeedbackOptions }: ReturnType<typeof useResume>,
) {
  const [isAsked, setAsked] = useState(false);
  const isSent = useRef(false);
  const { feedbackOptions: options, aunt, state } = resume;
  // Without anything to choose from nobody could leave.
  const canAnswer = !!fromHeDan && options?.length !== 0 && (!!aunt || state === 'loading');

  const { send } = useSend(
    ({ key }: FeedbackOption) => sendFeedback({ feedback: key, orderId, resumeUserId: id }),
    { done: '操作成功' },
    () => {
      isSent.current = true;
      goBackIfShown(navigation);
    },
  );

  return {
    visible: isAsked && canAnswer,
    show() {
      if (options?.length === 0) loadFeedbackOptions();
      setAsked(true);
    },
    /** Shows the question in place of leaving, while it is open. */
    holdsBack(): boolean {
      const isOpen = canAnswer && !isSent.current;
      if (isOpen) setAsked(true);
      return isOpen;
    },
    confirm(option: FeedbackOption) {
      setAsked(false);
      void send(option);
    },
  };
}
