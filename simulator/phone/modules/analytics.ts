/*
 * Declares the event and page counting of two host modules, one for each platform, without
 * behaviour of its own.
 */
import type { HostModule } from '../hostModule';

export const Umeng: HostModule<'Umeng'> = {
  onEventWithMap: { on: 'android' },
  onPageBegin: { on: 'android' },
  onPageEnd: { on: 'android' },
};

export const UmAnalytics: HostModule<'UmAnalytics'> = {
  numEvent: { on: 'ios' },
  beginLogPageView: { on: 'ios' },
  endLogPageView: { on: 'ios' },
};
