/**
 * Whole fen of a typed amount in yuan, read digit by digit: 100 × 19.99 is not
 * 1999 for a computer. What follows the second decimal is dropped; nothing
 * typed is 0, and what is no amount gives NaN.
 */
export function fenFromYuan(text?: string | null): number {
  const parts = /^(-?)(\d*)\.?(\d*)$/.exec((text ?? '').trim());
  if (!parts) return NaN;
  const [, sign, yuan, decimals] = parts;
  const fen = Number(yuan + decimals!.slice(0, 2).padEnd(2, '0'));
  return sign && fen ? -fen : fen;
}

/** The sum in yuan: the shortest number, "10.5", or one with as many `decimals`. */
export function yuanOf(fen?: number | null, decimals?: number): string {
  const yuan = (fen ?? 0) / 100;
  return decimals === undefined ? String(yuan) : yuan.toFixed(decimals);
}

/** "+10.05" came in, "-10.05" went out. A negative sum takes an entry back, and has the other sign. */
export function signed(sum: string, isIn: boolean): string {
  const isBack = sum.startsWith('-');
  return (isIn === isBack ? '-' : '+') + sum.slice(isBack ? 1 : 0);
}
