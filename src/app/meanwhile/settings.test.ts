import { keepColleaguesValues } from './colleagues';

const account = {
  ...{ id: 702, payType: 2, payTypeName: '微信', isOpen: '1', qrcodeIsOpen: '1' },
  ...{ qrcode: 'https://files.example/new.png', applyShopList: ['S1002'] },
};

keepColleaguesValues([
  {
    route: 'FundSetting',
    from: '/b/companyacctsetting/queryCompanyList4All',
    changed: [account],
    press: [/^微信\(/, '保存'],
    to: '/b/companyacctsetting/update',
    sent: account,
  },
  {
    route: 'CompanySetting',
    from: '/core/systemconfig/queryCompanyConfig',
    changed: [{ configItem: 4, valueJson: { value: 'https://mp.example.com/new' } }],
    press: ['热文推广引导关注链接', '确定'],
    to: '/core/systemconfig/articleCareLink',
    sent: { value: 'https://mp.example.com/new' },
  },
  {
    route: 'PersonSetting',
    from: '/b/employee/query',
    changed: { name: '同事写的称呼' },
    press: ['对外称呼', '确定'],
    to: '/b/employee/updateInfo',
    sent: { name: '同事写的称呼' },
  },
  {
    route: 'AuntLevelAndSalary',
    from: '/b/auntlevel/queryPageList',
    changed: { dataList: [{ id: 604, name: '金牌', salary: '13000' }] },
    // The list stands as it was: the first save tells of the change.
    press: ['12000', '确定', '确定'],
    to: '/b/auntlevel/update',
    sent: { salary: '13000' },
  },
  {
    route: 'ShopDetail',
    from: '/b/shop/queryById',
    changed: { name: '同事写的门店', tel: '0571-88888888' },
    press: ['保存'],
    to: '/b/shop/update',
    sent: { name: '同事写的门店', tel: '0571-88888888' },
  },
]);
