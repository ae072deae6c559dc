import { buildConfig } from '../../config/buildConfig';
import { settings } from '../../config/settings';

const { debug } = buildConfig;
const { objectStore, image } = settings.hosts;

const contractPage = (name: string) =>
  debug
    ? `${image}/static/pel/contract-test/${name}.html`
    : `${objectStore}/static/pel/contract/${name}.html`;

const signingPage = (name: string) =>
  `${image}/static/pel/elecontractH5${debug ? '-test' : ''}/index.html#/pages/contractSignature/${name}`;

/* Hosted pages of electronic contracts. */

export const editContractUrl = contractPage('contract');
export const editContractUrl_view = contractPage('contract-view');
export const contactPreUrls = contractPage('contract-pre');
export const prvuewElecontractH5 = signingPage('contractDetails');
export const signSucPrvuew = signingPage('contractPreview');
