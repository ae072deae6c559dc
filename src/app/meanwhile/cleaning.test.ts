import { keepColleaguesValues } from './colleagues';

const replaced = {
  state: 1,
  commissionPayType: 2,
  auntAssignRecordList: [{ auntId: '10009', auntName: '刘秀英', auntCommission: 5000 }],
};
const sold = {
  saleUserId: 'E1007',
  saleUserName: '周倩',
  saleCommission: 9900,
  orderSource: '门店',
};

keepColleaguesValues([
  {
    route: 'WorkOrderDetail',
    from: '/b/cleanserviceorder/query',
    sample: { state: 0, auntAssignRecordList: [] },
    changed: replaced,
    press: ['修改提成', '确定'],
    to: '/b/cleanserviceorder/updateCommission',
    sent: { auntList: [{ auntId: '10009', auntCommission: 5000 }] },
  },
  {
    route: 'SetupCommission',
    params: { type: 'updateCommission' },
    from: '/b/cleanserviceorder/query',
    sample: { state: 1 },
    changed: replaced,
    press: ['确定'],
    to: '/b/cleanserviceorder/updateCommission',
    sent: { auntList: [{ auntId: '10009', auntCommission: 5000 }] },
  },
  {
    route: 'CleanOrderDetail',
    from: '/b/order/queryInfo',
    sample: { addTime: Date.now(), state: 0, combineState: 0 },
    changed: { ...sold, commissionPayType: 2 },
    press: ['编辑附加信息', '确定'],
    to: '/b/order/updateAdditionalInfo',
    sent: { saleUserId: 'E1007', saleCommission: 9900, orderSource: '门店', commissionPayType: 2 },
  },
  {
    route: 'AdditionalInfo',
    params: { orderInfo: { id: 'D202600001', state: 0 } },
    from: '/b/order/queryInfo',
    changed: { ...sold, commissionPayType: 2 },
    press: ['确定'],
    to: '/b/order/updateAdditionalInfo',
    sent: { saleUserId: 'E1007', saleCommission: 9900, orderSource: '门店', commissionPayType: 2 },
  },
  {
    route: 'CleanOrderDetail',
    from: '/b/order/queryInfo',
    changed: { serviceRemark: '同事写的提醒' },
    press: ['编辑服务提醒', '确定'],
    to: '/b/order/updateServiceRemark',
    sent: { serviceRemark: '同事写的提醒' },
  },
  {
    route: 'CleanOrderDetail',
    from: '/b/order/queryInfo',
    changed: { afterSaleRemark: '同事写的备注' },
    press: ['编辑售后备注', '确定'],
    to: '/b/order/updateAfterSaleRemark',
    sent: { afterSaleRemark: '同事写的备注' },
  },
  {
    route: 'ClientDetail',
    from: '/b/customer/query',
    changed: { phone: '13900000099', remark: '同事写的备注' },
    press: ['同事写的备注', '确定'],
    to: '/b/customer/update',
    sent: { phone: '13900000099', remark: '同事写的备注' },
  },
  {
    route: 'NewAddress',
    from: '/b/customeraddress/query',
    changed: { name: '同事写的名字' },
    press: ['保存'],
    to: '/b/customeraddress/update',
    sent: { name: '同事写的名字' },
  },
  {
    route: 'AddServiceItem',
    from: '/b/serviceproject/query',
    changed: { salePrice: 9900 },
    press: ['确定'],
    to: '/b/serviceproject/update',
    sent: { salePrice: 9900 },
  },
]);
