/*
 * Gathers the operations of the host's `extra` module, its own ones and those for sharing and
 * choosing. Most of its own only show a notice or do nothing further.
 */
import type { NativePages } from '../../../src/services/nativeAPI/hostPages';
import type { HostModule } from '../hostModule';
import { showHostLoading } from '../hostLoading';
import { showNotice } from '../notice';
import { phone } from '../phone';
import { choosers } from './choosing';
import { pages } from './pages';
import { sharing } from './sharing';

export const extra: HostModule<'extra'> = {
  ...sharing,
  ...choosers,
  notificationNativeRenderFinish: { on: 'android' },
  configPramToNative: { on: 'android' },
  openUri: {
    run: ({ key, value }) => {
      if (key !== 'NTSignature') showNotice(`宿主页面：${key}`);
      // The first two letters of the key are dropped to find the page: 'NTSignature' looks up
      // 'Signature'. A key without a page is answered with an empty object.
      const open = pages[key.slice(2) as keyof NativePages] as
        ((given: object) => unknown) | undefined;
      return open ? open(value) : {};
    },
  },
  bindWx: { run: () => showNotice('已绑定微信') },
  liveStreaming: { run: () => showNotice('宿主直播页面') },
  getVersion: { run: () => phone.version },
  recordError: {},
  logRecord: {},
  showLoading: { on: 'android', run: showHostLoading },
  logout: { on: 'android', run: () => showNotice('宿主已退出登录', { stays: true }) },
};
