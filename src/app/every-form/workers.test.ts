/** @jest-environment ./simulator/phone/farAway.js */
import { sendRows } from './changeRows';
import { keepRecords, long } from './keepRecords';

/**
 * The leading slash makes `openForm` answer this path with the stored worker, overlaid with a
 * step's sample and, in the second pass, the odd values.
 */
const record = '/b/aunt/queryAuntDetail';

/** Options that no list offers any more, a few words too many, a birthday of a summer with its own clock. */
const odd = {
  jobIntensionsList: ['旧工种', '月嫂'],
  workTime: '旧时间',
  jobStatus: '旧状态',
  identity: { name: long, birthday: Date.parse('1988-06-14T15:00:00Z'), nation: '旧', sex: null },
  detail: { education: '旧学历', married: '旧', height: '1.65m', emergencyPhone: long, visa: null },
  skills: {
    ...{ language: ['满语'], composite: ['旧技能'], auntCert: ['旧证书'], workingLife: 77 },
    ...{ salaryLevel: '999', minExpectSalary: '12345', maxExpectSalary: null, expectSalaryType: 1 },
    sittingMonthNum: '12345',
  },
  description: { description: long },
  workingExperiencesList: [
    {
      startTime: Date.parse('1988-06-02T15:00:00Z'),
      selfDefineTime: '至今',
      experienceDiscription: '做过旧工种',
      serviceName: '旧',
    },
  ],
  trainExperiencesList: null,
  familyMemberList: [{ relation: '旧', name: long, age: '130' }],
};

/** The step that is saved, by the button under it. */
const step = (name: string, way: (string | RegExp)[], save: string[], sample = {}) => ({
  ...{ route: 'AuntEdit' as const, from: record, sample, odd, way, save },
  to: `/b/aunt/saveAunt${name}Step`,
});

// No step sets `isPart`, so each has to send the whole worker, including what other steps show.
// Odd values merge into `identity`, which keeps the passport fields, but replace
// `workingExperiencesList`; /做过/ therefore has to match both 做过月嫂 and 做过旧工种. The taps on 保存 and
// 下一步 together may cause just one request to the step's path. The odd `AddFlight` starts at 16:30
// UTC on 31 December 2019, which is 00:30 on 1 January 2020 at +08:00, so a day reckoned in the
// wrong zone is off by one.
keepRecords([
  step('ByFirst', [], ['保存']),
  step('PassportByFirst', [], ['保存'], {
    identity: {
      passportNo: 'E12345678',
      passportExpireDate: '2049-01-01',
      passportSignUnit: '市局',
    },
  }),
  step('BySecond', ['求职信息'], ['下一步']),
  step('ByThird', ['个人资料'], ['下一步']),
  step('ByFourth', ['人力'], ['下一步']),
  // By way of one of her jobs.
  step('ByFourth', ['人力', /做过/], ['保存', '下一步'], {
    workingExperiencesList: [{ startTime: 1, endTime: 2, experienceDiscription: '做过月嫂' }],
  }),
  { ...step('ByFifth', ['照片'], ['保存']), unsent: { 照片: 'come from the album' } },
  {
    route: 'AddBankCard',
    from: '/b/auntbankcard/queryByAuntId',
    odd: { cardNumber: '6222 0200 0000 000', bankName: '旧', cardType: '旧', accountBank: long },
    save: ['确定'],
    to: '/b/auntbankcard/update',
    // Another number wants a branch of its own.
    isEmpty: true,
  },
  {
    route: 'AddFlight',
    from: '/b/auntworkschedule/query',
    odd: {
      customerName: long,
      productId: 999,
      productName: '旧服务',
      startTime: Date.parse('2019-12-31T16:30:00Z'),
      endTime: Date.parse('2055-01-01T15:59:59Z'),
    },
    save: ['确认档期'],
    to: '/b/auntworkschedule/update',
    isPart: true,
  },
]);

/**
 * Both worker filters below give the 性别 row the same label.
 */
const sex = { 性别: ['女'] };

// Without `from` or `odd` there is no record to compare. The first two entries add something, the
// last two end at list paths and send a filter.
sendRows([
  { route: 'AuntReceiptAdd', to: '/b/shopbookkeep/add', isEmpty: true },
  { route: 'AuntEvaluate', save: [/提交评价/], to: '/b/auntcomment/add', isEmpty: true },
  { route: 'AuntManage', way: ['筛选'], save: ['开始筛选家政员'], others: sex, to: '/b/aunt/list' },
  {
    ...{ route: 'schedulingList', way: ['更多条件'], save: ['开始筛选家政员'] },
    others: sex,
    to: '/b/auntworkschedule/statistics',
  },
]);
