import { editContractUrl, signSucPrvuew } from '../contract/contractPages';
import { globalValueConfig } from '../../services/globalValueConfig';

const hostOf = (address?: string) => /^https?:\/\/([^/?#:@]+)/i.exec(address ?? '')?.[1];

/** Hosts of the system's own hosted pages. */
function ownPageHosts(): string[] {
  const config = globalValueConfig;
  const pages = [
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
  ];
  return [...new Set(pages.map(hostOf).filter((host) => host !== undefined))];
}

/**
 * Gives a page the login as its global `token`, if it lies on one of the
 * system's own hosts. The script compares the host where it runs: only there
 * is it certain which page a redirect has led to. It calls nothing that a page
 * could have replaced.
 */
export function loginScript(): string {
  const isOwn = ownPageHosts().map((host) => `location.hostname === ${JSON.stringify(host)}`);
  const token = JSON.stringify(globalValueConfig.token ?? '');
  return `if (${isOwn.join(' || ') || false}) window.token = ${token}; true`;
}
