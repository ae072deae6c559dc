import { silentFailure } from '../failure';
import { given } from '../request/envelope';
import { ask, tell } from '../request/request';
import type { Id } from '../request/sent';
import { isEmpty } from '../values/checks';

export interface CodeRequest {
  appId: string;
  page: string;
  scene?: string;
  width?: number;
  auto_color?: boolean;
  is_hyaline?: boolean;
  /** A query too long for `scene`: stored first, and replaced by its short id. */
  pageNeedParam?: string;
}

/** Stores a text that is too long for a code or a link, and gives the short id that stands for it. */
export async function storeContent(
  content?: string,
  showLoading?: boolean,
  /** 1 for a mini program, 0 for a web page. */
  type: 0 | 1 = 1,
): Promise<string> {
  const mapping = await tell<{ id?: Id | null } | null>(
    '/core/contentmapping/add',
    { content, type },
    { showLoading },
  );
  return String(given(mapping?.id));
}

/** Address of a picture with the code of a web page. */
export const queryPageCode = async (text?: string | null, size?: number): Promise<string> =>
  given(await ask<string | null>('/core/qrcode/getQrCodeUrl', { size, text }));

/** The same for a page of a mini program, if there is one. */
export const queryCode = async (code: CodeRequest, showLoading?: boolean) =>
  (
    await ask<{ miniUrl?: string | null } | null>('/b/wechatminiwxa/getWxaCodeUnlimit', code, {
      showLoading,
    })
  )?.miniUrl;

/** Every failure comes as nothing: the request client has already said what there is to say. */
async function silently<T>(step: () => Promise<T>): Promise<T> {
  try {
    return await step();
  } catch {
    throw silentFailure();
  }
}

export const qrCodeTool = {
  /** Succeeds with the address of the code's picture. */
  createMiniProgramQRCode: (code: CodeRequest): Promise<string> =>
    silently(async () => {
      const filled = isEmpty(code.pageNeedParam)
        ? code
        : { ...code, scene: `id=${await storeContent(code.pageNeedParam, true)}` };
      return given(await queryCode(filled));
    }),
};

export interface LinkRequest {
  appId: string;
  expireType?: number;
  expireTime?: number;
  expireInterval?: number;
  isExpire?: boolean;
  query?: string;
}

export const qrCodeUrlLinkTool = {
  createMiniProgramQRCodeUrlLink: (link: LinkRequest): Promise<string> =>
    silently(async () => {
      const answer = await ask<{ urlLink?: string } | null>(
        '/core/wechatminiwxa/generateUrlLink',
        link,
      );
      return given(answer?.urlLink);
    }),
};
