import { keepColleaguesValues } from './colleagues';

const insured = (goodsNo: string, insuredName: string, state = 1) => ({
  ...{ goodsNo, insuredName, insuredNo: `N${goodsNo}`, state },
});
const people = [insured('G1', '甲'), insured('G2', '乙')];
const policy = { orderNo: 'B202600011', orderGoodsBoList: people };
const replaced = [people[0]!, insured('G2', '乙', 0), insured('G3', '丙')];
/** A colleague has replaced one of the people since the list of policies was read. */
const insurance = {
  from: '/b/insurance/queryOrderDetail4Batch',
  sample: { orderGoodsBoList: people },
  changed: { orderGoodsBoList: replaced },
};
const toReplace = { insuranceOrder: policy, insuredInfoList: people };
const worker = /\(\*\d{4}\)$/;

const student = { id: 2, studentName: '乙', productId: 101, aunt: { id: 10001 } };

keepColleaguesValues([
  {
    route: 'StudentCertificate',
    from: '/b/coursestudentrel/queryPageList',
    sample: { dataList: [student] },
    changed: { dataList: [{ ...student, orderVO: { id: 'K202600001', certOrderSate: 0 } }] },
    mustBeShown: true,
    press: ['待支付'],
    to: '/b/order/createResource',
  },
  {
    route: 'InsuranceReplaceHuman',
    params: toReplace,
    ...insurance,
    press: ['移除乙', '选择家政员', worker, '保存'],
    to: '/b/insurance/batchChangeInsured',
  },
  {
    route: 'InsuranceReplaceHumanOld',
    params: { ...toReplace, insuredInfoList: [people[1]] },
    ...insurance,
    press: ['选择家政员', worker, '保存'],
    to: '/b/insurance/applyChangeInsured',
  },
  {
    route: 'InsuranceDeleteHuman',
    params: { insurance: policy },
    ...insurance,
    press: ['选择家政员', /^乙/, '确定(1)', '保存'],
    to: '/b/insurance/applyReduceInsured',
  },
  {
    route: 'ExamineOrderPostAddress',
    from: '/b/employee/query',
    sample: {
      postProvince: '浙江省',
      postCity: '杭州市',
      postPhone: '13800000001',
      postName: '王芳',
      postDetail: '翠苑小区',
    },
    changed: { postDetail: '同事填的地址' },
    press: ['保存'],
    to: '/b/employee/updateInfo',
    sent: { postDetail: '同事填的地址' },
  },
  {
    route: 'commerceMinistry',
    from: '/b/mofcom/getBusinessInfo',
    sample: { businessState: 0 },
    changed: { email: 'tongshi@example.com' },
    press: ['修改信息', '保存'],
    to: '/b/mofcom/saveBusinessInfo',
    sent: { email: 'tongshi@example.com' },
  },
]);
