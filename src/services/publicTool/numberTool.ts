export const numberTool = {
  /** A text of digits only; the number 0 is none. */
  validPositiveIntegerNumber: (value?: string | number | null): boolean =>
    !!value && /^\d+$/.test(String(value)),

  /** Hides the middle of a phone number: 138****0001. */
  noPassByMobile: (phone?: string | number | null): string =>
    String(phone ?? '').replace(/\d{7,}/, (run) => `${run.slice(0, 3)}****${run.slice(-4)}`),
};
