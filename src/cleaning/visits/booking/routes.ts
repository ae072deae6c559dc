import type { Id } from '../../../services/request/sent';
import type { ClientAddress } from '../../../shared/address/clientAddress';

export const TRouterNameEnum_Cleaning_Order = {
  AppointmentRecord: 'AppointmentRecord',
  CreateAppointment: 'CreateAppointment',
  CustomerAddressSelect: 'CustomerAddressSelect',
} as const;

declare module '../../../services/navigation/routeGroup' {
  interface RouteParams {
    /** `state` is that of the visits to begin with: by itself 0, those without workers. */
    AppointmentRecord: { orderId: Id; state?: number };
    /** An order's id, or the order number of a package. */
    CreateAppointment: { orderId: Id };
    CustomerAddressSelect: {
      customerId: Id;
      selectAddress?: ClientAddress;
      addressCallback?: (address: ClientAddress) => void;
    };
  }
}
