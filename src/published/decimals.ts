type Amount = number | string | null | undefined;

/** Nothing counts as 0: untouched fields send an empty text. */
const writingOf = (value: Amount): string => String(value ?? '').trim() || '0';

/** Decimals of the number's writing; "1.5e-7" has eight. */
function placesOf(value: Amount): number {
  const [digits, exponent = '0'] = writingOf(value).split('e');
  return Math.max(0, (digits!.split('.')[1] ?? '').length - Number(exponent));
}

/** The number with its point moved to the right: in its writing, since 0.14 × 100 misses 14. */
function shifted(value: Amount, places: number): number {
  const [digits, exponent = '0'] = writingOf(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

export function accAdd(a: Amount, b: Amount): number {
  const places = Math.max(placesOf(a), placesOf(b));
  return (shifted(a, places) + shifted(b, places)) / 10 ** places;
}

/** A text with as many decimals as the longer operand. */
export function accSub(a: Amount, b: Amount): string {
  const places = Math.max(placesOf(a), placesOf(b));
  return ((shifted(a, places) - shifted(b, places)) / 10 ** places).toFixed(places);
}

export function accMul(a: Amount, b: Amount): number {
  const [left, right] = [placesOf(a), placesOf(b)];
  return (shifted(a, left) * shifted(b, right)) / 10 ** (left + right);
}

export function accDiv(a: Amount, b: Amount): number {
  const [left, right] = [placesOf(a), placesOf(b)];
  return accMul(shifted(a, left) / shifted(b, right), 10 ** (right - left));
}
