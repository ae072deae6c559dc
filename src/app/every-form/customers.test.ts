/** @jest-environment ./simulator/phone/farAway.js */
import { sendRows } from './changeRows';
import { keepRecords, long } from './keepRecords';

/** How long a worker has served under a contract, and for what. */
const served = (effectTime: string, expireTime: string, mustSalary: number) => ({
  totalCount: 1,
  dataList: [
    {
      id: 30001,
      contractAssignRecordList: [
        {
          ...{ id: 1, auntName: '王芳', mustSalary, actualSalary: 550000 },
          ...{ effectTime: Date.parse(effectTime), expireTime: Date.parse(expireTime) },
        },
      ],
    },
  ],
});

// `served` builds the whole answer because lists are replaced, not merged, so the odd one has to
// repeat the ids. Times and sums must come back to the last digit: an end of 23:59:59.999 cut to
// the second, or a salary of 600050 rounded to 600000, fails. With `isPart` just the names that go
// out are compared; without it, as for `NewAddress`, a field left out fails as well.
// `requireParam` is an object, so its odd values are merged and its other fields stay.
keepRecords([
  {
    route: 'ClueDetails',
    from: '/b/contract/queryPageList',
    sample: served('2024-06-01T00:00:00+08:00', '2025-05-31T23:59:59+08:00', 600000),
    odd: served('1988-06-01T00:00:01+08:00', '2099-12-31T23:59:59.999+08:00', 600050),
    way: [/^合同记录/, /^上下户时间/],
    save: ['确定'],
    to: '/b/contractassignrecord/update',
    isPart: true,
    // The form sends one assignment out of the list, so the fields of that assignment are laid
    // over those of the answer. The expected `id` is thus 1, that of the assignment, not 30001 of
    // the contract around it.
    goesAs: ({ dataList }) => dataList[0].contractAssignRecordList[0],
  },
  {
    route: 'ClueAdd',
    from: '/b/clue/query',
    odd: {
      customerName: long,
      source: '旧来源',
      remark: long,
      followUserId: null,
      productList: [{ id: 999, name: '旧服务' }],
      requireParam: {
        ...{
          homeRequire: '旧',
          education: '旧学历',
          sex: 1,
          workLen: '13个月',
          birthPlace: '四川,重庆',
        },
        ...{ salaryFloor: 5000, salaryCeil: 0, ageFloor: 0, ageCeil: 0 },
      },
      customerParam: {
        ...{ familyPopulation: 12, weixin: long, emergencyPhone: '0571-88888888' },
        ...{ predicted: Date.parse('2050-01-01T16:00:00Z'), babyBirthday: '2026-01-05' },
      },
    },
    to: '/b/clue/update',
    isPart: true,
    // The record holds products, the body their ids. Numbers are text by now, so 999 matches
    // whether it is sent as number or text. The first pass has no odd values: the stored clue
    // needs a `productList` too, or `map` throws.
    goesAs: ({ productList }) => ({ productIdList: productList.map(({ id }: any) => id) }),
  },
  {
    route: 'ClueLabel',
    from: '/b/clue/query',
    odd: { labList: ['旧标签', '意向强'] },
    save: ['完成'],
    others: { 标签: [/^删除/] },
    to: '/b/clue/updateLab',
    isPart: true,
  },
  {
    route: 'ContractAdd',
    from: 'contract',
    readAt: '/b/contract/query',
    sample: { id: '30001' },
    odd: {
      ...{ customerName: long, productId: '999', productName: '旧产品', remark: '一\n二' },
      ...{ customerMidFee: 300050, auntMidFee: 12300, deposit: 12345, sideAgreement: long },
      ...{ liveIn: 0, grentSalaryDay: 31, remindDayInterval: 45, restDays: 4, workDay: 26 },
      effectTime: Date.parse('2024-06-01T02:30:00Z'),
      expireTime: Date.parse('2044-06-01T02:30:00Z'),
      customContentList: [{ title: long, content: long }],
    },
    to: '/b/contract/update',
    isPart: true,
    // The photos are asked for anew.
    goesAs: () => ({ enclosureList: expect.any(Array) }),
  },
  {
    route: 'UploadContractTemplate',
    from: 'item',
    odd: { contractName: long, itemIdList: ['1', '999'] },
    readAt: '/b/eleccontract/queryCompanyTemplates',
    // The path answers with a list, so the template that was handed over is served as its single
    // entry.
    readAs: (item) => ({ dataList: [item] }),
    save: ['提交审核'],
    to: '/b/eleccontract/custom/updateTpl',
  },
  {
    route: 'NewAddress',
    from: '/b/customeraddress/query',
    odd: { name: long, phone: '0571-88888888', address: long, defaultFlag: 0 },
    to: '/b/customeraddress/update',
    // The form has one field for both.
    goesAs: ({ address, houseNumber }) => ({ address: address + houseNumber, houseNumber: '' }),
  },
  {
    route: 'AddServiceItem',
    from: '/b/serviceproject/query',
    odd: { name: long, sellingPoint: long, salePrice: 4555, floorNum: 0 },
    save: ['确定'],
    to: '/b/serviceproject/update',
    isPart: true,
  },
  {
    route: 'AdditionalInfo',
    from: '/b/order/queryInfo',
    sample: { commissionPayType: 2, commissionPayTypeName: '微信' },
    odd: {
      ...{ channelNo: long, orderSource: '旧来源', saleCommission: 0 },
      ...{ commissionPayType: 99, commissionPayTypeName: '旧方式' },
    },
    save: ['确定'],
    to: '/b/order/updateAdditionalInfo',
    isPart: true,
  },
  {
    route: 'SetupCommission',
    params: { type: 'updateCommission' },
    from: '/b/cleanserviceorder/query',
    sample: { commissionPayType: 2, commissionPayTypeName: '微信', notes: '带鞋套' },
    odd: { notes: long, commissionPayType: 99, commissionPayTypeName: '旧方式' },
    save: ['确定'],
    to: '/b/cleanserviceorder/updateCommission',
    isPart: true,
  },
  {
    route: 'WorkOrderReminder',
    from: 'remark',
    odd: long,
    save: ['确定'],
    readAt: '/b/cleanserviceorder/query',
    // The page is handed a bare text as `remark`, while the order keeps it as `notes`: the 1500
    // characters of `long` are served under that name and looked for under it in the body.
    readAs: (notes) => ({ notes }),
    to: '/b/cleanserviceorder/updateNotes',
    // Gives the bare text a name to be expected under. Without it each sent field would be
    // compared with itself, and a lost note would pass.
    goesAs: (notes) => ({ notes }),
  },
  {
    route: 'ServiceReminder',
    from: 'remark',
    odd: long,
    save: ['确定'],
    readAt: '/b/order/queryInfo',
    readAs: (serviceRemark) => ({ serviceRemark }),
    to: '/b/order/updateServiceRemark',
    goesAs: (serviceRemark) => ({ serviceRemark }),
  },
  {
    route: 'SaleRemarked',
    from: 'remark',
    odd: long,
    save: ['确定'],
    readAt: '/b/order/queryInfo',
    readAs: (afterSaleRemark) => ({ afterSaleRemark }),
    to: '/b/order/updateAfterSaleRemark',
    // `ServiceReminder` reads its text from the same path. Text sent under `serviceRemark` fails
    // here, as `afterSaleRemark` would then be missing and no `isPart` excuses that.
    goesAs: (afterSaleRemark) => ({ afterSaleRemark }),
  },
  {
    route: 'ClientRemark',
    from: 'content',
    odd: long,
    save: ['确定'],
    readAt: '/b/customer/query',
    // This is the whole answer: the page reads a customer with a remark and no other field.
    readAs: (remark) => ({ remark }),
    to: '/b/customer/update',
    // Other names in the body are compared with themselves, since a bare text offers nothing to
    // hold them against.
    goesAs: (remark) => ({ remark }),
  },
]);

/**
 * `as const` keeps the literal type of the route, which would widen to `string` in an object that
 * stands by itself.
 */
const contracts = { route: 'contractmanage' as const, to: '/b/contract/queryPageList' };
/**
 * Shared by the two entries with an empty `save`, which name no button to press after the tab.
 */
const search = { 请输入家政员姓名或客户姓名: "is searched by the keyboard's own key" };

const fromBalance = { 使用账户余额: 'only leaves out the account' };

// `ContractAdd` stands in both tables: above it is handed a contract and saves to the update path,
// here `contract` is undefined and it goes to the add path. The last four entries end at list
// queries, so what goes out is a filter.
sendRows([
  { route: 'ContractAdd', params: { contract: undefined }, to: '/b/contract/add', isEmpty: true },
  { route: 'AddFollowRecord', to: '/b/clue/createFollow', isEmpty: true },
  { route: 'AddComplaint', save: ['确定'], to: '/core/complaint/add', isEmpty: true },
  { route: 'ReportFeedback', save: ['提交反馈'], to: '/b/collaorder/report', isEmpty: true },
  {
    route: 'CreateAppointment',
    params: { orderId: 'D202600005' },
    way: ['请选择项目', /^日常保洁/],
    save: ['确定'],
    to: '/b/cleanserviceorder/add',
    unsent: { 项目: 'is the only one of the package', 服务人员: 'are those with time' },
    isEmpty: true,
  },
  {
    route: 'ValetOrder',
    save: ['确定'],
    to: '/b/order/createInsteadOrder',
    unsent: fromBalance,
    isEmpty: true,
  },
  {
    route: 'CollectMoney',
    save: ['确定'],
    to: '/b/order/updatePayInfo',
    unsent: fromBalance,
    isEmpty: true,
    isSet: true,
  },
  {
    route: 'MoreCollectMoney',
    params: { requestSource: 0 },
    way: ['付钱'],
    save: ['付钱'],
    to: '/b/shopbookkeep/add',
    unsent: { 付款方: 'empties other rows' },
    isEmpty: true,
  },
  {
    route: 'ClientBalanceRecharge',
    save: ['确定'],
    to: '/b/customerofflineaccount/rechargeOffline',
    unsent: { 类型: 'leads to another path' },
    isEmpty: true,
  },
  { route: 'cluemanage', way: ['筛选'], save: ['确定'], to: '/b/clue/queryPageList' },
  { ...contracts, way: ['筛选'], save: ['确定'] },
  { ...contracts, way: ['保险状态'], save: [], unsent: search },
  { ...contracts, way: ['电子合同'], save: [], unsent: search },
]);
