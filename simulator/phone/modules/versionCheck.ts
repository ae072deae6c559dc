/*
 * Shows the address of an update in a notice; nothing is downloaded here.
 */
import type { HostModule } from '../hostModule';
import { showNotice } from '../notice';

export const CheckVersionModule: HostModule<'CheckVersionModule'> = {
  updateApk: {
    on: 'android',
    run: (url) => showNotice(`正在下载更新：${url}`),
  },
};
