import { yuanOf } from '../../services/values/money';

/** Fen as the earnings show them, unless somebody looks over the shoulder. */
export function amountText(fen: number | null | undefined, isHidden: boolean): string {
  if (isHidden) return '****';
  if (fen === null || fen === undefined) return '--';
  return fen ? yuanOf(fen, 2) : '0';
}
