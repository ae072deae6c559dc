/*
 * Names two cleaning routes and types their parameters; `SelectPayType` must be given a callback
 * for the chosen account, while `onBack` is optional.
 */
import type { PayAccount } from '../shared/books/books';
export const TRouterNameEnum_Cleaning = {
  CleaningHome: 'CleaningHome',
  SelectPayType: 'SelectPayType',
} as const;

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    CleaningHome: undefined;
    SelectPayType: {
      selectedValue?: Partial<PayAccount>;
      onSelectPayType: (account: PayAccount) => void;
      onBack?: () => void;
    };
  }
}
