import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_Cleaning_Order = {
  AppointmentRecord: 'AppointmentRecord',
  CreateAppointment: 'CreateAppointment',
  CustomerAddressSelect: 'CustomerAddressSelect',
} as const;

export const HTTP_Cleaning_Order = {} as const;

export const URLConfig_Cleaning_Order: URLConfigEntry[] = [];

/** What an appointment takes from an address of the client. */
interface ServiceAddress {
  id: Id;
  name: string;
  phone: string;
  province: string;
  city: string;
  district: string;
  address: string;
  houseNumber?: string;
  longitude?: number;
  latitude?: number;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    AppointmentRecord: { orderId: Id };
    /** An order's id, or the order number of a package. */
    CreateAppointment: { orderId: Id };
    CustomerAddressSelect: {
      customerId: Id;
      selectAddress?: Partial<ServiceAddress>;
      addressCallback?: (address: ServiceAddress) => void;
    };
  }
}
