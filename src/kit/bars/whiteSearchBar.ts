/*
 * Holds the look of a search bar as plain values: a white strip around a grey field that is fully
 * rounded, its radius of 16 being half its height.
 */
import { viewStyle } from '../../look/viewStyle';

const { font, background } = viewStyle;

/** The search bar below a white header. */
export const whiteSearchBar = {
  searchPlaceholderColor: font.color.cccc,
  style: { backgroundColor: background.white },
  searchBarStyle: { height: 32, borderRadius: 16, backgroundColor: background.F5F5F5 },
  valueStyle: { color: font.color.c333 },
  leftIconStyle: { color: font.color.c333 },
  leftTextStyle: { color: font.color.c333 },
  rightTextStyle: { color: font.color.c333 },
};
