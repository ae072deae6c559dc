import { sortBy } from '../../services/request/page';
import type { AuntCellSortTypeEnum } from '../../shared/worker/records';
import type { AuntListQuery } from '../../shared/worker/api';

/** Columns by `AuntCellSortTypeEnum`. */
const sortFields = ['updateTime', 'addTime', 'distance'];

export const firstQuery: AuntListQuery = {
  mineFlag: 0,
  followFlag: 0,
  jobIntensionsList: [],
  sortInfos: sortBy(sortFields[0]!),
};

export const sortTypeOf = ({ sortInfos }: AuntListQuery): AuntCellSortTypeEnum =>
  sortFields.indexOf(sortInfos[0]!.field);

export const withNextSort = (query: AuntListQuery): AuntListQuery => ({
  ...query,
  sortInfos: sortBy(sortFields[(sortTypeOf(query) + 1) % sortFields.length]!),
});

/** 0 all workers, 1 the user's favourites, 2 those the user entered. */
export const countBoxOf = ({ mineFlag, followFlag }: AuntListQuery): number =>
  mineFlag ? 2 : followFlag;

export const withCountBox = (query: AuntListQuery, box: number): AuntListQuery =>
  box === countBoxOf(query)
    ? query
    : { ...query, mineFlag: box === 2 ? 1 : 0, followFlag: box === 1 ? 1 : 0 };

/** The three numbers stay the same whichever of them is chosen. */
export const countQuery = (query: AuntListQuery) => ({
  ...query,
  sortInfos: undefined,
  followFlag: 0 as const,
  mineFlag: 0 as const,
  pageNum: 0,
});
