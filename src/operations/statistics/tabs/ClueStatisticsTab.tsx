/*
 * Shows how far the leads that match the chosen period, staff member, source and label have come.
 * The choice makes the query, useLoad fetches the counts once the filters are ready, and
 * FilteredPage sets them below the filters. The labels load separately and serve only as options,
 * so the counts do not wait for them.
 */
import { useLoad } from '../../../kit/loading/useLoad';
import { queryClueCounts, queryClueLabels } from '../api';
import { ChoiceFilter } from '../../../kit/form/ChoiceFilter';
import { labelOptions, labelText } from '../filters/labelOptions';
import { PeriodFilter } from '../filters/PeriodFilter';
import { SourceFilter } from '../filters/SourceFilter';
import { addedIn } from '../filters/StatisticsDateOptions';
import { StaffFilter } from '../filters/StaffFilter';
import { useFilters, type Known } from '../filters/useFilters';
import { ClueFigures } from './ClueFigures';
import { FilteredPage } from './FilteredPage';

/** How far the staff has come with the leads. */
export function ClueStatisticsTab({ known }: { known: Known }) {
  const filters = useFilters(known);
  const { chosen, staffId, isReady } = filters;
  const labels = useLoad(queryClueLabels, [], { quiet: true, onlyAfterChange: true });

  // On this tab `other` holds the label. Source and label go out as texts, while the period is
  // split into request fields by addedIn at the time of the request.
  const query = {
    period: chosen.period,
    source: labelText(chosen.source),
    lab: labelText(chosen.other),
    addUserId: staffId ?? undefined,
  };
  // Gets false in place of the dependencies until the filters are ready. An answer of null is
  // drawn as an empty object below, which makes all counts 0.
  const counts = useLoad(
    ({ period, ...sent }: typeof query) => queryClueCounts({ ...addedIn(period), ...sent }),
    isReady && [query],
    { onlyAfterChange: true, choice: chosen },
  );

  return (
    <FilteredPage
      filters={filters}
      figures={counts}
      rows={[
        <PeriodFilter key="period" filters={filters} />,
        <StaffFilter key="staff" filters={filters} />,
        <SourceFilter key="source" filters={filters} />,
        <ChoiceFilter
          key="label"
          label="标签"
          options={labelOptions(labels.value)}
          from={labels}
          chosen={chosen.other}
          onChoose={(other) => filters.choose({ other })}
        />,
      ]}
    >
      {(answer) => <ClueFigures counts={answer ?? {}} />}
    </FilteredPage>
  );
}
