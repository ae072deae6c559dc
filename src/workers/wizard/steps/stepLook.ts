import { StyleSheet } from 'react-native';
import { rowLook } from '../../../kit/form/FormRow';
import { viewStyle } from '../../../kit/theme/viewStyle';

const { c333, cccc } = viewStyle.font.color;

const styles = StyleSheet.create({
  chips: { paddingHorizontal: 16 },
  chipText: { fontSize: 14, lineHeight: 18 },
  // Clear of four characters on a narrow phone.
  tick: { width: 16, height: 16 },
});

/** Look of the steps' rows, whichever item of the kit draws them. */
export const row = { style: rowLook.row, labelTextStyle: rowLook.label };

/** As `row`, for wheels: their hint is as pale as the others'. */
export const wheelRow = (value: unknown) => ({
  ...row,
  valueStyle: { color: value ? c333 : cccc },
});

/** Look of a line of chips. */
export const chipLine = {
  lineLimitSize: 3,
  lableStyle: rowLook.label,
  viewStyle: styles.chips,
  itemStyle: styles.chipText,
  checkIconStyle: styles.tick,
};

/** As `chipLine`, for many chips of which several may be chosen: three rows show until it is unfolded. */
export const foldedChipLine = {
  ...chipLine,
  needMulitChoose: true,
  usedTextKeyCheck: true,
  needExpansionBtn: true,
  expansionLimitSize: 9,
  expansionToRight: true,
  expansionConfig: { openText: '展开更多选项', closeText: '收起' },
};
