/*
 * Stands in for closing the module: both operations only put up a notice, which stays until it is
 * clicked or replaced.
 */
import type { HostModule } from '../hostModule';
import { showNotice } from '../notice';

export const micro: HostModule<'micro'> = {
  close: { run: () => showNotice('小程序已关闭', { stays: true }) },
  closeAndReturnParam: {
    on: 'android',
    run: () => showNotice('小程序已关闭，并交回所选内容', { stays: true }),
  },
};
