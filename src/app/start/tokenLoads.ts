import { appConfig } from '../../services/config/appConfig';
import { appTool } from '../../services/publicTool/appTool';
import { request } from '../../services/request/request';

async function loadCustomerMiniProgram() {
  const { appId, originalId } =
    (await request.post<{ appId?: string; originalId?: string } | null>(
      '/b/wechatconf/queryCustomerWechatConf',
    )) ?? {};
  if (appId) appConfig.cmpAppId = appId;
  if (originalId) appConfig.cmpUserName = originalId;
}

/** What the module loads once it holds a token. Each load fails for itself, silently. */
export function startTokenLoads(): void {
  const loads = [
    loadCustomerMiniProgram,
    appTool.getShopInfo,
    appTool.getUserInfo,
    appTool.getAuntCallName,
  ];
  for (const load of loads) {
    Promise.resolve(load()).catch(() => console.log('启动数据加载失败'));
  }
}
