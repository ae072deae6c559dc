import { queryAunts } from '../../shared/worker/api';
import type { PosterTemplateType } from '../records';
import { queryClues } from '../../shared/lead/api';

/** Source of the leads that customers have registered themselves. */
export const SELF_DEMAND = '自主需求';

export type Mode = 'resume' | 'demand';

interface ModeTexts {
  title: string;
  template: PosterTemplateType;
  /** How many have come by the form. */
  countAll: () => Promise<number>;
  /** How many of them by a share, where that is told apart. */
  countShared?: () => Promise<number>;
  explanation: string;
  /** What can be said with a poster, by shop and family name of the sharer. */
  texts: (shop: string, name: string) => string[];
}

const workers = async (sourceList: number[]) =>
  (await queryAunts({ sourceList, pageSize: 1, _date: Date.now() }))?.totalCount ?? 0;

export const modes: Record<Mode, ModeTexts> = {
  resume: {
    title: '自主填简历',
    template: 11,
    countAll: () => workers([2, 3]),
    countShared: () => workers([3]),
    explanation:
      '技师邀请功能：\n1.业务老师分享该页面后，当有技师填写简历，会自动录入公司技师当简历库，并记录成该业务老师当业绩。\n2.也可点击＂保存海报图片＂，将图片打印出来让技师扫码自主填写简历。',
    texts: (shop, name) => [
      `你好，我是${shop}${name}老师，邀请你填写简历，加入我们，更快找到高薪工作。`,
      `你好，我是${shop}${name}老师，想拿高工资尽快上户的姐妹看过来，把握机会，填写简历，加入我们，快速上户。`,
      `你好，我是${shop}${name}老师，免费培训、快速拿证、推荐上户，把握机会，填写简历，加入我们。`,
    ],
  },
  demand: {
    title: '自主填需求',
    template: 21,
    countAll: async () =>
      (await queryClues({ source: SELF_DEMAND, pageNum: 0, pageSize: 1 }))?.totalCount ?? 0,
    explanation:
      '自主登记需求：\n1.业务老师分享该页面，当客户填写需求后，会自动录入客户资料管理界面，并归属到分享老师名下。\n2.也可点击＂保存海报图片＂，在微信里边做分享即可。',
    texts: (shop, name) => [
      `你好，我是${shop}${name}老师，咱们这边有一批家政员，做饭做家务，育儿嫂，护老。您或者朋友有需要请点击链接填写吧。`,
      `哈喽，我是${shop}${name}老师，说出您的需求，快速帮你找阿姨。`,
      `你好，我是${shop}${name}老师，我们的阿姨专业培训、技艺精湛、持证上岗、经验丰富。填写你的需求，快速帮你找阿姨。`,
    ],
  },
};
