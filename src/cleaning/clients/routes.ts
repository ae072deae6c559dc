import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_Cleaning_ClueDetail = {
  ClientDetail: 'ClientDetail',
  ClientBalance: 'ClientBalance',
  ClientMeal: 'ClientMeal',
  ClientMealProject: 'ClientMealProject',
  ClientCoupon: 'ClientCoupon',
  ClientBalanceRecharge: 'ClientBalanceRecharge',
  ClientRemark: 'ClientRemark',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    ClientDetail: { id: Id };
    ClientBalance: { id: Id };
    ClientMeal: { id: Id };
    /** Id and order number of the package. */
    ClientMealProject: { id: Id; orderNo: Id };
    ClientCoupon: { id: Id };
    ClientBalanceRecharge: { userId: Id; callback?: () => void };
    ClientRemark: { id: Id; phone?: string; content?: string; callback?: () => void };
  }
}
