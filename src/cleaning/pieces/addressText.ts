import { namedAddress, type MapAddress } from '../../kit/map/places';
import { dayjs } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ClientAddress } from '../../shared/address/clientAddress';

export const WEEKDAY_LIST = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

type Place = Pick<ClientAddress, 'province' | 'city' | 'district' | 'address' | 'houseNumber'>;

const partsOf = (place?: Place | null) =>
  [place?.province, place?.city, place?.district, place?.address, place?.houseNumber].map(
    (part) => part ?? '',
  );

/** A place found on the map, as an address holds it. */
export const placeFields = (place: MapAddress) => ({
  province: place.province,
  city: place.city,
  district: place.district,
  address: namedAddress(place),
  longitude: Number(place.longitude),
  latitude: Number(place.latitude),
});

/** An address on one line. */
export const _getAddr = (place?: Place | null): string => partsOf(place).join('');

export const spacedAddress = (place?: Place | null): string => partsOf(place).join(' ');

/** When a visit begins, short and with its weekday. */
export const visitTimeText = (time?: number | null): string =>
  timeTool.epoch(time)
    ? `${timeTool.shortTime(time, 'MM-DD')} ${WEEKDAY_LIST[dayjs(time).day()]} ${timeTool.format(time, 'HH:mm')}`
    : '';
