/** Maternity care is agreed as one amount, without a monthly salary. The flag may come as a text. */
export const isMaternityCare = (
  agreed?: { isMonthWoman?: boolean | number | null } | null,
): boolean => !!Number(agreed?.isMonthWoman);
