type Plain = string | number | null | undefined;

/**
 * Compares flags, states and ids, which the back end sends as numbers or as
 * texts: `isSame(order.payState, 1)`. What is missing is the same as nothing.
 */
export const isSame = (value: Plain, other: Plain): boolean =>
  value !== undefined && value !== null && String(value) === String(other);

/** Whether a flag is set, be it a number, a text or a boolean. */
export const isMarked = (flag: Plain | boolean): boolean => !!flag && String(flag) !== '0';
