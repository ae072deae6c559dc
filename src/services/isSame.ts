type Plain = string | number | null | undefined;

/**
 * Compares ids, flags and states, which the back end sends as numbers or as
 * texts: `isSame(order.payState, 1)`. A missing one is the same as an empty
 * text, and never as 0.
 */
export const isSame = (value: Plain, other: Plain): boolean =>
  String(value ?? '') === String(other ?? '');
