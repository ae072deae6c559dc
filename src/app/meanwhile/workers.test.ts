import { keepColleaguesValues } from './colleagues';

const card = {
  from: '/b/auntbankcard/queryByAuntId',
  changed: { cardNumber: '6222020000009999', accountBank: '同事填的支行' },
  to: '/b/auntbankcard/update',
  sent: { cardNumber: '6222020000009999', accountBank: '同事填的支行' },
};

keepColleaguesValues([
  {
    route: 'AuntDetail',
    from: '/b/aunt/queryAuntDetail',
    changed: { phone: '13900008888' },
    press: ['编辑简历', '保存'],
    to: '/b/aunt/saveAuntByFirstStep',
    sent: { phone: '13900008888' },
  },
  {
    route: 'AuntEdit',
    params: { id: 10001, type: 'edit' },
    from: '/b/aunt/queryAuntDetail',
    changed: { phone: '13900008888' },
    press: ['保存'],
    to: '/b/aunt/saveAuntByFirstStep',
    sent: { phone: '13900008888' },
  },
  { route: 'CapitalContract', ...card, press: ['银行卡信息', '确定'] },
  { route: 'AddBankCard', ...card, press: ['确定'] },
]);
