import { useLoad } from '../../../kit/useLoad';
import { querySources } from '../api';
import { ChoiceFilter } from '../../../kit/form/ChoiceFilter';
import { labelOptions } from './labelOptions';
import type { Filters } from './useFilters';

/** From where the customers came. */
export function SourceFilter({ filters }: { filters: Filters }) {
  const sources = useLoad(querySources);
  return (
    <ChoiceFilter
      label="来源"
      options={labelOptions(sources.value)}
      from={sources}
      chosen={filters.chosen.source}
      onChoose={(source) => filters.choose({ source })}
    />
  );
}
