/*
 * Builds a poster's address as text. Nothing is drawn or fetched here.
 */
import { settings } from '../../config/settings';
import { storeKey } from '../../services/pictures/storeKey';
import { urlSafeBase64 } from '../../services/values/urlSafeBase64';

const background = `${settings.hosts.image}/pelcloud/Z00001/image/2M4d5ggAqNk7jZ177659408052159.png`;
/** The poster as the picture store puts it together: code and amount on a background. */
export function momentsPoster(qrCodeUrl: string, amount: string): string {
  const picture = urlSafeBase64(
    `${storeKey(qrCodeUrl)}?x-oss-process=image/resize,m_fill,w_140,h_140`,
  );
  const font = urlSafeBase64('DIN Alternate');
  return (
    `${background}?x-oss-process=image/resize,m_fill,w_480,h_720` +
    `/watermark,image_${picture},x_20,y_60` +
    `/watermark,text_${urlSafeBase64(amount)},color_FFF0B2,type_${font},size_120,g_south,y_280`
  );
}
