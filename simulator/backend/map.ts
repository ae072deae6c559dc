import { ApiFailure, withoutLogin, type Handler, type Handlers } from './handlers';
import regions from './data/regions.json';

/**
 * The map provider. It knows some places of Hangzhou; every other address lies
 * in the middle of its city, or of Hangzhou.
 */
interface Place {
  id: string;
  name: string;
  type: string;
  address: string;
  adname: string;
  longitude: number;
  latitude: number;
}

// name, kind, address, district, longitude, latitude
const rows: [string, string, string, string, number, number][] = [
  ['西湖文化广场', '风景名胜', '中山北路 581 号', '拱墅区', 120.1636, 30.2784],
  ['杭州东站', '交通设施', '天城路 1 号', '上城区', 120.2131, 30.2912],
  ['文三路数字生活街区', '商务住宅', '文三路 478 号', '西湖区', 120.1273, 30.2779],
  ['翠苑一区', '住宅小区', '文一路 190 号', '西湖区', 120.1232, 30.2868],
  ['翠苑三区', '住宅小区', '学院路 77 号', '西湖区', 120.1271, 30.2831],
  ['古荡新村', '住宅小区', '古荡路 12 号', '西湖区', 120.1203, 30.2729],
  ['黄龙体育中心', '体育场馆', '黄龙路 1 号', '西湖区', 120.1332, 30.2671],
  ['浙江大学玉泉校区', '科教文化', '浙大路 38 号', '西湖区', 120.1217, 30.2638],
  ['湖滨银泰', '购物服务', '东坡路 7 号', '上城区', 120.1601, 30.2541],
  ['滨江宝龙城', '购物服务', '滨盛路 3867 号', '滨江区', 120.2196, 30.2147],
  ['钱江世纪城', '商务住宅', '奔竞大道 353 号', '萧山区', 120.2437, 30.2386],
  ['未来科技城', '商务住宅', '文一西路 998 号', '余杭区', 120.0143, 30.2835],
  ['城西银泰城', '购物服务', '丰潭路 380 号', '拱墅区', 120.1028, 30.3021],
  ['运河上街', '购物服务', '台州路 2 号', '拱墅区', 120.1391, 30.3199],
  ['下沙金沙湖', '风景名胜', '金沙大道 97 号', '钱塘区', 120.3302, 30.3081],
];

const places: Place[] = rows.map(([name, type, address, adname, longitude, latitude], index) => ({
  id: `B0SAMPLE${String(index).padStart(2, '0')}`,
  name,
  type,
  address,
  adname,
  longitude,
  latitude,
}));

const center = { longitude: 120.1551, latitude: 30.2741 };
const cityCenters: [string, number, number][] = [
  ['杭州市', center.longitude, center.latitude],
  ['北京市', 116.4074, 39.9042],
  ['上海市', 121.4737, 31.2304],
  ['广州市', 113.2644, 23.1291],
  ['深圳市', 114.0579, 22.5431],
  ['宁波市', 121.5503, 29.8739],
  ['南京市', 118.7969, 32.0603],
  ['成都市', 104.0665, 30.5728],
];

const direct = ['北京市', '上海市', '天津市', '重庆市'];
const provinceOf = (city: string) =>
  regions.find(({ children }) => children.some(({ name }) => name === city))?.name ?? '浙江省';

/** The city whose middle is nearest. */
const cityAt = (longitude: number, latitude: number): string =>
  cityCenters.toSorted(
    (a, b) =>
      Math.hypot(a[1] - longitude, a[2] - latitude) - Math.hypot(b[1] - longitude, b[2] - latitude),
  )[0]![0];

/** Rough distance in metres; the sample places lie within one city. */
const distance = (place: Place, longitude: number, latitude: number) =>
  Math.round(
    Math.hypot((place.longitude - longitude) * 96_000, (place.latitude - latitude) * 111_000),
  );

const readLocation = (text = ''): [number, number] => {
  const [longitude, latitude] = text.split(',').map(Number);
  if (!longitude || !latitude) throw new ApiFailure('INVALID_PARAMS');
  return [longitude, latitude];
};

const toPoi = (place: Place, metres?: number) => ({
  id: place.id,
  name: place.name,
  type: place.type,
  // The provider gives an empty list where a text is missing.
  address: place.address || [],
  location: `${place.longitude},${place.latitude}`,
  pname: '浙江省',
  cityname: '杭州市',
  adname: place.adname,
  distance: metres === undefined ? [] : String(metres),
});

const isLike = (place: Place, keywords: string) =>
  keywords
    .split(/[|\s]+/)
    .some((word) => [place.name, place.address, place.adname, place.type].join().includes(word));

const page = <T>(rows: T[], { offset = 20, page: number = 1 }) =>
  rows.slice((number - 1) * offset, number * offset);

const answer = (find: (query: any) => object): Handler =>
  withoutLogin(({ body }) => ({ status: '1', info: 'OK', infocode: '10000', ...find(body) }));

export const map: Handlers = {
  'map:/v3/geocode/geo': answer(({ address = '', city = '' }) => {
    const place = places.find(({ name, address: street }) =>
      [name, street].some((text) => address.includes(text)),
    );
    const known = cityCenters.find(([name]) => `${address}${city}`.includes(name.slice(0, -1)));
    const [cityName, longitude, latitude] = place
      ? ['杭州市', place.longitude, place.latitude]
      : (known ?? cityCenters[0]!);
    return {
      count: '1',
      geocodes: [
        {
          formatted_address: address,
          province: provinceOf(cityName),
          city: direct.includes(cityName) ? [] : cityName,
          district: place?.adname ?? [],
          location: `${longitude},${latitude}`,
          level: place ? '门牌号' : '市',
        },
      ],
    };
  }),

  'map:/v3/geocode/regeo': answer(({ location }) => {
    const [longitude, latitude] = readLocation(location);
    const city = cityAt(longitude, latitude);
    const province = provinceOf(city);
    const near = places.toSorted(
      (a, b) => distance(a, longitude, latitude) - distance(b, longitude, latitude),
    )[0]!;
    const isHere = city === '杭州市';
    const district = isHere ? near.adname : '';
    const street = isHere ? near.address : '';
    return {
      regeocode: {
        formatted_address: `${province}${direct.includes(city) ? '' : city}${district}${street}`,
        addressComponent: {
          country: '中国',
          province,
          city: direct.includes(city) ? [] : city,
          district: district || [],
          township: [],
        },
      },
    };
  }),

  'map:/v3/place/text': answer(({ keywords = '', offset, page: number }) => {
    const found = places.filter((place) => isLike(place, keywords));
    return {
      count: String(found.length),
      pois: page(found, { offset, page: number }).map((place) => toPoi(place)),
    };
  }),

  'map:/v3/place/around': answer(
    ({ location, keywords = '', radius = 50000, offset, page: number }) => {
      const [longitude, latitude] = readLocation(location);
      const found = places
        .filter((place) => !keywords || isLike(place, keywords))
        .map((place) => toPoi(place, distance(place, longitude, latitude)))
        .filter((poi) => Number(poi.distance) <= Number(radius))
        .toSorted((a, b) => Number(a.distance) - Number(b.distance));
      return { count: String(found.length), pois: page(found, { offset, page: number }) };
    },
  ),

  'map:/v3/assistant/inputtips': answer(({ keywords = '' }) => ({
    tips: places
      .filter((place) => isLike(place, keywords))
      .map(({ id, name, address, adname, longitude, latitude }) => ({
        id,
        name,
        address,
        district: `浙江省杭州市${adname}`,
        location: `${longitude},${latitude}`,
      })),
  })),
};
