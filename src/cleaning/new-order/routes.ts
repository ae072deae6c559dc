import type { Id, SentText } from '../../services/request/sent';
import type { CleaningClient } from '../clients/records';
import type { ServiceItem, ServicePrice } from '../service-items/records';
import type { ClientAddress } from '../../shared/address/clientAddress';

export const TRouterNameEnum_Cleaning_ClueOrder = {
  ValetOrder: 'ValetOrder',
  AddLink: 'AddLink',
  ChooseProject: 'ChooseProject',
  ChooseAddress: 'ChooseAddress',
  NewAddress: 'NewAddress',
} as const;

/** A known client, with the address if one was tapped, or only the phone typed for a new one. */
export interface LinkedClient {
  id?: Id;
  name?: CleaningClient['name'];
  phone?: CleaningClient['phone'];
  customerAddressVO?: ClientAddress;
}

/** What is ordered: a service with the price chosen, or a package. */
export interface ChosenProject {
  /** 1 a service, 2 a package. */
  type: number;
  name: string;
  /** What is bought. */
  priceList: ServicePrice[];
  /** Of a service whose price has none. */
  salePrice?: number | null;
  floorNum?: SentText;
  /** What is shown: the chosen price, or the contents of the package. */
  list?: ServicePrice[];
  contents?: ServiceItem['packagePublishRelVoList'];
}

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    ValetOrder: { id?: Id; addressId?: Id; orderId?: Id } | undefined;
    AddLink: { callback?: (client: LinkedClient) => void };
    ChooseProject: { type?: string; callback?: (project: ChosenProject) => void };
    ChooseAddress: { customerId: Id; callback?: (address: ClientAddress) => void };
    /** `id` is the client of a new address, `addressId` the address to edit. */
    NewAddress: { id?: Id; addressId?: Id; callback?: () => void };
  }
}
