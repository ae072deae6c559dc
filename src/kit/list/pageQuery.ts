export interface SortInfo {
  /** The back end's name of the column, such as "addTime". */
  field: string;
  sort: 'desc' | 'asc' | 'DESC' | 'ASC';
}

export const sortBy = (field: string, sort: SortInfo['sort'] = 'desc'): SortInfo[] => [
  { field, sort },
];

/** The body of every list request; each API adds its own filters. */
export interface PageQuery {
  /** Counted from 0. */
  pageNum?: number;
  /** 0, without `pageNum`, asks for the whole list. */
  pageSize: number;
  sortInfos?: SortInfo[];
}

export interface PageResult<Row> {
  dataList: Row[];
  pageNum: number;
  /** Rows of all pages together. */
  totalCount: number;
}
