import { globalValueConfig } from './globalValueConfig';

/** The company's own word for its domestic workers, as known at this moment. */
export function getAuntCallName(): string {
  return String(globalValueConfig.userInfo?.auntCallName || '家政员');
}
