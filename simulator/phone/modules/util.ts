/*
 * Gathers the host's general operations. Those for files, camera and codes are spread in first, so
 * an entry written below them wins over one of the same name; the others mostly show a toast or a
 * notice.
 */
import type { HostModule } from '../hostModule';
import { hideHostToast, showHostToast } from '../hostLoading';
import { showNotice } from '../notice';
import { paintTitleBar } from '../titleBar';
import { camera } from './choosing';
import { codes } from './codes';
import { files } from './files';

export const util: HostModule<'util'> = {
  ...files,
  ...camera,
  ...codes,
  getNetConfig: { on: 'android', run: () => ({ netType: 'WIFI' }) },
  setTitleBarBgColor: { on: 'android', run: paintTitleBar },
  showTips: {
    on: 'ios',
    // Only a `duration` of exactly 1 gives 2000; any other value, or none, gives 3000.
    run: ({ msg, duration }) => showHostToast(msg, duration === 1 ? 2000 : 3000),
  },
  hideLoading: { on: 'ios', run: hideHostToast },
  openLink: {
    run: ({ remoteName, remoteUrl }) => {
      showNotice(`宿主网页：${remoteName}\n${remoteUrl}`);
      return { remoteUrl };
    },
  },
  setupIconfont: {},
  appUpdate: { run: () => showNotice('宿主正在检查更新') },
};
