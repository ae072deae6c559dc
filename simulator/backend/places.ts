import regions from './data/regions.json';

/**
 * The country as the simulated map provider and the phone's maps know it: the
 * middle of every city, the sample places of Hangzhou, and a few common places
 * in each other city.
 */
export interface Point {
  longitude: number;
  latitude: number;
}

export interface City extends Point {
  name: string;
  province: string;
  districts: string[];
}

export interface Place extends Point {
  id: string;
  name: string;
  type: string;
  /** Empty where the provider knows none. */
  address: string;
  adname: string;
  city: City;
}

const HANGZHOU = '杭州市';

const known: Record<string, [number, number]> = {
  北京市: [116.4074, 39.9042],
  天津市: [117.2008, 39.0842],
  石家庄市: [114.5149, 38.0423],
  太原市: [112.5489, 37.8706],
  呼和浩特市: [111.7492, 40.8426],
  沈阳市: [123.4315, 41.8057],
  大连市: [121.6147, 38.914],
  长春市: [125.3235, 43.817],
  哈尔滨市: [126.5349, 45.8038],
  上海市: [121.4737, 31.2304],
  南京市: [118.7969, 32.0603],
  无锡市: [120.3119, 31.4912],
  苏州市: [120.5853, 31.2989],
  杭州市: [120.1551, 30.2741],
  宁波市: [121.5503, 29.8739],
  温州市: [120.6994, 27.9943],
  嘉兴市: [120.7555, 30.7461],
  湖州市: [120.0868, 30.8943],
  绍兴市: [120.5802, 30.0303],
  金华市: [119.6474, 29.0791],
  衢州市: [118.8594, 28.97],
  舟山市: [122.2072, 29.9853],
  台州市: [121.4208, 28.6561],
  丽水市: [119.9229, 28.4676],
  合肥市: [117.2272, 31.8206],
  福州市: [119.2965, 26.0745],
  厦门市: [118.0894, 24.4798],
  南昌市: [115.8582, 28.6829],
  济南市: [117.1201, 36.6512],
  青岛市: [120.3826, 36.0671],
  郑州市: [113.6254, 34.7466],
  武汉市: [114.3054, 30.5931],
  长沙市: [112.9388, 28.2282],
  广州市: [113.2644, 23.1291],
  深圳市: [114.0579, 22.5431],
  南宁市: [108.3665, 22.817],
  海口市: [110.1983, 20.044],
  重庆市: [106.5516, 29.563],
  成都市: [104.0665, 30.5728],
  贵阳市: [106.6302, 26.6477],
  昆明市: [102.8329, 24.8801],
  拉萨市: [91.1409, 29.6456],
  西安市: [108.9398, 34.3416],
  兰州市: [103.8343, 36.0611],
  西宁市: [101.7782, 36.6171],
  银川市: [106.2309, 38.4872],
  乌鲁木齐市: [87.6168, 43.8256],
  香港岛: [114.1588, 22.2816],
  澳门半岛: [113.5439, 22.1987],
  台北市: [121.5654, 25.033],
};

/** Cities without a known position lie on a spiral around their province's first. */
function middleOf(name: string, capital: string, index: number): Point {
  const [longitude, latitude] = known[name] ?? known[capital]!;
  const distance = known[name] ? 0 : 0.7 * Math.sqrt(index);
  return {
    longitude: longitude + distance * Math.cos(index * 2.4),
    latitude: latitude + distance * Math.sin(index * 2.4),
  };
}

export const cities: City[] = regions.flatMap(({ name: province, children }) =>
  children.map(({ name, children: districts }, index) => ({
    name,
    province,
    districts: districts.map((district) => district.name),
    ...middleOf(name, children[0]!.name, index),
  })),
);

export const cityNamed = (name: string): City | undefined =>
  cities.find((city) => city.name === name);

/** The city whose middle is nearest, or none far out at sea and abroad. */
export function cityAt({ longitude, latitude }: Point): City | undefined {
  const away = (city: City) => Math.hypot(city.longitude - longitude, city.latitude - latitude);
  const nearest = cities.reduce((a, b) => (away(b) < away(a) ? b : a));
  return away(nearest) < 2.5 ? nearest : undefined;
}

/** Metres between two points of one city. */
export const metresBetween = (a: Point, b: Point): number =>
  Math.round(Math.hypot((a.longitude - b.longitude) * 96_000, (a.latitude - b.latitude) * 111_000));

// Name, kind, address, district, longitude, latitude.
const hangzhou: [string, string, string, string, number, number][] = [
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
  ['西溪湿地福堤', '风景名胜', '', '西湖区', 120.0668, 30.2695],
];

// Kind, address and the way from the city's middle.
const common: [string, string, string, number, number][] = [
  ['市民中心', '政府机构', '人民路 1 号', 0.002, 0.001],
  ['人民广场', '风景名胜', '', -0.004, 0.003],
  ['火车站', '交通设施', '站前路 8 号', 0.018, 0.011],
  ['万和城购物中心', '购物服务', '解放路 268 号', -0.009, -0.006],
  ['第一人民医院', '医疗保健', '健康路 102 号', 0.007, -0.009],
  ['阳光花园', '住宅小区', '学府路 56 号', -0.015, 0.012],
  ['滨河家园', '住宅小区', '滨河路 219 号', 0.012, -0.017],
];

const hangzhouPlaces = (city: City): Place[] =>
  hangzhou.map(([name, type, address, adname, longitude, latitude], index) => ({
    id: `B0SAMPLE${String(index).padStart(2, '0')}`,
    name,
    type,
    address,
    adname,
    longitude,
    latitude,
    city,
  }));

export function placesIn(city: City): Place[] {
  if (city.name === HANGZHOU) return hangzhouPlaces(city);
  return common.map(([name, type, address, east, north], index) => ({
    id: `B1${cities.indexOf(city)}${index}`,
    name: city.name.replace(/市$/, '') + name,
    type,
    address,
    adname: city.districts[index % city.districts.length] ?? '',
    longitude: Number((city.longitude + east).toFixed(6)),
    latitude: Number((city.latitude + north).toFixed(6)),
    city,
  }));
}

export const homeCity = cityNamed(HANGZHOU)!;

/** The places of a point's city, nearest first. */
export function placesAround(point: Point): Place[] {
  const city = cityAt(point);
  return city
    ? placesIn(city).toSorted((a, b) => metresBetween(a, point) - metresBetween(b, point))
    : [];
}

/** Cities directly under the state are their own province. */
export const isDirect = ({ name, province }: City): boolean => name === province;

/** The city that a text names: in full, without its last character, or only by its province. */
const cityIn = (text: string): City | undefined =>
  cities.find(({ name }) => text.includes(name)) ??
  cities.find(({ name }) => text.includes(name.replace(/市$/, ''))) ??
  cities.find(({ province }) => text.includes(province));

/** Where an address lies: at a place that it names, else in the middle of its city. */
export function findAddress(
  address: string,
  cityName = '',
): { city: City; place?: Place } | undefined {
  const city = cityIn(address + cityName);
  const place = placesIn(city ?? homeCity).find(({ name, address: street }) =>
    [name, street].some((part) => part && address.includes(part)),
  );
  return city || place ? { city: city ?? place!.city, place } : undefined;
}
