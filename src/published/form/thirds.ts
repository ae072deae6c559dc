import { StyleSheet } from 'react-native';
import { INSET, partOf } from '../../kit/form/formLook';

/** What a row of three boxes leaves free: the item's insets and the gaps. */
const SPACE = 53;

/** Width of the boxes that stand three to a row in an item of `width`. */
export const boxWidth = (width: number): number => partOf(width - SPACE, 3);

export const thirds = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: (SPACE - 2 * INSET) / 2,
    rowGap: 12,
  },
});
