import type { HostModule } from '../hostModule';
import { showHostLoading } from '../hostLoading';
import { showNotice } from '../notice';
import { phone } from '../phone';
import { choosers, signByHand } from './choosing';
import { sharing } from './sharing';

export const extra: HostModule = {
  ...sharing,
  ...choosers,
  notificationNativeRenderFinish: { on: 'android' },
  configPramToNative: { on: 'android' },
  openUri: {
    run: ({ key }: { key: string }) => {
      if (key === 'NTSignature') return signByHand();
      showNotice(`宿主页面：${key}`);
      return {};
    },
  },
  getVersion: { run: () => phone.version },
  recordError: {},
  logRecord: {},
  showLoading: { on: 'android', run: showHostLoading },
  logout: { on: 'android', run: () => showNotice('宿主已退出登录', { stays: true }) },
};
