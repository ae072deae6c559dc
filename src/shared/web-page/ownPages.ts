import { settings } from '../../config/settings';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { editContractUrl, signSucPrvuew } from '../contract/contractPages';

/** Scheme, host and port. A name before the host, as in "https://own@evil.test", makes it nobody's. */
const originOf = (address?: string) =>
  /^https?:\/\/[^/?#@\\]+(?=[/?#]|$)/i.exec(address ?? '')?.[0].toLowerCase();

const distinct = (addresses: (string | undefined)[]) =>
  [...new Set(addresses.map(originOf).filter((origin) => origin !== undefined))] as string[];

/** How the file of an article's hosted page begins. It shows the texts of others. */
export const ARTICLE_FILE = 'article4Pel';

/** That page, and the one for tests. */
export const articlePages = ['', 'Test'].map((end) => `/lqht/${ARTICLE_FILE}${end}.html`);

/** Also where it is written with "%61" for "a", which a server reads alike. What can't be read counts as one. */
export function isArticlePage(address: string): boolean {
  try {
    return decodeURIComponent(address.split(/[?#]/, 1)[0]!).includes(`/${ARTICLE_FILE}`);
  } catch {
    return true;
  }
}

/** Where the system's own hosted pages lie. */
export function ownPageOrigins(): string[] {
  const config = globalValueConfig;
  return distinct([
    ...Object.values(config.h5Route),
    ...Object.values(config.staticWebUrl),
    config.auntResumeH5,
    config.posterH5,
    config.classDetailH5,
    config.phpClassDetailH5,
    config.withdrawDepositH5,
    config.insuranceShareUrl,
    editContractUrl,
    signSucPrvuew,
  ]);
}

/** Whether a page may tell the module what to do. */
export function isOwnPage(address?: string): boolean {
  const origin = originOf(address);
  return (
    !!origin && [...ownPageOrigins(), ...distinct(Object.values(settings.hosts))].includes(origin)
  );
}
