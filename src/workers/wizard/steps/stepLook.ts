import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  chipText: { fontSize: 14, lineHeight: 18 },
  // Clear of four characters on a narrow phone.
  tick: { width: 16, height: 16 },
});

/** Look of a line of chips. */
export const chipLine = {
  lineLimitSize: 3,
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
