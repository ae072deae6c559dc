import deployment from '../../deployment/settings.json';

/** A WeChat mini program: its app id, and its account, which begins with "gh_". */
interface MiniProgram {
  appId: string;
  userName: string;
}

/**
 * Everything that differs from one deployment to the next: hosts, ids, keys
 * and company codes. `npm run bundle` takes another file through `SETTINGS`.
 * An empty setting means "none" and matches nothing.
 */
export interface Settings {
  /** Under this name the host starts the module. */
  componentName: string;
  /** Addresses without a slash at the end. Those named `…Test` belong to the test environment, which `buildConfig.debug` builds. */
  hosts: {
    /** The back end. */
    api: string;
    apiTest: string;
    gateway: string;
    gatewayTest: string;
    /** Takes uploaded files in the test environment; otherwise `api` does. */
    uploadTest: string;
    /** Takes pictures with a watermark, and has the list of cities. */
    resource: string;
    /** Hosted pages, and pictures of the module's looks. */
    image: string;
    objectStore: string;
    picture: string;
    static: string;
    /** Hosted pages for phones, such as that of a payment. */
    mobileWeb: string;
    /** Tells which iOS version the store reviews. */
    platform: string;
    courseService: string;
    courseServiceTest: string;
    courseWeb: string;
    courseWebTest: string;
    /** The map provider's web service. */
    map: string;
  };
  /** The company's web site: hosted pages and payments see it as their `Referer`. */
  webOrigin: string;
  /** Opened by an interview's invitation where WeChat has no mini programs. */
  interviewPage: string;
  /** Where the companies of `examOutsideCompany` register for exams. */
  outsideExamPage: string;
  /** The ministry's platform. */
  ministry: { termsPage: string; passwordPage: string; qqMailDomain: string };
  /** Path of a picture in the object store: the band at the foot of a course's poster. */
  trainingPosterBand: string;
  /** Of the map provider's web service. Without it no address is found. */
  mapApiKey: string;
  /** What a map shows until the phone has found itself. */
  mapCentre: { longitude: number; latitude: number };
  /** The RSA key, in Base64, that passwords are encrypted with, and its id. Android hosts may give others at launch; without one nobody can sign in on an iPhone. */
  publicKey: string;
  keyId: number;
  /** Holds for a login without a company. */
  defaultCompanyCode: string;
  examOutsideCompany: string;
  /** Companies whose workers have contracts of their own. */
  workerContractCompanies: string[];
  /** Companies that buy the plans chosen for them. */
  appointedInsuranceCompanies: string[];
  workbench: {
    /** Ids of what the first screen hides while the store reviews the iOS app. */
    reviewHiddenGroup: string;
    reviewHiddenTiles: string[];
    /** The company that reads the registration number below its tiles. */
    footerCompany: string;
    registrationNumber: string;
  };
  /** Stands in the empty field for a new colleague's password. */
  initialPasswordHint: string;
  servicePhone: string;
  /** Of the service that streams live lessons. */
  videoAppId: { test: string; production: string };
  appStoreId: string;
  /** Who is signed in to the test environment. */
  testUser: { userCode: string; userId: string; shopCode: string };
  /** Package names and bundle ids: of the default app, and of the product's own, whose versions count by themselves. */
  packages: { default: string; productAndroid: string; productIos: string };
  analytics: { appId: string; redirectUrl: string };
  wechat: {
    /** Apps that pay and share: every app's, and the product's own. */
    app: { id: string };
    productApp: { id: string };
    workers: MiniProgram;
    newWorkers: MiniProgram;
    customers: MiniProgram;
    resume: MiniProgram;
    training: MiniProgram;
    mergedOrders: MiniProgram;
    interviews: Pick<MiniProgram, 'userName'>;
    microsite: MiniProgram;
  };
}

export const deploymentSettings: Settings = deployment;
