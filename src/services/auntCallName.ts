import { message } from './eventChannel';
import { globalValueConfig } from './globalValueConfig';

/** The company's own word for its domestic workers, as known at this moment. */
export function getAuntCallName(): string {
  return String(globalValueConfig.userInfo?.auntCallName || '家政员');
}

/** Takes over another word, and has the tab bar drawn with it. */
export function keepAuntCallName(auntCallName: string): void {
  globalValueConfig.userInfo = { ...globalValueConfig.userInfo, auntCallName };
  message.publish('auntCallName');
}
