/*
 * Lists the company's contracts, one sentence for each entry of the answer, for the chosen period,
 * staff member, source and product. The choice makes the query, useLoad sends it once the filters
 * are ready, and FilteredPage sets the sentences below the filters. If the entry for new contracts
 * comes last, it is moved to the front and followed by a line that introduces the others. The
 * products load on their own and only fill the last filter.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { isSame } from '../../../services/values/isSame';
import { queryContractStates, queryProducts } from '../api';
import { ChoiceFilter } from '../../../kit/form/ChoiceFilter';
import { labelText } from '../filters/labelOptions';
import { PeriodFilter } from '../filters/PeriodFilter';
import { SourceFilter } from '../filters/SourceFilter';
import { boundsOf } from '../filters/StatisticsDateOptions';
import { StaffFilter } from '../filters/StaffFilter';
import { ALL, useFilters, type Known } from '../filters/useFilters';
import { FilteredPage } from './FilteredPage';
import { contractLine, NEW_CONTRACTS, newOnesFirst } from './contractLines';

/** The company's contracts, counted by their states. */
export function ContractStatisticsTab({ known }: { known: Known }) {
  const filters = useFilters(known);
  const { chosen, staffId, isReady } = filters;
  const products = useLoad(queryProducts, [], { onlyAfterChange: true });

  // On this tab `other` holds the product, and its value is the id that the options below take
  // from the loaded products.
  const query = {
    belongUserId: staffId ?? '',
    period: chosen.period,
    productId: chosen.other.value ?? '',
    source: labelText(chosen.source),
  };
  const states = useLoad(
    ({ period, ...sent }: typeof query) => {
      // Worked out when the request is made, not on render. The period itself is taken out of
      // `sent`, so only its two bounds go to the back end.
      const { start, end } = boundsOf(period);
      return queryContractStates({ ...sent, minTime: start, maxTime: end });
    },
    isReady && [query],
    { onlyAfterChange: true, choice: chosen },
  );

  // For an empty or null answer the function below gives 0 or undefined, and FilteredPage then
  // draws no box. Until the products are known the options are an empty list, without ALL, so that
  // "all" does not appear as the sole choice.
  return (
    <FilteredPage
      filters={filters}
      figures={states}
      rows={[
        <PeriodFilter key="period" filters={filters} />,
        <StaffFilter key="staff" filters={filters} />,
        <SourceFilter key="source" filters={filters} />,
        <ChoiceFilter
          key="product"
          label="类型"
          options={
            products.value
              ? [ALL, ...products.value.map(({ id, name }) => ({ text: name, value: id }))]
              : []
          }
          from={products}
          chosen={chosen.other}
          onChoose={(other) => filters.choose({ other })}
        />,
      ]}
    >
      {(counts) =>
        counts?.length &&
        newOnesFirst(counts).map((entry, index) => (
          <Fragment key={index}>
            <Text style={styles.line}>{contractLine(entry)}</Text>
            {isSame(entry.state, NEW_CONTRACTS) && <Text style={styles.line}>其中：</Text>}
          </Fragment>
        ))
      }
    </FilteredPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({ line: { ...text.body, paddingVertical: space.line } });
