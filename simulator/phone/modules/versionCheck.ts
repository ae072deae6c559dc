import type { HostModule } from '../hostModule';
import { showNotice } from '../notice';

export const CheckVersionModule: HostModule = {
  updateApk: {
    on: 'android',
    positional: true,
    run: (url: string) => showNotice(`正在下载更新：${url}`),
  },
};
