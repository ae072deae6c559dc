import { settings } from '../../config/settings';

const folder = `${settings.hosts.image}/queloresource/appimage`;

export const creditPictures = {
  banner: `${folder}/banner-信用查询-用工更放心.png`,
  waiting: `${folder}/credit_empty.png`,
};
