import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';
import type { ChosenService } from './records';

export const TRouterNameEnum_Cleaning_ServiceItem = {
  AddServiceItem: 'AddServiceItem',
  ChooseIcon: 'ChooseIcon',
  ChooseService: 'ChooseService',
  ViewService: 'ViewService',
} as const;

export const HTTP_Cleaning_ServiceItem = {} as const;

export const URLConfig_Cleaning_ServiceItem: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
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
