import { useState } from 'react';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { whenShown, type Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { TaskOffer } from '../records';
import { MinistryTipModal } from './MinistryTipModal';

/** What the back end offers to do next: `show` an offer, and draw `tipModal`. */
export function useTaskOffer(navigation: Navigation) {
  const [offer, setOffer] = useState<TaskOffer>();
  const act = () => {
    if (offer?.buttonAction === 'goBind') pageTool.navigate(navigation, 'BindBusiness');
    else MessageTips.showTips('未知的事件');
  };
  return {
    /** Each offer is shown, also in place of another one. */
    show: (next: TaskOffer) => whenShown(navigation, () => setOffer(next)),
    tipModal: (
      <MinistryTipModal
        modalVisible={!!offer}
        tipText={offer?.msg}
        buttonText={offer?.buttonText}
        showOrHidden={() => setOffer(undefined)}
        actionCallback={act}
      />
    ),
  };
}
