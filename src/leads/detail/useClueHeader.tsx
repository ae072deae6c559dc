import { useLayoutEffect } from 'react';
import { useLatest } from '../../kit/useLatest';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { menuButton, useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { backArrow } from '../../kit/bars/headerOptions';
import type { Navigation } from '../../services/navigation/navigation';

interface ClueHeader {
  /** Something was begun: the question before it is lost has drawn an arrow of its own. */
  isBegun: boolean;
  /** The arrow alone: a swipe and the phone's own key go back without it. */
  onBack: () => void;
  onShare: () => void;
  onMenu: () => void;
}

const { main, white } = viewStyle.font.color;
const buttons = [{ glyph: glyphs.headerShare, label: '分享' }, menuButton];

export function useClueHeader(navigation: Navigation, header: ClueHeader): void {
  const back = useLatest(header.onBack);
  useNavigatorBgColor(navigation, main, white);
  const { isBegun } = header;
  useLayoutEffect(() => navigation.setOptions(backArrow(back)), [navigation, back, isBegun]);
  useHeaderButton(navigation, buttons, white, (index) =>
    index ? header.onMenu() : header.onShare(),
  );
}
