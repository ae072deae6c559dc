/*
 * Declares one iOS operation without a `run`, so no behaviour is given for it here.
 */
import type { HostModule } from '../hostModule';

export const VeltoNotification: HostModule<'VeltoNotification'> = {
  startReceiveNotification: { on: 'ios' },
};
