/*
 * Answers geocoding, reverse geocoding, place search and input tips out of the sample places, in
 * the shape of a public map service. Each route goes through answer, which needs no login and
 * wraps the result in the fields of success. Points travel as the text "longitude,latitude" both
 * ways, so readLocation and toLocation must keep the same order. Nothing is stored here: an answer
 * depends on the request and the places alone.
 */
import { ApiFailure, withoutLogin, type Handler, type Handlers } from './handlers';
import {
  cityAt,
  cityNamed,
  findAddress,
  homeCity,
  isDirect,
  metresBetween,
  placesAround,
  placesIn,
  type City,
  type Place,
  type Point,
} from './places';

/** The map provider. Where it knows no text it gives an empty list, as for the city of Shanghai. */
const orList = (text: string | undefined) => text || [];
const cityOf = (city: City) => (isDirect(city) ? [] : city.name);

const toLocation = ({ longitude, latitude }: Point) => `${longitude},${latitude}`;

/**
 * Both numbers must be there and differ from zero. Number gives NaN for text that is no number,
 * and NaN is falsy like 0, so one test refuses all of these: "120.1,abc" fails, "120.1,30.2"
 * passes.
 */
function readLocation(text = ''): Point {
  const [longitude, latitude] = text.split(',').map(Number);
  if (!longitude || !latitude) throw new ApiFailure('INVALID_PARAMS');
  return { longitude, latitude };
}

/**
 * The test is against undefined so that a place at 0 metres still gives "0" and not the empty
 * list.
 */
const toPoi = (place: Place, metres?: number) => ({
  id: place.id,
  name: place.name,
  type: place.type,
  address: orList(place.address),
  location: toLocation(place),
  pname: place.city.province,
  cityname: place.city.name,
  adname: place.adname,
  distance: metres === undefined ? [] : String(metres),
});

/**
 * One matching word is enough: "月嫂|保洁" finds places that have either in their name, address,
 * district or type. Empty keywords match every place, since each text includes the empty one.
 */
const isLike = (place: Place, keywords: string) =>
  keywords
    .split(/[|\s]+/)
    .some((word) => [place.name, place.address, place.adname, place.type].join().includes(word));

/**
 * Pages count from 1: page 2 with an offset of 20 takes the rows at 20 to 39. A page past the end
 * is an empty list.
 */
const page = <T>(rows: T[], { offset = 20, page: number = 1 }) =>
  rows.slice((number - 1) * offset, number * offset);

/**
 * Without a place the city's own point is given, with the level of a city and no district, so a
 * caller can tell a rough hit from an exact one.
 */
const geocode = (text: string, city: City, place?: Place) => ({
  formatted_address: text,
  province: city.province,
  city: cityOf(city),
  district: orList(place?.adname),
  location: toLocation(place ?? city),
  level: place ? '门牌号' : '市',
});

const answer = (find: (query: any) => object): Handler =>
  withoutLogin(({ body }) => ({ status: '1', info: 'OK', infocode: '10000', ...find(body) }));

export const map: Handlers = {
  'map:/v3/geocode/geo': answer(({ address = '', city = '' }) => {
    const found = findAddress(address, city);
    return found
      ? { count: '1', geocodes: [geocode(address, found.city, found.place)] }
      : { count: '0', geocodes: [] };
  }),

  'map:/v3/geocode/regeo': answer(({ location }) => {
    const point = readLocation(location);
    const city = cityAt(point);
    // Undefined if nothing is around. The optional chaining below then skips the whole chain, and
    // join treats the undefined parts as empty text.
    const near = placesAround(point)[0];
    const parts = city ? [city.province, isDirect(city) ? '' : city.name] : [];
    // The house number is cut off the end of the address: "文三路 90 号" gives the street "文三路" and
    // the number "90 号". An address that ends otherwise is all street.
    return {
      regeocode: {
        formatted_address: orList([...parts, near?.adname, near?.address].join('')),
        addressComponent: {
          country: city ? '中国' : [],
          province: orList(city?.province),
          city: city ? cityOf(city) : [],
          district: orList(near?.adname),
          township: [],
          streetNumber: {
            street: orList(near?.address.replace(/ ?\d+ 号$/, '')),
            number: orList(near?.address.match(/\d+ 号$/)?.[0]),
          },
        },
      },
    };
  }),

  'map:/v3/place/text': answer(({ keywords = '', city = '', offset, page: number }) => {
    // A city that isn't known is searched as the home city, so the answer isn't a failure.
    const found = placesIn(cityNamed(city) ?? homeCity).filter((place) => isLike(place, keywords));
    return {
      count: String(found.length),
      pois: page(found, { offset, page: number }).map((place) => toPoi(place)),
    };
  }),

  'map:/v3/place/around': answer(
    ({ location, keywords = '', radius = 50000, offset, page: number }) => {
      const point = readLocation(location);
      // The distance is filtered before counting and paging, so count tells how many lie within
      // the radius, not how many are on the page. Number is needed as toPoi has already made the
      // distance a text.
      const found = placesAround(point)
        .filter((place) => !keywords || isLike(place, keywords))
        .map((place) => toPoi(place, metresBetween(place, point)))
        .filter((poi) => Number(poi.distance) <= Number(radius));
      return { count: String(found.length), pois: page(found, { offset, page: number }) };
    },
  ),

  'map:/v3/assistant/inputtips': answer(({ keywords = '' }) => ({
    tips: placesIn(homeCity)
      .filter((place) => isLike(place, keywords))
      .map((place) => ({
        id: place.id,
        name: place.name,
        address: orList(place.address),
        district: `${place.city.province}${place.city.name}${place.adname}`,
        location: toLocation(place),
      })),
  })),
};
