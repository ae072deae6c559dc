import type { Id } from '../../services/request/sent';
import type { ClueFilters } from '../../shared/lead/api';

interface Option {
  text: string;
  value: Id;
}

/** What the filter of the customers tab hands back. */
export interface ClueSelection {
  product?: Option;
  lab?: Option;
  source?: Option;
  employee?: Option;
  followEmployee?: Option;
}

/** The fields by which a selection narrows lists and counts. */
export const selectionQuery = (selection: ClueSelection = {}): ClueFilters => ({
  dealUserId: selection.employee?.value,
  followUserId: selection.followEmployee?.value,
  lab: selection.lab?.text,
  source: selection.source?.text,
  productId: selection.product?.value,
});
