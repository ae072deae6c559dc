import type { Id } from '../../src/services/request/sent';
import { samplePicture } from './sample';

/** Staff of other companies who share orders with the sample account's one. */
interface Publisher {
  id: Id;
  name: string;
  nickname: string;
  phone: string;
  headImgUrl: string;
  shopName: string;
  companyName: string;
  useSystemDate: number;
}

export const publishers: Publisher[] = [
  ['周敏', '', '邻里帮家政（城西店）', '邻里帮家政'],
  ['吴建华', '吴哥', '好帮手家政', '杭州好帮手家庭服务有限公司'],
  ['陈晓燕', '', '福满家月嫂中心', '福满家母婴护理'],
  ['郑丽', '', '美邻家政（滨江店）', '美邻家政'],
  ['孙国平', '', '安居护理', '安居护理服务'],
  ['何琳', '小何', '乐家保洁', '乐家保洁'],
].map(([name, nickname, shopName, companyName], index) => ({
  id: `P${2001 + index}`,
  name: name!,
  nickname: nickname!,
  phone: `1350000${2001 + index}`,
  headImgUrl: index % 2 ? '' : samplePicture(`woman-${index + 20}.jpg`),
  shopName: shopName!,
  companyName: companyName!,
  useSystemDate: 96 * (index + 1),
}));
