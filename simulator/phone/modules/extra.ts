import type { HostModule } from '../hostModule';
import { showHostLoading } from '../hostLoading';
import { showNotice } from '../notice';
import { phone } from '../phone';
import { choosers, editOwnPicture, signByHand } from './choosing';
import { sharing } from './sharing';

interface HostPageConfig {
  imageUrl?: string[];
  startIndex?: number;
  needGallerySelectImage?: boolean;
  clipWidth?: number;
  clipHeight?: number;
  richText?: string;
  id?: number | string;
}

/** An article of the sample user's own, in place of one that is written anew. */
const WRITTEN = 880005;

export const extra: HostModule<'extra'> = {
  ...sharing,
  ...choosers,
  notificationNativeRenderFinish: { on: 'android' },
  configPramToNative: { on: 'android' },
  openUri: {
    run: ({ key, value }: { key: string; value: HostPageConfig }) => {
      if (key === 'NTSignature') return signByHand();
      showNotice(`宿主页面：${key}`);
      if (key === 'NTPosterEdit' && value.needGallerySelectImage && !value.imageUrl?.length) {
        const { clipWidth, clipHeight } = value;
        return editOwnPicture(clipWidth && clipHeight && clipWidth / clipHeight);
      }
      // Whoever edits there hands on what he was given, the first picture or a text with a new line.
      if (key === 'NTPosterEdit') return { value: value.imageUrl?.[value.startIndex ?? 0] };
      if (key === 'NTAddArticle') return { data: { id: value.id ?? WRITTEN } };
      if (key === 'NTRichTextEdit') return { data: `${value.richText ?? ''}<p>补充内容</p>` };
      if (key === 'NTSelectPhone') return { value: '13900000021', name: '李小红' };
      if (key === 'NTSelectNation') return { value: '汉族' };
      return {};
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
