import { buildConfig } from '../../config/buildConfig';
import { settings } from '../../config/settings';
import type { Login } from './loginRecord';
import { showLogin } from './session';

const { debug } = buildConfig;
const { hosts } = settings;
const pick = <T>(test: T, production: T): T => (debug ? test : production);
const apiHost = pick(hosts.apiTest, hosts.api);
const resumePages = `${hosts.image}/static/pel/${pick('resume-test', 'resume')}/index.html`;
const sitePages = `${hosts.image}/static/pel/${pick('micrositetest', 'microsite')}/index.html`;

const h5Route = {
  micrositePre: sitePages,
  helpCenter: `${sitePages}?browserFlag=1#/pages/helperCenter/list/list?t=`,
  physicalExamination: pick(
    `${hosts.objectStore}/velto/veltodev/veltoh5/physicalExamination/index.html?t=30`,
    '',
  ),
  certquery:
    hosts.image +
    pick(
      '/quelocloud/quelodev/queloh5/query-certificate/index.html?t=30',
      '/quelocloud/queloprod/queloh5/query-certificate/query-certificate.html#/',
    ),
  'check-certificate':
    hosts.image +
    pick(
      '/quelocloud/quelodev/queloh5/check-certificate/index.html#/',
      '/quelocloud/queloprod/veltoh5/check-certificate/index.html',
    ),
  inviteFriendsDownUrl: `${hosts.image}/hvr/download/index.html`,
  textualResearchUrl: `${sitePages}#/pages/certificate/doExam/doExam`,
  examineHlepAndDemo: `${sitePages}#/pages/certificate/helpSample/helpSample`,
  customerEvaluationUrl: `${hosts.picture}/lqht/customerEvaluation${pick('Test', '')}.html#/?`,
  queryCreditProxyPay: `${hosts.picture}/lqht/replacePayment${pick('Test', '')}.html#`,
  contractRealNameCheckUrl: `${hosts.image}/static/pel/elecontractH5${pick('-test', '')}/index.html#/pages/businessIdentifiy/businessIdentifiy`,
};

const values = {
  hvr_test_apiHost: pick(hosts.gatewayTest, hosts.gateway),
  UPLOAD_HOST: hosts.resource,
  apiHost,
  apiOnlineHost: hosts.api,
  imageUpload: `${apiHost}/core/upload/uploadPic`,
  uploadInfo4uploadPic: `${apiHost}/core/upload/getUploadInfo4uploadPic`,
  idcardImageUpload: `${apiHost}/core/idcard/getIdCardFullInfo`,
  jwtJson: pick<{ userCode?: string; userId?: string }>(settings.testUser, {}),
  mapApiKey: settings.mapApiKey,
  h5Route: h5Route as typeof h5Route & Record<string, string | undefined>,
  debug,
  veltoConfig: {
    pid: 27,
    eid: pick(16, 14),
    sv: 1,
    routeName: 'quelo',
    rid: 288,
    category: 1,
    AppleAppId: settings.appStoreId,
  },
  auntResumeH5: `${resumePages}#/pages/aunt/auntDetail/auntDetail?source=app&auntId=`,
  phpApiHost: pick(hosts.courseServiceTest, hosts.courseService),
  phpClassDetailH5: `${pick(hosts.courseWebTest, hosts.courseWeb)}/course-detail`,
  withdrawDepositH5: `${pick(hosts.courseWebTest, hosts.courseWeb)}/distribute/withdraw`,
  classDetailH5: `${hosts.image}/velto/${pick('veltodev', 'veltoprod')}/veltoh5/grow/grow.html#/purchase`,
  agoraAppId: pick(settings.videoAppId.test, settings.videoAppId.production),
  posterH5: `${hosts.picture}/lqht/findHouseKeeper${pick('Test', '')}.html#/`,
  uploadHost: pick(hosts.uploadTest, hosts.api),
  storageKey: {
    bundleStorageKey: 'bundleStorageKey',
    tokenStorageKey: 'tokenStorageKey',
    launchStorageKey: 'launchStorageKey',
    userInfoStorageKey: 'userInfoStorageKey',
    imAccountStorageKey: 'imAccountStorageKey',
    phoneStorageKey: 'phoneStorageKey',
  },
  staticWebUrl: {
    serverProtocolPage: `${hosts.picture}/okv/torvin+/static-html/protocol-service.html`,
    PrivacyPolicyPage: `${hosts.picture}/okv/hvr-static/agreement/privacy-text.html`,
    appPrivacyPage: `${hosts.image}/quelocloud/cloudh5/APPXY/pel-cloud-yszc.html?t=33`,
    companyEnterProtocolPage: `${hosts.mobileWeb}/protocolauthenticate.html`,
    insuranceHelp: `${resumePages}#/pages/insuranceHelp/insuranceHelp`,
  },
  insuranceShareUrl: `${resumePages}#/pages/insuranceHelp/insuranceHelp`,
  /** What the device keeps for one user: gone at logout, and when somebody else signs in. */
  userCacheKey: {
    AddressChooser: 'AddressChooser',
    StaffSelectCache: 'StaffSelectCache',
    SearchHistoryAunt: 'SearchHistoryAunt',
    SearchHistoryClue: 'SearchHistoryClue',
    StudentCountSearchList: 'StudentCountSearchList',
    ArticleSearchHistory: 'ArticleSearchHistory',
  },
  auntWxAppId: settings.wechat.workers.appId,
  defaultPackageName: settings.packages.default,
  defaultHvrPackageName: '',
  currentEnvAppPackage: '',
  iosReview: false,
  /** The iOS deep link. */
  schemeInfo: undefined as { route: string; id?: string } | undefined,
};

const ofLogin = [
  'token',
  'userInfo',
  'shopCode',
  'shopInfo',
  'needAuntContract',
  'yxUser',
  'launch',
] as const satisfies (keyof Login)[];

/**
 * Run-time values of the whole module. Changed in place; a change re-draws
 * nothing. On Android the record outlives an instance of the module. Of the login
 * it shows what `session` holds.
 */
export const globalValueConfig = showLogin(values, ofLogin);
