import { settings } from '../../services/config/settings';

const pictures = `${settings.hosts.image}/queloresource/appimage`;

/** Pictures of the places that something can be shared to. */
export const targetPictures = {
  WEIXIN: `${pictures}/weixin.png`,
  WEIXIN_CIRCLE: `${pictures}/pengyouquan.png`,
  LINK: `${pictures}/lianjie.png`,
  SMS: `${pictures}/duanxin.png`,
};
