import { yuanOf } from '../../../services/values/money';

/** A sum in yuan with two decimals; nothing is a plain 0. */
export const feeText = (fen?: number | null): string => (Number(fen) ? yuanOf(fen, 2) : '0');
