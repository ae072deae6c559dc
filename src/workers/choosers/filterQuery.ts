import { joined } from '../../services/values/joined';
import { withoutNulls } from '../../services/values/withoutNulls';
import type { AgeOption, AuntFilterSelect, Option } from '../../shared/worker/filterRecords';

const textsOf = (options?: Option[]) => options?.map(({ text }) => text);

/** The filters of the worker list. Records hold texts, so choices travel as texts but for sex and level. */
export function filterQuery(filter: AuntFilterSelect): Record<string, unknown> {
  const { age, auntAddress, customerAddress, employee } = filter;
  return withoutNulls({
    jobIntensionsList: textsOf(filter.jobIntensionsList),
    nativePlaceList: filter.nativePlaceList,
    workTime: filter.workTime,
    sex: filter.sex?.value,
    minAge: age?.value?.[0],
    maxAge: age?.value?.[1],
    jobStatusList: textsOf(filter.jobState),
    education: filter.education?.text,
    nation: filter.nation,
    salaryLevel: filter.salaryLevel?.value,
    chineseZodiacList: textsOf(filter.chinese),
    constellation: filter.constellation,
    province: auntAddress?.province,
    city: auntAddress?.city,
    district: auntAddress?.district,
    latitude: customerAddress?.latitude,
    longitude: customerAddress?.longitude,
    composite: textsOf(filter.composite),
    addUserId: employee?.value,
    addUserName: employee?.text,
  });
}

const placeText = (place?: {
  province?: string;
  city?: string;
  district?: string;
  address?: string;
}) => place?.province && joined([place.province, place.city, place.district, place.address], '');

/** A range that is open on one side, as "60岁以上", is told by its name. */
const ageText = (age?: AgeOption) =>
  age?.value?.every(Boolean) ? `${age.value.join('-')}岁` : age?.text;

/** The conditions in one line. */
export function filterSummary(filter: AuntFilterSelect): string {
  const { auntAddress, age, sex, employee, nativePlaceList } = filter;
  const home = placeText({ ...auntAddress, address: '' });
  return joined(
    [
      textsOf(filter.jobState)?.join(','),
      textsOf(filter.composite)?.join(','),
      home && `现住地${home}`,
      placeText(filter.customerAddress),
      ageText(age),
      sex?.text && `性别${sex.text}`,
      filter.education?.text,
      filter.nation,
      filter.workTime,
      textsOf(filter.jobIntensionsList)?.join(','),
      filter.salaryLevel?.text,
      textsOf(filter.chinese)?.join(','),
      filter.constellation,
      employee?.text && `添加人:${employee.text}`,
      nativePlaceList?.join(',') || '不限籍贯',
    ],
    '+',
  );
}
