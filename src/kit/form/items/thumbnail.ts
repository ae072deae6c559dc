import { resized, SIZE_240 } from '../../../look/pictures';
import { isWebAddress } from '../../../services/request/envelope';

/** The address of a small copy. A local file has none. */
export const thumbnail = (address: string) =>
  isWebAddress(address) ? resized(address, SIZE_240) : address;
