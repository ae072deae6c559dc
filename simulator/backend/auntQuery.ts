import type { Employee } from './company';
import type { Worker } from './people';
import { metresBetween } from './places';

/** The filters of a worker list. What is absent or empty does not restrict. */
export interface AuntQuery {
  mineFlag?: number;
  followFlag?: number;
  multi?: string;
  phone?: string;
  nameLike?: string;
  jobIntensionsList?: string[];
  jobStatus?: string;
  jobStatusList?: string[];
  nativePlaceList?: string[];
  birthPlace?: string;
  workTime?: string;
  homeRequire?: string;
  sex?: number | string;
  minAge?: number | string;
  maxAge?: number | string;
  education?: string;
  nation?: string;
  salaryLevel?: string | number;
  chineseZodiacList?: string[];
  constellation?: string;
  province?: string;
  city?: string;
  district?: string;
  composite?: string[];
  addUserId?: string;
  minAddTime?: number;
  maxAddTime?: number;
  idList?: (string | number)[];
  latitude?: number | string;
  longitude?: number | string;
}

const schooling = ['小学以上', '初中以上', '高中以上', '本科以上'];
export const southProvinces = (
  '上海市 江苏省 浙江省 安徽省 福建省 江西省 湖北省 湖南省 广东省 广西壮族自治区 海南省 ' +
  '重庆市 四川省 贵州省 云南省'
).split(' ');

const filled = (value: unknown) =>
  value !== undefined &&
  value !== null &&
  value !== '' &&
  (!Array.isArray(value) || !!value.length);

const overlap = (wanted: string[], held: unknown) =>
  wanted.some((each) => (held as string[] | undefined)?.includes(each));

function isFrom(place: string, { identity }: Worker): boolean {
  const province = String(identity.nativePlaceProvince ?? '');
  if (place.startsWith('不限')) return true;
  if (!province) return false;
  if (place.includes('南方')) return southProvinces.includes(province);
  if (place.includes('北方')) return !southProvinces.includes(province);
  return province.startsWith(place) || String(identity.nativePlaceCity).startsWith(place);
}

const livesIn = (wanted: string, { workTime }: Worker) =>
  wanted === '不限' || workTime === '不限' || workTime === wanted;

type Test<K extends keyof AuntQuery> = (
  wanted: NonNullable<AuntQuery[K]>,
  worker: Worker,
  user: Employee,
) => boolean;

const tests: { [K in keyof AuntQuery]: Test<K> } = {
  mineFlag: (flag, { addUserId }, user) => !Number(flag) || addUserId === user.id,
  followFlag: (flag, { followFlag }) => !Number(flag) || followFlag === 1,
  multi: (text, { identity, phone }) =>
    [identity.name, phone, identity.idcard].some((held) => String(held ?? '').includes(text)),
  phone: (text, { phone }) => phone.includes(text),
  nameLike: (text, { identity }) => identity.name.includes(text),
  jobIntensionsList: (list, worker) => overlap(list, worker.jobIntensionsList),
  jobStatus: (state, { jobStatus }) => jobStatus === state,
  jobStatusList: (list, { jobStatus }) => list.includes(jobStatus),
  nativePlaceList: (list, worker) => list.some((place) => isFrom(place, worker)),
  birthPlace: isFrom,
  workTime: livesIn,
  homeRequire: livesIn,
  sex: (sex, { identity }) => identity.sex === Number(sex),
  minAge: (age, { identity }) => identity.age >= Number(age),
  maxAge: (age, { identity }) => identity.age <= Number(age),
  education: (least, { detail }) =>
    schooling.indexOf(String(detail.education)) >= schooling.indexOf(least),
  nation: (nation, { identity }) => identity.nation === nation,
  salaryLevel: (level, { skills }) => String(skills.salaryLevel) === String(level),
  chineseZodiacList: (list, { identity }) => list.includes(String(identity.chineseZodiac)),
  constellation: (sign, { identity }) => identity.constellation === sign,
  province: (province, { address }) => address.province === province,
  city: (city, { address }) => address.city === city,
  district: (district, { address }) => address.district === district,
  composite: (list, { skills }) => overlap(list, skills.composite),
  addUserId: (id, { addUserId }) => addUserId === String(id),
  minAddTime: (time, { addTime }) => addTime >= time,
  maxAddTime: (time, { addTime }) => addTime <= time,
  idList: (list, { id }) => list.map(String).includes(String(id)),
};

export function matching(all: Worker[], query: AuntQuery, user: Employee): Worker[] {
  const active = (Object.keys(tests) as (keyof AuntQuery)[]).filter((key) => filled(query[key]));
  return all.filter((worker) =>
    active.every((key) => (tests[key] as Test<any>)(query[key], worker, user)),
  );
}

/** The workers with their distance from a place. */
export function withDistance(all: Worker[], latitude: unknown, longitude: unknown): Worker[] {
  const from = { latitude: Number(latitude), longitude: Number(longitude) };
  return all.map((worker) => {
    const [east, north] = (worker.address.location as [number, number] | undefined) ?? [];
    if (east === undefined || north === undefined) return worker;
    const distance = Math.round(metresBetween(from, { longitude: east, latitude: north }));
    return { ...worker, distance };
  });
}
