import { request } from '../request/request';
import { validator } from '../validator';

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

async function sceneOf({ pageNeedParam }: CodeRequest): Promise<string> {
  const mapping = await request.post<{ id?: string | number } | null>(
    '/core/contentmapping/add',
    { content: pageNeedParam, type: 1 },
    true,
  );
  if (!mapping) throw undefined;
  return `id=${mapping.id}`;
}

/** Every failure comes as nothing: the request client has already said what there is to say. */
async function silently<T>(step: () => Promise<T>): Promise<T> {
  try {
    return await step();
  } catch {
    throw undefined;
  }
}

export const qrCodeTool = {
  /** Succeeds with the address of the code's picture. */
  createMiniProgramQRCode: (code: CodeRequest): Promise<string> =>
    silently(async () => {
      const filled = validator.isEmpty(code.pageNeedParam)
        ? code
        : { ...code, scene: await sceneOf(code) };
      const { miniUrl } = await request.post<{ miniUrl: string }>(
        '/b/wechatminiwxa/getWxaCodeUnlimit',
        filled,
      );
      return miniUrl;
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
      const { urlLink } = await request.post<{ urlLink: string }>(
        '/core/wechatminiwxa/generateUrlLink',
        link,
      );
      return urlLink;
    }),
};
