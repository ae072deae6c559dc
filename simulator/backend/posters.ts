/*
 * Serves the sample posters, their categories and the personal poster, whose texts all travel
 * inside the picture's file name.
 */
import type { DailyPoster } from '../../src/marketing/poster/records';
import { stored } from './database';
import type { Handlers } from './handlers';
import { listing, pageOf } from './rows';
import { pick, samplePicture } from './sample';

/** With the line of its posters. */
const categories = {
  早安: '新的一天 从整洁的家开始',
  节日: '佳节团圆 家务交给我们',
  招聘: '高薪诚聘 持证优先',
  家政知识: '换季收纳 一次到位',
  保洁: '窗明几净 住得舒心',
  Kestrin云课堂: '在家学技能 上户更自信',
  月嫂: '专业月嫂 陪您坐好月子',
};

const daily = stored<(DailyPoster & { id: number })[]>(() =>
  Array.from({ length: 41 }, (_, index) => {
    // One pair supplies both the category and its line, so they always belong together. Index 0
    // becomes id 1 and a name ending in ·1.
    const [lab, line] = pick(Object.entries(categories), index);
    return {
      id: index + 1,
      lab,
      name: `${lab}·${index + 1}`,
      picUrl: samplePicture(`750x1256-${line}.png`),
    };
  }),
);

/**
 * The 750 and 1256 returned for a personal poster repeat the size in its file name, so change them
 * together.
 */
export const posters: Handlers = {
  '/b/dailychart/labList': () => pageOf(Object.keys(categories), { pageSize: 100 }),
  '/b/dailychart/list': listing(daily, { lab: 'lab' }),
  '/fw/dailychart/dealDailyPoster': ({ body }) => ({
    imgUrl: samplePicture(`750x1256-${body.name ?? ''} ${body.phone ?? ''} 邀您一起学习.png`),
    imgWith: 750,
    imgHeight: 1256,
  }),
};
