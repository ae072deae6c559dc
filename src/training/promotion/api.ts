import { appConfig } from '../../config/appConfig';
import { queryCode, storeContent } from '../../services/publicTool/qrCodeTool';
import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** What wins students for a course, or for the whole school. */
export type PromotionInfo = Sent<{
  posterImages: string[];
  /** Texts to go with them. */
  contents: string[];
  /** On the card of the mini program. */
  wechatShareImage: string;
}>;

export const queryPromotion = (courseId?: Id) =>
  courseId
    ? ask<PromotionInfo | null>('/b/courseinfo/genPromotionInfo', { courseId })
    : ask<PromotionInfo | null>('/b/courseinfo/genIndexPromotionInfo', {});

/** Picture of the code that opens a page of the training mini program; `content` tells the page who shared it. */
export async function createTrainingCode(page: string, content: string, showLoading?: boolean) {
  const id = await storeContent(content, showLoading);
  const code = {
    auto_color: false,
    is_hyaline: true,
    page,
    scene: `id=${id}`,
    width: 150,
    appId: appConfig.onlineTrainAppId,
  };
  return queryCode(code, showLoading);
}

/** A poster that invites to a training, without a code yet. */
export type EnrolPosterTemplate = Sent<{
  id: Id;
  picUrl: string;
  title: string;
  /** Texts to go with it. */
  contents: string[];
}>;

export const queryEnrolmentPosters = (query: { type: number; pageNum: number }) =>
  ask<Page<EnrolPosterTemplate>>('/b/shareposter/queryPageList', query);
