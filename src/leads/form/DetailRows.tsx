/*
 * Shows those rows of a section whose labels are in `shown`, in the order of `rows`, and hands
 * each the same section props; with no such row it renders nothing, not even an empty block.
 */
import { FormRows } from '../../kit/form/FormPage';
import type { DetailProps, DetailRow } from './detailRow';

interface DetailRowsProps<Section> extends Omit<DetailProps<Section>, 'label'> {
  rows: DetailRow<Section>[];
  shown: readonly string[];
}

/** The rows of a section that were added. */
export function DetailRows<Section>({ rows, shown, ...props }: DetailRowsProps<Section>) {
  const added = rows.filter(({ label }) => shown.includes(label));
  if (!added.length) return null;
  return (
    <FormRows>
      {added.map(({ label, Row }) => (
        <Row key={label} label={label} {...props} />
      ))}
    </FormRows>
  );
}
