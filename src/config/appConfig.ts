import { settings } from './settings';

/** The editions that a host can declare in the launch `appConfig`. */
export const AppConfigNameEnum = {
  quelo_quelo: 'quelo_quelo',
  quelo_hvr: 'quelo_hvr',
  quelo_hvr_plokz: 'quelo_hvr_plokz',
} as const;

const { wechat } = settings;

/**
 * Configuration of the edition that runs. Changed in place; a change re-draws
 * nothing. The company and its WeChat apps become those of the login.
 */
export const appConfig = {
  appName: 'Torvin软件',
  keyId: settings.keyId,
  companyId: settings.defaultCompanyCode,
  publicKey: settings.publicKey,
  ampAppId: wechat.workers.appId,
  ampUserName: wechat.workers.userName,
  ampNewAppId: wechat.newWorkers.appId,
  ampNewUserName: wechat.newWorkers.userName,
  cmpAppId: wechat.customers.appId,
  cmpUserName: wechat.customers.userName,
  resumeAppId: wechat.resume.appId,
  resumeUserName: wechat.resume.userName,
  onlineTrainAppId: wechat.training.appId,
  onlineTrainUserName: wechat.training.userName,
  wxAppId: wechat.app.id,
  orgWxAppId: wechat.app.id,
  wxAppId_hvr: wechat.productApp.id,
  // Empty for good: whoever unpacks an app reads what it holds.
  wxAppSecret: '',
  orgWxAppSecret: '',
  wxAppSecret_hvr: '',
  wxAppUniversalLink: settings.webOrigin,
  umengAppUniversalLink: settings.webOrigin,
  umengAppId: settings.analytics.appId,
  umengAppRedirectUrl: settings.analytics.redirectUrl,
  mainThemeColor: '#3271F6',
  appVersion: '1.0.0',
  serverPhone: settings.servicePhone,
  firstBoot: -1,
  pageBgColor: '#FFFFFF',
  heDanOriginalId: wechat.mergedOrders.userName,
  heDanAppId: wechat.mergedOrders.appId,
  interviewUserName: wechat.interviews.userName,
  micrositeAppId: wechat.microsite.appId,
  micrositeUserName: wechat.microsite.userName,
  micrositeMiniProgramPage: 'pages/index/index',
  appConfigName: AppConfigNameEnum.quelo_quelo as string,
};
