/*
 * Narrows a tab to one colleague, or fixes the row to the user's own name when `own` is set. A
 * missing name becomes '', so that `fixed` still holds a string then.
 */
import { ChoiceFilter } from '../../../kit/form/ChoiceFilter';
import { ALL, type Filters } from './useFilters';

export function StaffFilter({ filters }: { filters: Filters }) {
  const { staff, own, isReady, chosen, choose } = filters;
  return (
    <ChoiceFilter
      label="员工"
      options={
        staff.value
          ? [ALL, ...staff.value.map(({ id, name }) => ({ text: name ?? '', value: id }))]
          : []
      }
      from={staff}
      chosen={chosen.staff ?? ALL}
      fixed={own && (own.name ?? '')}
      disabled={!isReady}
      onChoose={(colleague) => choose({ staff: colleague })}
    />
  );
}
