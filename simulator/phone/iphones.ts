import { phone } from './phone';

/** The iPhones that can be simulated: the size of the screen, and what the phone covers of it. */
export const iphones = {
  notch: { width: 390, height: 844, top: 47, bottom: 34 },
  island: { width: 402, height: 874, top: 62, bottom: 34 },
  button: { width: 375, height: 667, top: 20, bottom: 0 },
};

export type IphoneModel = keyof typeof iphones;

/** The edges that the phone covers itself: an iPhone's status bar and home bar. */
export function insetsOfPhone() {
  const { top, bottom } = phone.os === 'ios' ? iphones[phone.model] : { top: 0, bottom: 0 };
  return { top, bottom, left: 0, right: 0 };
}
