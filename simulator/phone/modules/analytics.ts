import type { HostModule } from '../hostModule';

export const Umeng: HostModule = {
  onEventWithMap: { on: 'android', positional: true },
  onPageBegin: { on: 'android', positional: true },
  onPageEnd: { on: 'android', positional: true },
};

export const UmAnalytics: HostModule = {
  numEvent: { on: 'ios', positional: true },
  beginLogPageView: { on: 'ios', positional: true },
  endLogPageView: { on: 'ios', positional: true },
};
