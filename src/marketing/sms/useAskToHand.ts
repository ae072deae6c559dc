import { useTyped } from '../../look/layer/typed';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { confirm } from '../../services/feedback/confirm';
import { goBackIfShown, type Navigation } from '../../services/navigation/navigation';

/** Nobody who was taken out of a choice stays in it because the user went back past its button. */
export function useAskToHand(navigation: Navigation, isChanged: boolean, hand: () => void): void {
  useTyped(isChanged);
  const leave = () => goBackIfShown(navigation);
  useWayBack(
    navigation,
    isChanged ? () => confirm('当前信息已经修改, 是否保存?', '保存', hand, { onNo: leave }) : leave,
    { gestureEnabled: !isChanged },
  );
}
