import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_QueryCredit = {
  queryCredit: 'queryCredit',
  queryResult: 'queryResult',
  creditEnquiry: 'creditEnquiry',
  queryRecord: 'queryRecord',
  creditQueryResults: 'creditQueryResults',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    queryCredit: {
      cardNo?: string | null;
      auntName?: string | null;
      mobile?: string | null;
      auntHeadPhoto?: string;
      auntId?: Id;
      callBack?: () => void;
      fromSignInCenter?: boolean;
    };
    /**
     * A report's code or an ID number: callers give one of the two. The `former` report on that
     * number is not the one that was bought.
     */
    queryResult: { tradeNo?: string; cardNo?: string; former?: string };
    creditEnquiry: { callBack?: () => void } | undefined;
    queryRecord: undefined;
    creditQueryResults: {
      code: string;
      auntName?: string;
      cardNo?: string;
      callBack?: () => void;
    };
  }
}
