import type { InviteeRecord } from '../../src/shared/activity/records';
import type { Handlers } from './handlers';
import { pageOf } from './rows';
import { dayAt, pick, samplePicture } from './sample';

/** Gift packs for who invites and for who is invited. */
export const activityPrizes = [
  { prizeTarget: 1, prizeInfoType: 1, prizePrice: 5000, inviteNum: 1 },
  { prizeTarget: 2, prizeInfoType: 1, prizePrice: 1990 },
];

const places = ['湖畔', '和睦', '金牌', '星光', '阳光', '暖心'];
const PASSED = 1;

const invited = (count: number, first: number): InviteeRecord[] =>
  Array.from({ length: count }, (_, index) => ({
    id: first + index,
    name: `杭州${pick(places, index + first)}家政服务有限公司`,
    auditState: index % 5 === 1 ? 0 : index % 5 === 3 ? 2 : PASSED,
    addTime: dayAt(-first - index * 2, '14:30'),
  }));

const inviteesOf = (type: unknown) => (Number(type) === 2 ? invited(33, 40) : invited(6, 1));
const passedOf = (type: unknown) =>
  inviteesOf(type).filter(({ auditState }) => auditState === PASSED).length;

export const activity: Handlers = {
  '/b/activity/query': () => ({
    id: 1,
    rule: '1、邀请同行注册并完成企业认证，双方各得一份大礼包。\n2、奖励在审核通过后 3 个工作日内到账。\n3、同一企业只计一次。',
    activityPrizeVO: activityPrizes,
  }),
  '/b/activity/actionUrl': () => ({
    linkUrl: 'sim://mobileWeb/invite.html?from=E1000',
    qrCodeUrl: samplePicture('qrcode-invitation.png'),
  }),
  '/b/activity/statistics': ({ body }) => ({
    prizePrizeAmount: activityPrizes[0]!.prizePrice * passedOf(body.type),
    inviterNum: passedOf(body.type),
  }),
  '/b/activity/inviterRecord': ({ body }) => pageOf(inviteesOf(body.type), body),
};
