/*
 * Supplies the wishes of a sample customer: a remark in the customer's words, the demands on the
 * worker and facts about the home. `createLead` passes the name of the first wanted service and
 * spreads the result into the lead. It also goes on drawing from the same `lot` afterwards, so
 * adding or dropping a draw here can shift its later values.
 */
import type { ClueInfo } from '../../src/shared/lead/records';
import { dayText, pick } from './sample';

/** What customers ask for. */

/** In their words, by the first service that they want. */
export const remarks: Record<string, string[]> = {
  住家保姆: [
    '三口之家，孩子 4 岁，主要做饭、打扫和接送，周末可以休息。',
    '两位老人加一个上小学的孩子，口味清淡，希望阿姨能长期做。',
  ],
  白班保姆: [
    '早八点到晚六点，做两顿饭，下午接孩子放学。',
    '家里有一只金毛，阿姨不能怕狗。白天做饭、收拾屋子就行。',
  ],
  月嫂: [
    '预产期快到了，想要经验丰富、会做月子餐的月嫂，先视频面试。',
    '二胎，剖腹产，希望月嫂带过早产的宝宝，最好是浙江人。',
  ],
  育儿嫂: [
    '宝宝十个月，会爬了，需要会做辅食、懂早教。',
    '双胞胎一岁半，白天奶奶一起带，晚上不用阿姨陪睡。',
  ],
  养老护理: [
    '老人八十二岁，行动不便，需要协助起夜和康复锻炼。',
    '母亲刚出院，术后需要人照顾三个月，有护理证的优先。',
  ],
  钟点工: ['每周一三五下午，每次三小时，打扫加一顿晚饭。', '单身公寓，每周打扫一次，周末上门。'],
  日常保洁: ['一百二十平方米，每周一次，重点是厨房和玻璃。', '刚搬家，先做一次开荒，满意就包月。'],
  做饭阿姨: ['每天晚饭四菜一汤，会做杭帮菜，买菜费用另算。', '控糖饮食，少油少盐，只做午饭。'],
};

type Demand = Pick<ClueInfo, 'remark' | 'requireParam' | 'customerParam'>;

/** What a customer asks of the worker and tells of the home, as far as somebody has filled it in. */
export function demandOf(product: string, lot: () => number): Demand {
  // One remainder in five leaves the remark empty. Otherwise `product` must be a key of `remarks`,
  // so a new service needs its texts there.
  const remark = lot() % 5 ? pick(remarks[product]!, lot()) : '';
  // A quarter of the remainders gives a customer whose details nobody has entered; the remark may
  // still be there.
  if (lot() % 4 === 3) return { remark, requireParam: {}, customerParam: {} };
  // Ranges from 4000 to 9000. A draw of 8 gives 4000 + 1000 * 2 = 6000, with a ceiling of either
  // 8000 or 左右.
  const salary = 4000 + 1000 * (lot() % 6);
  return {
    remark,
    requireParam: {
      homeRequire: product === '住家保姆' ? '住家' : pick(['全天白班', '钟点', '均可'], lot()),
      education: pick(['不限', '初中', '高中'], lot()),
      ageFloor: pick([31, 41], lot()),
      ageCeil: 50,
      birthPlace: pick(['不限籍贯', '要南方家政员', '安徽省,江西省'], lot()),
      workingLifeFloor: '3',
      workingLifeCeil: '5',
      workLen: pick(['1年', '长期', '3个月'], lot()),
      salaryFloor: String(salary),
      salaryCeil: pick([String(salary + 2000), '左右'], lot()),
    },
    customerParam: {
      familyPopulation: String(2 + (lot() % 4)),
      houseArea: String(60 + 10 * (lot() % 12)),
      weixin: lot() % 3 ? '' : `hz_home_${lot() % 10000}`,
      predicted: product === '月嫂' ? dayText(lot() % 90) : undefined,
      babyBirthday: product === '育儿嫂' ? dayText(-60 - (lot() % 500)) : undefined,
    },
  };
}
