/**
 * Names the six sample routes; `as const` keeps each value a literal instead of a plain string.
 */
export const TRouterNameEnum_Sample = {
  NormalPage: 'NormalPage',
  MulitTabPageDemo: 'MulitTabPageDemo',
  ListPageDefaultList: 'ListPageDefaultList',
  ListPageFiexdHeader: 'ListPageFiexdHeader',
  ListPageNormal: 'ListPageNormal',
  SimpleListPageDefaultList: 'SimpleListPageDefaultList',
} as const;

/**
 * Merged into the shared interface: each key must match a value above, and undefined means no
 * parameters.
 */
declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    NormalPage: undefined;
    MulitTabPageDemo: undefined;
    ListPageDefaultList: undefined;
    ListPageFiexdHeader: undefined;
    ListPageNormal: undefined;
    SimpleListPageDefaultList: undefined;
  }
}
