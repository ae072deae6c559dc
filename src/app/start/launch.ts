/** What the host hands over when it starts the module. */
export interface LaunchProperties {
  /**
   * Android: the login, or nothing where `base.getUserInfo` gives it. iOS: a login of the host's;
   * null or "" is nobody's, and without the field the stored one is read first.
   */
  token?: string | null;
  /** Android: the first screen. "androidPreLoadInitPage" only loads the module, for `openPage`. */
  initialroute?: string;
  /** Android: the same in older hosts. */
  routerKey?: string;
  /** Android: the employee's id of who is signed in. */
  currentUserCode?: string;
  currentUserName?: string;
  /** Android: what the company calls its workers, such as "阿姨". */
  auntCallName?: string;
  /** Android: the shop of the login. */
  shopCode?: string;
  /** What the running app is. Where it has no key, company or colour, those of the settings hold. */
  appConfig: {
    companyId?: string;
    appName?: string;
    /** The edition: "quelo_quelo", "quelo_hvr" or "quelo_hvr_plokz". */
    appConfigName?: string;
    /** The RSA key that passwords are encrypted with, and its id. */
    keyId?: number;
    publicKey?: string;
    mainThemeColor?: string;
  };
  /** iOS: the screen of a deep link, which opens above `Home` for who is signed in. */
  schemeRoute?: string;
  /** iOS: its parameter `id`. */
  schemeId?: string;
  /** Parameters of the first screen. */
  [field: string]: unknown;
}

/** The root's only state. Every replacement draws the root anew. */
export interface TokenRecord {
  token?: string | null;
  launch?: string | null;
}

/** Launch properties as a log line may show them. */
export function withoutSecrets(properties: object): object {
  return JSON.parse(
    JSON.stringify(properties, (name, value) =>
      ['token', 'publicKey', 'wxAppSecret', 'orgWxAppSecret', 'wxAppSecret_hvr'].includes(name)
        ? undefined
        : value,
    ),
  );
}
