import { useLayoutEffect } from 'react';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';
import { useHeaderButton } from '../kit/bars/useHeaderButton';
import { backArrow } from '../kit/bars/headerOptions';
import type { Navigation } from '../services/navigation/navigation';

const nothing = () => {};
const share = { glyph: glyphs.headerShare, label: '分享' };

/** Header buttons of a template: a page that is made from it gives them something to do. */
export function useIdleHeader(navigation: Navigation): void {
  useLayoutEffect(() => navigation.setOptions(backArrow(nothing)), [navigation]);
  useHeaderButton(navigation, share, viewStyle.font.color.c333, nothing);
}
