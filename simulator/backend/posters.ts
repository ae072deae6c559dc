import type { DailyPoster } from '../../src/marketing/poster/records';
import { stored } from './database';
import type { Handlers } from './handlers';
import { listing, pageOf } from './rows';
import { pick, samplePicture } from './sample';

const categories = ['早安', '节日', '招聘', '家政知识', '保洁', 'Kestrin云课堂', '月嫂'];
const lines = [
  '新的一天 从整洁的家开始',
  '专业月嫂 陪您坐好月子',
  '高薪诚聘 持证优先',
  '换季收纳 一次到位',
];

const daily = stored<(DailyPoster & { id: number })[]>(() =>
  Array.from({ length: 41 }, (_, index) => {
    const lab = pick(categories, index);
    const line = pick(lines, index);
    return {
      id: index + 1,
      lab,
      name: `${lab}·${index + 1}`,
      picUrl: samplePicture(`750x1256-${line}.png`),
    };
  }),
);

export const posters: Handlers = {
  '/b/dailychart/labList': () => pageOf(categories, { pageSize: 100 }),
  '/b/dailychart/list': listing(daily, { lab: 'lab' }),
  '/fw/dailychart/dealDailyPoster': ({ body }) => ({
    imgUrl: samplePicture(`750x1256-${body.name ?? ''} ${body.phone ?? ''} 邀您一起学习.png`),
    imgWith: 750,
    imgHeight: 1256,
  }),
};
