/*
 * Builds the sample company, its shops and its staff as stored data, from short tables. Each level
 * draws on the one before: an employee takes his shop from the shop list by position and his
 * company name from the company record. Positions in the tables therefore carry meaning, and
 * reordering them changes who works where. Other code finds the sample account by looking up
 * sampleUser among the employees.
 */
import type { EmployeeRecord } from '../../src/services/staff';
import type { ShopInfo } from '../../src/services/login/loginRecord';
import { stored, type Database } from './database';
import { dayAt, pastTime, pick, samplePicture } from './sample';

/** The company that the sample account works for, its shops and its staff. */

export interface Company {
  id: string;
  name: string;
  slogan: string;
  logoUrl: string;
  /**
   * Lets the record carry further fields, such as fullName and creditCode, without listing them
   * above.
   */
  [field: string]: unknown;
}

export interface Shop extends ShopInfo {
  id: string;
  name: string;
  logoUrl: string;
}

export interface Employee extends EmployeeRecord {
  id: string;
  name: string;
  companyId: string;
  phone: string;
  shopId: string;
  shopName: string;
  headImgUrl: string;
}

/**
 * Shared by the company, every shop and every employee, which ties the three together.
 */
export const COMPANY_ID = 'C1001';

export const company = stored<Company>(() => ({
  id: COMPANY_ID,
  name: '安心到家家政',
  fullName: '杭州安心到家家政服务有限公司',
  certificationName: '杭州安心到家家政服务有限公司',
  creditCode: '91330100MA2SAMPLE1',
  slogan: '把家交给放心的人',
  logoUrl: samplePicture('logo.png'),
  phone: '400-000-0000',
  province: '浙江省',
  city: '杭州市',
  district: '西湖区',
  address: '文三路 100 号 3 楼',
}));

/**
 * Columns are id, name, district, address, latitude and longitude. The franchises must keep the
 * same order, since both tables are read by one mapping.
 */
const shopRows = [
  ['S1001', '安心到家（文三路店）', '西湖区', '文三路 100 号', 30.2766, 120.1312],
  ['S1002', '安心到家（滨江店）', '滨江区', '江南大道 588 号', 30.2084, 120.2121],
  ['S1003', '安心到家（城东店）', '上城区', '庆春东路 66 号', 30.2591, 120.1946],
] as const;

/** Franchised ones, which have no staff here yet. */
const franchises =
  '拱墅 萧山 余杭 临平 钱塘 富阳 临安 桐庐 建德 淳安 良渚 下沙 古荡 翠苑 转塘 闲林 九堡 乔司 瓜沥 义蓬 三墩'
    .split(' ')
    .map(
      (place, index) =>
        [
          `S${1004 + index}`,
          `安心到家（${place}店）`,
          '',
          index ? `${place}路 ${8 + index * 3} 号` : '',
          30.2 + index * 0.01,
          120.1 + index * 0.01,
        ] as const,
    );

const HEAD_SHOP = 1;
const OWN_SHOP = 2;
const FRANCHISE = 3;

/**
 * Marks where the franchises begin in the joined list, both for the shop type and for
 * staffedShops. Franchise ids start from a fixed 1004, so a fourth row here that took S1004 would
 * clash with the first franchise.
 */
const startedShops = shopRows.length;

/**
 * Index 0 is the head shop, 1 and 2 are own shops and the rest franchises. Phone numbers end in
 * the position plus one, padded to two digits: the first shop has 13800001001 and the last of the
 * 24 has 13800001024. An empty district is stored as undefined.
 */
export const shops = stored<Shop[]>(() =>
  [...shopRows, ...franchises].map(([id, name, district, address, latitude, longitude], index) => ({
    id,
    shopId: id,
    shopCode: id,
    name,
    companyId: COMPANY_ID,
    logoUrl: samplePicture('logo.png'),
    province: '浙江省',
    city: '杭州市',
    district: district || undefined,
    address,
    latitude,
    longitude,
    phone: `138000010${String(index + 1).padStart(2, '0')}`,
    tel: `0571-00000${String(index + 1).padStart(2, '0')}`,
    shopType: index === 0 ? HEAD_SHOP : index < startedShops ? OWN_SHOP : FRANCHISE,
    themeColor: '#3271F6',
    auntResumeTemplateId: 1,
    auntResumeTemplateName: '简约蓝',
    miniWebContactPhone: 0,
    auntCallName: '家政员',
    state: 1,
    /** How shared résumés name a worker: 0 by the surname, 1 in full. */
    auntShareResumeName: index === 2 ? 0 : 1,
    /** Whether it uses the company's seal and contract templates. */
    isGrant: index === 2 ? 1 : 0,
    addTime: dayAt(-900 + index * 30),
  })),
);

// id, name, phone, shop, manager, administrator, state, post
const employeeRows = [
  ['E1000', '陈安心', '13800000000', 0, 0, 1, 1, 0],
  ['E1001', '王店长', '13800000001', 0, 1, 0, 1, 1],
  ['E1002', '李晓梅', '13800000002', 0, 0, 0, 1, 2],
  ['E1003', '周倩', '13800000003', 0, 0, 0, 1, 2],
  ['E1004', '孙志远', '13800000004', 0, 0, 0, 1, 3],
  ['E1005', '何丽华', '13800000005', 1, 1, 0, 1, 1],
  ['E1006', '郑雨桐', '13800000006', 1, 0, 0, 1, 2],
  ['E1007', '钱文博', '13800000007', 1, 0, 0, 1, 4],
  ['E1008', '冯秀英', '13800000008', 2, 1, 0, 1, 1],
  ['E1009', '蒋思源', '13800000009', 2, 0, 0, 1, 2],
  ['E1010', '沈佳怡', '13800000010', 2, 0, 0, 1, 3],
  ['E1011', '韩冰', '13800000011', 2, 0, 0, 2, 2],
] as const;

/**
 * Chooses the portrait only. The names must match the table exactly, since a name not found here
 * gets a picture from the other set.
 */
const men = ['王店长', '孙志远', '钱文博', '蒋思源'];

/**
 * The last column of the employee table is a position in this list, and the group id is one
 * higher: post 2 gives 家政顾问 with P3. A new post belongs at the end, or the existing rows change
 * their meaning.
 */
export const postNames = ['管理员', '店长', '家政顾问', '售后专员', '财务'];

export const employees = stored<Employee[]>((db) =>
  employeeRows.map(([id, name, phone, shop, managerFlag, adminFlag, state, post], index) => {
    // The shop column is a position in the shop list, where 0 to 2 are the shops with staff. Id
    // and name are copied into the employee's row when the list is built.
    const { id: shopId, name: shopName } = pick(shops(db), shop);
    return {
      id,
      name,
      phone,
      managerFlag,
      adminFlag,
      state,
      shopId,
      shopName,
      companyId: COMPANY_ID,
      companyName: company(db).name,
      headImgUrl: samplePicture(`${men.includes(name) ? 'man' : 'woman'}-${index + 80}.jpg`),
      powerGroupId: `P${post + 1}`,
      powerGroupName: postNames[post]!,
      createType: '0',
      canUseElecEontract: adminFlag || managerFlag ? '1' : '0',
      personQrcode: samplePicture(`qrcode-${id}.png`),
      province: '浙江省',
      city: '杭州市',
      district: '西湖区',
      address: '文三路 100 号',
      pushStatisticsToggle: 0,
      remark: '',
      addTime: dayAt(-700 + index * 40),
      lastLoginTime: pastTime(index % 5, '09:12'),
    };
  }),
);

/** The shops that have staff, and workers. */
export const staffedShops = (db: Database) => shops(db).slice(0, startedShops);

/** The shop manager behind the sample account, with every right. */
export const sampleUser = 'E1001';
