import { samplePicture } from './sample';

/** An advertisement: its line, a smaller one, and the route that it opens; without one it shows its picture. */
type Advertisement = [title: string, text: string, route?: string];

const byPosition: Record<number, Advertisement[]> = {
  1: [
    ['招聘周来了', '免费发布，三天找到好阿姨', 'wantedCol'],
    ['持证上岗', '家政员考证限时立减', 'Certificate'],
    ['雇主责任险', '每单低至 9 元，在线投保', 'insurance'],
  ],
  2: [['热文推广', '每日更新，一键转发', 'article']],
  3: [['热文推广', '每日更新，一键转发']],
  4: [['同行合单', '缺人缺单，找同行']],
  5: [
    ['家政保险', '低至每月 9 元'],
    ['雇主责任险', '一键投保，即刻生效'],
  ],
  6: [['录播课程', '把经验变成收入']],
  7: [['我要直播', '开启您的第一场直播']],
  8: [['云课堂', '名师同堂授课']],
  9: [['老板讲堂', '经营有方，生意更旺']],
  11: [['招聘栏', '好阿姨都在这里找工作']],
  12: [['客户转介绍', '老客户带新客户，双方有礼', 'InviteClueDetail']],
  13: [['家政员体检', '就近预约，当天出报告', 'physicalExamination']],
};

const atLaunch: Advertisement[] = [
  ['同行合单', '新用户首单免服务费', 'TorvinHetan'],
  ['年终盘点', '看看今年的经营成绩'],
];

const records = (position: number, shape: string, list: Advertisement[]) =>
  list.map(([title, text, route], index) => ({
    id: position * 100 + index,
    topic: title,
    imageUrl: samplePicture(`${shape}-${title}-${text}.png`),
    detailImage: samplePicture(`750x1600-${title}.png`),
    linkType: route ? 1 : 0,
    linkUrl: route ? JSON.stringify({ route }) : '',
  }));

/** The company's administrator is greeted with advertisements; the staff go straight to work. */
export const advertisementsAt = (position: number, isAdministrator: boolean) =>
  position === 14
    ? records(position, 'launch', isAdministrator ? atLaunch : [])
    : records(position, 'banner', byPosition[position] ?? []);
