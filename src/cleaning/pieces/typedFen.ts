import { fenFromYuan } from '../../services/money';

/** Whole fen of a typed sum; an empty text for nothing and for what is no sum. */
export function typedFen(text: string): number | '' {
  const fen = fenFromYuan(text);
  return text.trim() && fen >= 0 ? fen : '';
}
