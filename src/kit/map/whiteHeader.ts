import { useLayoutEffect } from 'react';
import type { Navigation } from '../../services/navigation';
import { PageTool } from '../../services/setNavigatorBgColor';
import { viewStyle } from '../theme/viewStyle';

const { font, background } = viewStyle;

/** Gives a screen a white header with dark texts. */
export function useWhiteHeader(navigation: Navigation): void {
  useLayoutEffect(() => {
    PageTool.setNavigatorBgColor(navigation, background.white, font.color.c333);
  }, [navigation]);
}

/** The search bar below such a header. */
export const whiteSearchBar = {
  searchPlaceholderColor: font.color.cccc,
  style: { backgroundColor: background.white },
  searchBarStyle: { height: 32, borderRadius: 16, backgroundColor: background.F5F5F5 },
  valueStyle: { color: font.color.c333 },
  leftIconStyle: { color: font.color.c333 },
  leftTextStyle: { color: font.color.c333 },
  rightTextStyle: { color: font.color.c333 },
};
