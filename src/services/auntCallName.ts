import { message } from './eventChannel';
import { learn, me } from './session';

/** The company's own word for its domestic workers, as known at this moment. */
export const getAuntCallName = (): string => String(me().auntCallName || '家政员');

/** Takes over another word, and has the tab bar drawn with it. */
export function keepAuntCallName(auntCallName: string): void {
  learn({ userInfo: { ...me(), auntCallName } });
  message.publish('auntCallName');
}
