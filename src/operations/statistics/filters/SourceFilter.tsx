/*
 * Offers the loaded labels behind a leading 全部, or no options while there is no list. A choice
 * replaces `source` alone and leaves the other filters as they were.
 */
import { ChoiceFilter } from '../../../kit/form/ChoiceFilter';
import { labelOptions } from './labelOptions';
import type { Filters } from './useFilters';

/** From where the customers came. */
export function SourceFilter({ filters }: { filters: Filters }) {
  const { sources, chosen, choose } = filters;
  return (
    <ChoiceFilter
      label="来源"
      options={labelOptions(sources.value)}
      from={sources}
      chosen={chosen.source}
      onChoose={(source) => choose({ source })}
    />
  );
}
