export interface SortInfo {
  /** The back end's name of the column, such as "addTime". */
  field: string;
  sort: 'desc' | 'asc' | 'DESC' | 'ASC';
}

export const sortBy = (field: string, sort: SortInfo['sort'] = 'desc'): SortInfo[] => [
  { field, sort },
];

/** The body of a list request; each API adds its own filters. */
export interface PageQuery {
  /** Counted from 0. */
  pageNum: number;
  /** 0 asks for the whole list. */
  pageSize?: number;
  sortInfos?: SortInfo[];
}

/** A page of a list as the back end sends it. */
export type Page<Row> = {
  dataList?: Row[] | null;
  /** Rows of all pages together. */
  totalCount?: number | null;
} | null;
