import { message } from '../eventChannel';
import { learn, me } from './session';

/** The company's own word for its domestic workers, as known at this moment. */
export const getAuntCallName = (): string => String(me().auntCallName || '家政员');

/** Tells when there is another word. */
export const watchAuntCallName = (listener: () => void) =>
  message.subscribe('auntCallName', listener);

/** Takes over another word, and has all pages drawn with it. */
export function keepAuntCallName(auntCallName: string): void {
  learn({ userInfo: { ...me(), auntCallName } });
  message.publish('auntCallName');
}
