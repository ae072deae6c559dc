import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../login/globalValueConfig';
import { getShopInfo } from './shop';

const { defaultPackageName } = globalValueConfig;

test.each([
  ['an app of its own', 'com.example.shop', { packageName: 'com.example.shop', appLogo: 'icon' }],
  ['only a WeChat app', 'wx123', { packageName: defaultPackageName }],
  ['both in one id', 'wx.example.shop', { packageName: 'wx.example.shop', appLogo: 'icon' }],
  ['none', '', { packageName: defaultPackageName }],
])('a shop with %s has a package to share and pay by', async (_, applicationId, found) => {
  const backend = startPhone('ios', { package: 'default' });
  const wxAppId = applicationId.includes('wx') ? 'wx-own' : appConfig.wxAppId;
  backend.answers['/cor/crmpackinforel/query'] = () => ({
    applicationId,
    wxAppId: 'wx-own',
    androidIconUrlList: [{ imageUrl: 'icon' }],
  });
  expect(await getShopInfo()).toMatchObject(found);
  expect(appConfig.wxAppId).toBe(wxAppId);
});

test.each(['/b/shop/query', '/cor/crmpackinforel/query'])(
  'whoever needs the shop is told when %s knows nothing of it',
  async (path) => {
    const backend = startPhone('ios', { package: 'default' });
    backend.answers[path] = () => null;
    await expect(getShopInfo()).rejects.toThrow('查询店铺详情失败,请稍后重试');
  },
);
