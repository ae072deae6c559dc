import { useState } from 'react';
import { MessageTips } from '../services/MessageTips';
import { goBackIfShown, isLeaving, type Navigation } from '../services/navigation';
import { isSameRecord } from './list/isSameRecord';
import { useWayBack } from './useWayBack';

/**
 * Nobody leaves a form by mistake with `typed` in it, unless it is what the form
 * began with. Gives the way back, for a screen that draws its own header.
 */
export function useAskToLeave(
  navigation: Navigation,
  typed: object,
  question = '内容尚未保存，确认要退出吗？',
): () => void {
  const [start] = useState(typed);
  const isChanged = !isSameRecord(typed, start);
  const leave = () => goBackIfShown(navigation);
  function ask() {
    if (isLeaving(navigation)) return leave();
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: question,
      buttons: [{ text: '取消' }, { text: '确定', clickCallback: leave }],
    });
  }
  const back = isChanged ? ask : leave;
  useWayBack(navigation, back, { gestureEnabled: !isChanged });
  return back;
}
