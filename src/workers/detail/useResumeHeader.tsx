import { viewStyle } from '../../look/viewStyle';
import { menuButton, useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { useWayBack } from '../../kit/leaving/useWayBack';
import type { Navigation } from '../../services/navigation/navigation';

interface ResumeHeader {
  onBack: () => void;
  /** Without it there is no menu. */
  onMenu?: () => void;
  /** Whether a swipe may go back, past `onBack`. */
  gestureEnabled: boolean;
}

const { main, white } = viewStyle.font.color;

/** The screen's header in the theme colour. The back key of Android does what its arrow does. */
export function useResumeHeader(navigation: Navigation, header: ResumeHeader): void {
  const { onBack, onMenu } = header;
  useNavigatorBgColor(navigation, main, white);
  useWayBack(navigation, onBack, header);
  useHeaderButton(navigation, onMenu && menuButton, white, () => onMenu?.());
}
