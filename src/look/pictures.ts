import { settings } from '../config/settings';

const { image, objectStore } = settings.hosts;
const placeHolder = `${image}/queloresource/appimage/placeHolder.png`;

export const pictures = {
  placeHolder,
  imageError: `${image}/queloresource/appimage/image_error.png`,
  auntWoman: `${image}/queloresource/appimage/aunt_gender_woman.png`,
  auntMan: `${image}/queloresource/appimage/aunt_gender_man.png`,
  defalutAppLogo: `${objectStore}/queloresource/appimage/defalutAppLogo.png`,
  weixin: `${objectStore}/queloresource/appimage/weixin.png`,
  weixin_circle: `${objectStore}/queloresource/appimage/pengyouquan.png`,
  msm: `${objectStore}/queloresource/appimage/msm_icon.png`,
};

/** Suffix that has the picture store fit a picture within 240 by 240. */
export const SIZE_240 = '?x-oss-process=image/resize,m_lfit,h_240,w_240/quality,Q_100';

/** As `SIZE_240`, within 200 by 200. */
const SIZE_200 = '?x-oss-process=image/resize,m_lfit,h_200,w_200';

/** The picture in that size, also when its address asks for a size already. A signed address is good only as it is. */
export function resized(url: string, size = SIZE_200): string {
  const [own = ''] = url.split('?x-oss-process=');
  return own.includes('?') ? url : own + size;
}

/** The address of a picture fitted to twice its frame, or of the placeholder. */
export const fittedPicture = (url: string | null | undefined, width: number, height: number) =>
  url && /\.(?:jpg|png)$/i.test(url)
    ? `${url}?x-oss-process=image/resize,m_lfit,h_${height * 2},w_${width * 2}/quality,q_100`
    : `${objectStore}/velto/veltoimg/prod/placeHolder.png`;
