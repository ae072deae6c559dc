import { settings } from '../../config/settings';

const folder = `${settings.hosts.objectStore}/queloresource/appimage`;

/** Stands in place of a seal that there isn't yet. */
export const noSealPicture = `${folder}/not_auth_com_default_icon.png`;
export const explanationPicture = `${folder}/Z00001/dianzihetong.png`;
