import { keepColleaguesValues } from './colleagues';

const worker = { auntId: '10002', auntName: '李秀兰', auntSalary: 723400 };

keepColleaguesValues([
  {
    route: 'ContractDetail',
    from: '/b/contract/query',
    changed: { ...worker, customerMidFee: 12300, remark: '同事写的备注' },
    press: ['修改合同', '保存'],
    to: '/b/contract/update',
    sent: { auntId: '10002', auntSalary: 723400, customerMidFee: 12300, remark: '同事写的备注' },
    answers: { '/b/eleccontract/containRealSign': () => false },
  },
  {
    route: 'ContractDetail',
    from: '/b/contract/query',
    changed: worker,
    press: ['换人/收支', '更改合同状态', '开始服务', '确定'],
    to: '/b/contract/startService',
    sent: { auntId: '10002', auntSalary: 723400 },
  },
  {
    route: 'ContractDetail',
    from: '/b/contract/costDetailList',
    changed: [{ type: 6, name: '李秀兰', expireTime: new Date('2040-05-31T12:00').getTime() }],
    press: ['换人/收支', '更改合同状态', '完成服务', '确定'],
    to: '/b/contract/updateState',
    sent: { downTime: '2040-05-31 23:59:59' },
  },
]);
