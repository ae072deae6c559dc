import type { RefObject } from 'react';
import type { ScrollView, TextStyle, ViewStyle } from 'react-native';

/** On a phone the scroll view itself stops at whole rows and follows the finger. */
export const snapping: { wheel?: ViewStyle; row?: TextStyle } = {};

export function usePulledScroll(
  _scroll: RefObject<ScrollView | null>,
  _rowHeight: number,
  _onGrab: () => void,
): void {}
