/** What the host hands over when it starts the module. */
export interface LaunchProperties {
  /** iOS: absent while the login is not known yet; null or "" means signed out. */
  token?: string | null;
  initialroute?: string;
  routerKey?: string;
  currentUserCode?: string;
  currentUserName?: string;
  auntCallName?: string;
  shopCode?: string;
  appConfig: {
    companyId?: string;
    appName?: string;
    appConfigName?: string;
    keyId?: number;
    publicKey?: string;
    mainThemeColor?: string;
  };
  schemeRoute?: string;
  schemeId?: string;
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
