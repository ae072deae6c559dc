/*
 * Lists the workers entered in the chosen period, in a paged grid whose head holds the filters and
 * the total. The choice kept by the filters makes the query, which goes to usePages only once the
 * filters are ready. The pages it returns feed both the grid and the total.
 */
import { StyleSheet } from 'react-native';
import { usePages } from '../../../kit/list/usePages';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { getAuntCallName } from '../../../services/login/auntCallName';
import type { Navigation } from '../../../services/navigation/navigation';
import { queryAunts } from '../../../shared/worker/api';
import { AuntGrid } from '../AuntGrid';
import { PeriodFilter } from '../filters/PeriodFilter';
import { addedIn } from '../filters/StatisticsDateOptions';
import { StaffFilter } from '../filters/StaffFilter';
import { useFilters, type Known } from '../filters/useFilters';
import { FilteredHead } from './FilteredPage';

interface AuntStatisticsTabProps {
  known: Known;
  navigation: Navigation;
}

/** The workers who were entered in a period. */
export function AuntStatisticsTab({ known, navigation }: AuntStatisticsTabProps) {
  const filters = useFilters(known);
  const { chosen, staffId, isReady } = filters;
  // The period stays whole here and is turned into request fields by addedIn only when a page is
  // fetched. A staffId of null becomes undefined, so that no staff member is named.
  const query = {
    pageSize: 30,
    period: chosen.period,
    addUserId: staffId ?? undefined,
  };
  // The fields of addedIn are spread first, so a field of the same name in the query or the page
  // number would win over them.
  const pages = usePages(
    isReady ? query : undefined,
    ({ period, ...sent }: typeof query & { pageNum: number }) =>
      queryAunts({ ...addedIn(period), ...sent }),
    { onlyAfterChange: true, choice: chosen },
  );
  // Only undefined hides the line with the total; a count of 0 is shown like any other.
  const { totalCount } = pages;
  return (
    <AuntGrid
      pages={pages}
      navigation={navigation}
      paddWidth={27}
      isRadius
      foot={166}
      head={
        <>
          <FilteredHead filters={filters}>
            <PeriodFilter filters={filters} />
            <StaffFilter filters={filters} />
          </FilteredHead>
          {isReady && totalCount !== undefined && (
            <Text style={styles.total}>
              共录入<Text style={styles.count}>{totalCount}</Text>名{getAuntCallName()}
            </Text>
          )}
        </>
      }
    />
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  total: { ...text.body, paddingHorizontal: space.edge, paddingBottom: space.edge },
  count: { fontWeight: '500', color: font.color.main },
});
