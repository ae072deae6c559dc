import type { AuntRecord } from '../../shared/worker/records';

export type AuntSection =
  'identity' | 'skills' | 'detail' | 'address' | 'description' | 'photoVideo';

/**
 * A change of the record that the wizard's steps work on: "replace" puts a
 * whole record in its place, "base" merges into its top level, and the name of
 * a section merges into that section.
 */
export type AuntChange =
  | { type: 'replace'; value: AuntRecord }
  | { type: 'base'; value: Partial<AuntRecord> }
  | { [S in AuntSection]: { type: S; value: Partial<AuntRecord[S]> } }[AuntSection];

/** The changed record; the given one stays as it is. */
export function changeAunt(aunt: AuntRecord, change: AuntChange): AuntRecord {
  if (change.type === 'replace') return change.value;
  if (change.type === 'base') return { ...aunt, ...change.value };
  return { ...aunt, [change.type]: { ...aunt[change.type], ...change.value } };
}
