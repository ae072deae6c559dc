import type { Label } from '../../../shared/labels/api';
import type { Choice } from '../../../kit/form/items/choice';
import { ALL } from './useFilters';

export const labelOptions = (labels: readonly Label[] | null | undefined): Choice[] =>
  labels ? [ALL, ...labels.map(({ id, content }) => ({ text: content, value: String(id) }))] : [];

/** Leads bear the texts of their labels, not the ids. */
export const labelText = ({ text, value }: Choice): string => (value === '' ? '' : String(text));
