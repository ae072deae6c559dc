import type { ClueInfo, ServiceProduct } from '../../src/shared/lead/records';
import { employees } from './company';
import { madeOnce, stored, type Database } from './database';
import { labels } from './labels';
import { demandOf, remarks } from './leadDemands';
import { lastFollowOf } from './leadNotes';
import { places, serviceProducts } from './people';
import { DAY, dayAt, lots, pastTime, pick, pickSome, surnames } from './sample';

/** A customer with what he or she asks for. */
export interface Lead extends ClueInfo {
  id: number;
  customerId: string;
  customerName: string;
  customerPhone: string;
  address: string;
  productList: ServiceProduct[];
  dealUserId: string;
  dealUserName: string;
  addUserId: string;
  state: number;
  addTime: number;
  optTime: number;
  followTime: number;
  /** When its present owner got it. */
  assignTime: number;
  contractVo?: { productName: string; effectTime: number; expireTime: number; state?: number };
}

/** Besides the customers that other resources speak of, so that lists page and filters have something to find. */
const FURTHER = 4000;

const serviceLabels = ['', '服务中', '将要服务', '快到期', '服务结束', '未登记合同'];

/** How a customer is served: 1 now, 2 soon, 3 for less than a month more, 4 no longer, 5 without a known contract. */
export function serviceStateOf({ contractVo }: Pick<Lead, 'contractVo'>): number {
  const now = Date.now();
  const { effectTime, expireTime, state } = contractVo ?? {};
  if (!effectTime || !expireTime) return 5;
  // Signed but not begun, and cancelled or done: whatever its days are.
  if (effectTime > now || state === 0) return 2;
  if (expireTime < now || state === 2 || state === 4) return 4;
  return expireTime < now + 30 * DAY ? 3 : 1;
}

interface ContractTerms {
  productName?: string | null;
  effectTime: number;
  expireTime: number;
  state: number;
}

/** A customer who has a contract has signed, and is listed by it. */
export function showContract(
  lead: Lead,
  { productName, effectTime, expireTime, state }: ContractTerms,
): void {
  const contractVo = { productName: productName ?? '', effectTime, expireTime, state };
  const contractLabel = serviceLabels[serviceStateOf({ contractVo })];
  Object.assign(lead, { state: 5, contractVo, contractLabel });
}

interface Story {
  customerName: string;
  /** What is wanted first, by its place among the services. */
  wanted: number;
  state: number;
  /** Since the customer first asked. */
  daysOld: number;
  /** First day of the contract, counted from today, and its days. */
  service?: readonly [from: number, days: number];
}

function createLead(db: Database, index: number, story: Story): Lead {
  const { customerName, wanted, state, daysOld, service } = story;
  const id = 20001 + index;
  const lot = lots(id);
  const [district, address, longitude, latitude] = pick(places, lot());
  const staff = employees(db).filter((each) => each.state === 1 && !each.adminFlag);
  // The first lead is the sample user's own.
  const owner = pick(staff, index && lot());
  const helper = state === 5 ? pick(staff, lot()) : undefined;
  const products = pickSome(serviceProducts, wanted, 1 + (wanted % 2));
  const first = products[0]!.name;
  const chosen = pickSome(
    labels(db).filter(({ type }) => type === 1),
    lot(),
    lot() % 4,
  );
  const addTime = pastTime(daysOld, `${9 + (lot() % 9)}:${10 + (lot() % 50)}`);
  const lastFollow = lastFollowOf(state, addTime, owner.name, lot);
  const followTime = Math.max(addTime, lastFollow?.addTime ?? 0);
  const isPublished = state < 5 && lot() % 9 === 0;
  const contractVo = service && {
    productName: first,
    effectTime: dayAt(service[0], '00:00'),
    expireTime: dayAt(service[0] + service[1], '00:00'),
  };
  const source = pick(
    labels(db).filter(({ type }) => type === 5),
    lot(),
  );
  return {
    id,
    customerId: String(50001 + index),
    customerName,
    customerPhone: `139${String(index + 1).padStart(8, '0')}`,
    // Some customers have come by a form of their own.
    source: index % 13 === 12 ? '自主需求' : source.content,
    platform: '',
    province: '浙江省',
    city: '杭州市',
    district,
    address,
    houseNumber: `${1 + (lot() % 16)} 幢 ${1 + (lot() % 20)}0${1 + (lot() % 4)} 室`,
    longitude,
    latitude,
    productList: products.map(({ id, name }) => ({ id, name })),
    productName: products.map(({ name }) => name).join('、'),
    dealUserId: owner.id,
    dealUserName: owner.name,
    followUserId: helper?.id,
    followUserName: helper?.name,
    addUserId: owner.id,
    labList: chosen.map(({ content }) => content),
    shopLibraryList: chosen.map(({ content, color }) => ({ content, color })),
    state,
    ...demandOf(first, lot),
    extendParamList: [],
    lastFollow,
    contractVo,
    contractLabel: state === 5 ? serviceLabels[serviceStateOf({ contractVo })] : '',
    recruitFlag: isPublished ? 1 : 0,
    recruitTime: isPublished ? followTime : undefined,
    grabAuntCount: isPublished ? lot() % 12 : 0,
    addTime,
    optTime: followTime,
    followTime,
    assignTime: addTime,
  };
}

const customerNames =
  '李女士 张先生 赵女士 陈女士 吴先生 周女士 孙女士 徐先生 马女士 朱女士 胡先生 郭女士 何女士 高先生 林女士 罗女士 郑先生 梁女士 谢女士 宋先生 唐女士 许女士 韩先生 冯女士 邓女士 曹先生 彭女士 曾女士 萧先生 田女士 董女士 袁先生 潘女士 于女士 蒋先生 蔡女士 余女士 杜先生 叶女士 程女士'.split(
    ' ',
  );

/** Three of seven customers have signed; their contracts run one after the other through these. */
const states = [3, 5, 3, 5, 1, 5, 9];
const services = [
  [-358, 365],
  [20, 60],
  [-120, 365],
  [190, 60],
  [-60, 180],
] as const;

/** The customers whom orders, contracts, messages and evaluations speak of. */
export const customers = stored<Lead[]>((db) =>
  customerNames.map((customerName, index) => {
    const state = pick(states, index);
    const service = state === 5 ? pick(services, Math.floor((index * 3) / 7)) : undefined;
    const daysOld = service ? 3 + Math.max(0, -service[0]) : Math.floor(index * 1.5);
    return createLead(db, index, { customerName, wanted: index, state, daysOld, service });
  }),
);

const callNames = '女士 女士 女士 先生 先生 太太 阿姨 晓雯 佳颖 志强 雨薇 建华'.split(' ');

/** The older a lead, the more likely it has come to an end. */
function statesAfter(days: number): number[] {
  if (days < 9) return [1, 1, 1, 3, 3, 9];
  return days < 200 ? [1, 1, 3, 3, 3, 4, 5, 5, 9] : [3, 5, 5, 5, 5, 9, 9, 9];
}

function furtherLead(db: Database, index: number): Lead {
  const lot = lots(-index);
  const daysOld = Math.floor((index - customerNames.length) / 5);
  const state = pick(statesAfter(daysOld), lot());
  const hasContract = state === 5 && lot() % 9 > 0;
  return createLead(db, index, {
    customerName: pick(surnames, lot()) + pick(callNames, lot()),
    wanted: lot(),
    state,
    daysOld,
    service: hasContract ? [2 + (lot() % 20) - daysOld, pick([180, 365], lot())] : undefined,
  });
}

/** Leads as staff and other platforms really leave them behind. */
const unusual: ((lead: Lead) => Partial<Lead>)[] = [
  // Entered during a call: a name and a number.
  () => ({
    state: 1,
    source: '电话咨询',
    address: '',
    houseNumber: '',
    longitude: 0,
    latitude: 0,
    remark: '',
    productList: [],
    dealUserId: '',
    dealUserName: '',
    requireParam: null,
    customerParam: null,
    labList: [],
    shopLibraryList: [],
    lastFollow: null,
  }),
  () => ({ state: 1, customerPhone: '' }),
  () => ({ state: 1, source: 'Dovrik', platform: 'dovrik' }),
  ({ lastFollow }) => ({
    state: 3,
    customerName: '阿依古丽·买买提江女士的女儿',
    address: '杭州师范大学附属小区东苑 余杭塘路 2301 号北门传达室旁右转第二个路口',
    productList: serviceProducts.slice(0, 3).map(({ id, name }) => ({ id, name })),
    remark: Object.values(remarks).flat().slice(0, 6).join(''),
    lastFollow: {
      ...lastFollow,
      picUrlList: [],
      content: Object.values(remarks).flat().slice(4, 9).join('<br>'),
      addTime: pastTime(0, '08:00'),
    },
  }),
];

const furtherLeads = madeOnce((db) => {
  const first = customerNames.length;
  const further = Array.from({ length: FURTHER }, (_, index) => furtherLead(db, first + index));
  unusual.forEach((change, index) => {
    const lead = further[index]!;
    Object.assign(lead, change(lead), { optTime: pastTime(index, '08:15') });
  });
  return further;
});

/** Every lead: the customers first, then those that only fill the lists. */
export const leads = stored<Lead[]>((db) => [...customers(db), ...furtherLeads()]);
