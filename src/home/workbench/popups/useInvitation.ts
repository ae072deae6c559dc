import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useLatest } from '../../../kit/useLatest';
import { useNewest } from '../../../kit/loading/useNewest';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { equalsCode } from '../../../services/values/companyCodes';
import { settings } from '../../../config/settings';
import { isSame } from '../../../services/values/isSame';
import { umeng } from '../../../services/nativeAPI/umeng';
import type { Navigation } from '../../../services/navigation/navigation';
import { appTool } from '../../../services/publicTool/appTool';
import { pageTool } from '../../../services/publicTool/pageTool';
import { messageGoto } from '../../messages/messageGoto';
import { queryActivity, queryPrizes } from '../api';
import {
  isOpen,
  type ActivityInfo,
  type PopupKind,
  type PrizeInfo,
} from '../../../shared/activity/records';

const count = (event: string, attributes = {}) => umeng.onEventWithMap(event, attributes);

/**
 * The activity in which a company invites others, and the prizes it has won by
 * it: one pop-up at most, then a floating entry. Only the product's own iOS app
 * has them.
 */
export function useInvitation(navigation: Navigation) {
  const [activity, setActivity] = useState<ActivityInfo | null>(null);
  const [prize, setPrize] = useState<PrizeInfo | null>(null);
  const [popup, setPopup] = useState<PopupKind>();
  const [hasEntry, setHasEntry] = useState(false);
  // Over another tab or screen it waits for the workbench to come back.
  const isShown = useIsFocused() && !!popup;
  const shownAt = useRef(0);
  useEffect(() => {
    if (isShown) shownAt.current = Date.now();
  }, [isShown]);
  const newest = useNewest();

  const start = useLatest(async () => {
    try {
      const host = await newest(appTool.getCurrentEnvAppPackage());
      if (!equalsCode(host, settings.packages.productIos) || globalValueConfig.iosReview) return;

      const won = await newest(queryPrizes());
      // That the store reviews this version may be known only by now, or after the next answer.
      if (globalValueConfig.iosReview) return;
      const hasWon = isSame(won?.prizeState, 1);
      if (hasWon) {
        setPrize(won);
        setPopup('prize');
        count('inviteActivityHomeSec');
      }
      const found = await newest(queryActivity());
      if (globalValueConfig.iosReview) return;
      setActivity(found);
      if (isOpen(found) && !hasWon) setPopup('invite');
    } catch {
      // Without an answer there is nothing to offer.
    }
  });

  function leave() {
    setPopup(undefined);
    setHasEntry(true);
    count('inviteActivityHomeThird');
  }
  const countDuration = () =>
    count('inviteActivityHome', { duration: Math.floor((Date.now() - shownAt.current) / 1000) });
  const openActivity = () => pageTool.navigate(navigation, 'InviteRegister', { id: activity!.id });

  return {
    start,
    activity,
    prize,
    popup: isShown ? popup : undefined,
    hasEntry: hasEntry && isOpen(activity),
    onDismiss() {
      leave();
      if (popup === 'invite') countDuration();
    },
    onConfirm() {
      if (popup === 'invite') {
        countDuration();
        count('inviteActivityHomeParticipateCount');
      } else count('inviteActivityHomeSecParticipateCount');
      leave();
      openActivity();
    },
    onReceive(page: number | string) {
      leave();
      messageGoto(navigation, page, {});
    },
    onEntry() {
      count('inviteActivityHomeThirdParticipateCount');
      openActivity();
    },
    closeEntry: () => setHasEntry(false),
  };
}
