import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Cleaning_ClueOrder = {
  ValetOrder: 'ValetOrder',
  AddLink: 'AddLink',
  ChooseProject: 'ChooseProject',
  ChooseAddress: 'ChooseAddress',
  NewAddress: 'NewAddress',
} as const;

export const HTTP_Cleaning_ClueOrder = {} as const;

export const URLConfig_Cleaning_ClueOrder: URLConfigEntry[] = [];

/** An address of a client, as the back end sends it. */
export interface ClientAddress {
  id: Id;
  customerId: Id;
  name: string;
  phone: string;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber: string;
  longitude: number;
  latitude: number;
  defaultFlag: number;
}

/** A known client, with the address if one was tapped, or only the phone typed for a new one. */
interface LinkedClient {
  id?: Id;
  name?: string;
  phone: string;
  customerAddressVO?: ClientAddress;
}

interface ChosenProject {
  type: number;
  name: string;
  priceList?: Record<string, unknown>[];
  list?: unknown;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    ValetOrder: { id?: Id; addressId?: Id; orderId?: Id } | undefined;
    AddLink: { callback?: (client: LinkedClient) => void };
    ChooseProject: { type?: string; callback?: (project: ChosenProject) => void };
    ChooseAddress: { customerId: Id; callback?: (address: ClientAddress) => void };
    /** `id` is the client of a new address, `addressId` the address to edit. */
    NewAddress: { id?: Id; addressId?: Id; callback?: () => void };
  }
}
