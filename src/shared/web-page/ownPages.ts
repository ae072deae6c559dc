import { settings } from '../../config/settings';
import { globalValueConfig } from '../../services/globalValueConfig';
import { editContractUrl, signSucPrvuew } from '../contract/contractPages';

/** Scheme, host and port. A name before the host, as in "https://own@evil.test", makes it nobody's. */
const originOf = (address?: string) =>
  /^https?:\/\/[^/?#@\\]+(?=[/?#]|$)/i.exec(address ?? '')?.[0].toLowerCase();

const distinct = (addresses: (string | undefined)[]) =>
  [...new Set(addresses.map(originOf).filter((origin) => origin !== undefined))] as string[];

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
