import { keepColleaguesValues } from './colleagues';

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
