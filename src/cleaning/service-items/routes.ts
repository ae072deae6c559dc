import type { Id } from '../../services/request/sent';
import type { ChosenService } from './records';

export const TRouterNameEnum_Cleaning_ServiceItem = {
  AddServiceItem: 'AddServiceItem',
  ChooseIcon: 'ChooseIcon',
  ChooseService: 'ChooseService',
  ViewService: 'ViewService',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    AddServiceItem: { id?: Id; callback?: () => void } | undefined;
    ChooseIcon: { callback?: (url: string) => void };
    ChooseService: {
      toList?: ChosenService[];
      excludeProductId?: Id;
      callback?: (services: ChosenService[]) => void;
    };
    ViewService: undefined;
  }
}
