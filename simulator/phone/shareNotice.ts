import { showNotice } from './notice';

const TARGETS: Record<string, string> = {
  WEIXIN: '微信好友',
  WEIXIN_CIRCLE: '微信朋友圈',
  MSM: '短信',
  QRCODE: '二维码',
  HTML: '剪贴板',
  SAVE: '相册',
};

export interface Shared {
  platform?: string;
  title?: string;
  content?: string;
  text?: string;
  url?: string;
  path?: string;
  spPath?: string;
  image?: string;
  filePath?: string;
}

/** Shows a person what went out, and where. */
export function showShared(platform: string | undefined, shared: Shared): void {
  const { title, content, text, url, spPath, image, filePath } = shared;
  const lines = [title, content, text, url, spPath].filter(Boolean);
  const target = TARGETS[platform ?? ''] ?? '宿主所列的方式';
  showNotice([`已分享到${target}`, ...lines].join('\n'), { picture: image ?? filePath });
}
