import type { HostModule } from '../hostModule';

export const VeltoNotification: HostModule = {
  startReceiveNotification: { on: 'ios', positional: true },
};
