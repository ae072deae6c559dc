import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';

/**
 * What a filter holds, as the loaded options have it now: one that they no longer hold is not
 * chosen. Before they came nothing is known to be gone.
 */
export const heldAmong = <Option extends { text?: string; value?: Id }>(
  options: readonly Option[] | null | undefined,
  held: Option | undefined,
  by: 'text' | 'value' = 'value',
): Option | undefined =>
  options && held ? options.find((option) => isSame(option[by], held[by])) : held;
