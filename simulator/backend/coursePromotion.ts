/*
 * Makes promotion posters and texts by putting a title into fixed phrases. The two handlers give a
 * fixed title each and ignore the request, so any course gets the same answer. The poster
 * templates reuse the same texts.
 */
import type { PromotionInfo } from '../../src/training/promotion/api';
import type { Handlers } from './handlers';
import { samplePicture } from './sample';

/** Posters and texts that win students, for one course or the whole school. */
const promotionOf = (title: string): PromotionInfo => ({
  posterImages: ['零基础 也能学会', '名师授课 随时回看', '学完就业 持证上岗'].map((line) =>
    samplePicture(`750x1256-${title} ${line}.png`),
  ),
  contents: [
    `${title}开始招生啦！零基础也能学，手机上随时学，跟着老师一步步练。`,
    `想多一门手艺？${title}帮您持证上岗，名额有限，先到先得。`,
    `${title}：名师讲解、实操示范、反复回看，学完推荐就业。`,
  ],
  wechatShareImage: samplePicture('course-5.jpg'),
});

const enrolmentTitles = ['金牌月嫂班', '育婴师周末班', '养老护理班', '家政入门班', '早教指导班'];

/** Templates of the posters that invite to a training. */
export const enrolmentPosters = Array.from({ length: 23 }, (_, index) => {
  // The five titles repeat over 23 posters. Indexes 3, 7, 11, 15 and 19 have no contents, so
  // readers must cope with undefined.
  const title = enrolmentTitles[index % enrolmentTitles.length]!;
  return {
    id: 9900 + index,
    title: `${title}招生`,
    picUrl: samplePicture(`750x1256-${title} 火热招生中.png`),
    contents: index % 4 === 3 ? undefined : promotionOf(title).contents,
  };
});

export const coursePromotion: Handlers = {
  '/b/courseinfo/genIndexPromotionInfo': () => promotionOf('我的网校'),
  '/b/courseinfo/genPromotionInfo': () => promotionOf('精品课程'),
};
