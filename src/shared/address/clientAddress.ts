import type { Id, Sent } from '../../services/request/sent';

/** Where a client is served, as the form writes it. */
export interface AddressBody {
  customerId?: Id;
  /** Who is met there. */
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

export type ClientAddress = Sent<AddressBody & { id: Id }>;
