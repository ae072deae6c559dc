import { useRef, useState } from 'react';
import { MessageTips } from '../../services/MessageTips';
import { goBackIfShown, type Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
import type { FeedbackOption, useResume } from './useResume';

/** The answer that the publisher of a merged order owes before leaving a recommended résumé. */
export function useMergedOrderFeedback(
  navigation: Navigation,
  { fromHeDan, id, orderId }: Partial<ParamsOf<'AuntDetail'>>,
  { resume, loadFeedbackOptions }: ReturnType<typeof useResume>,
) {
  const [isAsked, setAsked] = useState(false);
  const isSent = useRef(false);
  const once = useOnce();
  const { feedbackOptions: options, aunt, state } = resume;
  // Without anything to choose from nobody could leave.
  const canAnswer = !!fromHeDan && options?.length !== 0 && (!!aunt || state === 'loading');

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
    async confirm({ key }: FeedbackOption) {
      setAsked(false);
      const answer = { feedback: key, orderId, resumeUserId: id };
      try {
        await once(() => request.post('/b/collaorder/resumeFeedback', answer, true));
      } catch {
        // The request has told the user.
        return;
      }
      MessageTips.showTips('操作成功');
      isSent.current = true;
      goBackIfShown(navigation);
    },
  };
}
