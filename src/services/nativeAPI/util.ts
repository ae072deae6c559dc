import { PixelRatio, Platform } from 'react-native';
import { Failure, silentFailure } from '../failure';
import { callHost, hostOperation, NOT_OFFERED } from '../host/hostCall';
import { hostVersions } from './hostVersions';
import { MessageTips } from '../feedback/MessageTips';
import { appRequest } from '../request/appRequest';
import { checkAppVersion } from './versionGate';
import { refuse } from './outcome';
import { isEmpty } from '../values/checks';

const hostCan = (operation: 'createQRCode' | 'decodeQrCode' | 'getNetConfig') =>
  Platform.OS === 'android' &&
  checkAppVersion(hostVersions[operation]) >= 0 &&
  !!hostOperation('util', operation);

async function valueOf(asked: Promise<{ value?: string } | null>): Promise<string> {
  const answer = await asked.finally(() => MessageTips.hideLoading());
  // Told of reading alone: a code that the host has not drawn is drawn by the back end.
  if (!answer?.value) throw new Failure('没有识别出二维码，请换一张图片', { isUnanswered: true });
  return answer.value;
}

export const util = {
  scan: (): Promise<any> => callHost('util', 'scan', {}),

  /** Gives the address of a picture of the code, drawn by the host where it can, else by the back end. */
  createQRCode(
    text: string,
    width: number,
    height?: number,
    centerLogoUrl?: string,
    color?: string,
    bgColor?: string,
    margin?: number,
  ): Promise<string> {
    if (isEmpty(text)) return refuse('URL不能为空');
    const askBackEnd = () =>
      appRequest.post<string>('/core/qrcode/getQrCodeUrl', {
        size: Math.round(PixelRatio.get() * width),
        text,
      });
    if (!hostCan('createQRCode')) return askBackEnd();
    const look = { width, height, color, bgColor, margin, centerLogoUrl };
    return valueOf(callHost('util', 'createQRCode', { url: text, ...look })).catch(
      (failure: Failure) => (failure.isUnanswered ? askBackEnd() : Promise.reject(failure)),
    );
  },

  /** Reads the code in a picture. */
  decodeQrCode(imageUrl: string): Promise<string> {
    if (isEmpty(imageUrl)) return refuse('URL不能为空');
    if (Platform.OS === 'ios') return refuse('ios暂不支持');
    if (!hostCan('decodeQrCode')) return refuse(NOT_OFFERED);
    return valueOf(callHost('util', 'decodeQrCode', { url: imageUrl }));
  },

  /** The network's kind; `netType` "CMWAP" is mobile data. */
  getNetConfig(): Promise<{ netType?: string }> {
    return hostCan('getNetConfig')
      ? callHost('util', 'getNetConfig', { needMonitor: false })
      : Promise.reject(silentFailure());
  },
};
