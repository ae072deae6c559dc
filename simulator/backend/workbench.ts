import { stored } from './database';
import type { Handlers } from './handlers';
import { pick, samplePicture } from './sample';

/** Advertising positions, by number, with the pictures' titles. */
const advertisements: Record<number, string[]> = {
  1: ['春季招聘周 免费发布', '持证上岗 考证立减'],
  2: ['热文推广 每日更新'],
  3: ['热文推广 每日更新'],
  4: ['同行合单 快速成单'],
  5: ['家政保险 低至每月9元', '雇主责任险 一键投保'],
  6: ['录播课程 轻松变现'],
  7: ['开启您的第一场直播'],
  8: ['云课堂 名师同堂'],
  9: ['老板讲堂 经营有方'],
  11: ['招聘栏 找到好阿姨'],
  12: ['客户转介绍 双方有礼'],
  13: ['家政员体检 就近预约'],
};

const advertisementsAt = (position: number) =>
  (advertisements[position] ?? []).map((topic, index) => ({
    id: position * 100 + index,
    topic,
    imageUrl: samplePicture(`1065x264-${topic}.png`),
    detailImage: samplePicture(`750x1600-${topic}.png`),
    linkType: index === 1 ? 1 : 0,
    linkUrl: index === 1 ? JSON.stringify({ route: 'insurance', id: '' }) : '',
  }));

const figures = [
  {
    callPhoneCount: 3,
    feedbackCount: 1,
    browseCount: 46,
    auntCount: 2,
    clueCount: 3,
    orderCount: 1,
  },
  {
    callPhoneCount: 18,
    feedbackCount: 6,
    browseCount: 312,
    auntCount: 9,
    clueCount: 14,
    orderCount: 5,
  },
  {
    callPhoneCount: 71,
    feedbackCount: 22,
    browseCount: 1268,
    auntCount: 31,
    clueCount: 52,
    orderCount: 17,
  },
];

export const signIns = stored(() => ({ today: 0 }));

export const workbench: Handlers = {
  '/b/crmsystemservice/query': () => ({
    name: '林经理',
    headImg: samplePicture('woman-95.jpg'),
    wechat: samplePicture('qrcode-service.png'),
    phone: '13800000099',
    jobNumber: 'A0095',
  }),
  '/b/statistics/queryStatisticsCount': ({ body }) => pick(figures, Number(body.timeType ?? 2) - 1),
  '/b/sign/getTodaySignCount': ({ db }) => ({ todaySignCount: signIns(db).today }),
  '/b/contract/countIndexStatistics': () => ({ beExpireNum: 2, beServiceNum: 1, abnormalNum: 1 }),

  '/b/toolad/queryPageList': ({ body }) => advertisementsAt(Number(body.position)),
  '/b/toolad/click': () => null,
  '/b/toolad/share': () => null,

  '/b/activity/prizedInfo': () => ({ prizeState: 0, prizeList: [] }),
  '/b/activity/queryAction': () => ({
    id: 1,
    state: 2,
    activityPrizeVO: [{ prizeTarget: 1, prizeInfoType: 1, prizePrice: 5000 }],
  }),
  '/b/prizetask/share': () => ({ state: 1 }),
  '/b/operatestatistics/add': () => null,
};
