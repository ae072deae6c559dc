/*
 * Turns a fixed table of texts into label rows and answers the requests to list, add and delete
 * them. Every handler works on the rows that `labels` holds for the database at hand. The sample
 * leads draw on the same rows, taking type 1 for a customer's labels and type 5 for its source, so
 * those two types must not run empty.
 */
import { stored } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { adding, deleting, listing } from './rows';
import { dayAt, pick } from './sample';

/** The shop's label library: short texts under the number of their use. */
const library: Record<number, string[]> = {
  1: ['意向强', '价格敏感', '急用人', '老客户', '介绍来的', '决定快', '预约面试'],
  3: [
    '做饭',
    '打扫卫生',
    '带宝宝',
    '照顾老人',
    '月子餐',
    '早教',
    '收纳整理',
    '熨烫',
    '开车接送',
    '宠物照料',
  ],
  4: [
    '健康证',
    '母婴护理证',
    '育婴师证',
    '营养师证',
    '家政服务员证',
    '催乳师证',
    '养老护理证',
    '驾驶证',
  ],
  5: ['门店到访', '电话咨询', '微网站', '朋友介绍', '小程序', '美团', '抖音', '老客户'],
  6: ['服务费', '押金', '工资代收', '保险费'],
  7: ['工资', '工资预支', '奖金', '交通补贴'],
  8: ['中介费', '培训费', '体检费'],
  9: ['退款', '退押金', '赔偿'],
  17: ['服务态度', '技能不足', '迟到早退', '损坏物品', '其他'],
  21: ['回访', '面试', '收款', '续签合同', '生日', '签约'],
  22: ['有意向', '已试听', '已报名', '待回访', '暂不考虑'],
};
const colours = ['#36C17B', '#F76E3C', '#3271F6', '#FAB129', '#8069CF'];

interface Label {
  id: number;
  type: number;
  content: string;
  color: string;
  shopId: string;
  /** 0 for the labels that every shop begins with. */
  deletable: number;
  addTime: number;
}

/**
 * The id joins type and position: the third text of type 17 gets 1702. Ids stay unique as long as
 * no type has more than 100 texts here. `Object.entries` yields the keys as text, hence
 * `Number(type)`.
 */
export const labels = stored<Label[]>(() =>
  Object.entries(library).flatMap(([type, contents]) =>
    contents.map((content, index) => ({
      id: Number(type) * 100 + index,
      type: Number(type),
      content,
      color: pick(colours, index),
      shopId: 'S1001',
      deletable: index < 2 ? 0 : 1,
      addTime: dayAt(-300 + index),
    })),
  ),
);

export const label: Handlers = {
  '/b/shoplibrary/queryPageList': listing(labels, { type: 'type' }, { pageSize: 1000 }),
  '/b/shoplibrary/add': adding(labels, ({ db, body, user }) => {
    // Trimming comes before both checks, so blanks alone count as empty and a trailing blank does
    // not make a new label.
    const content = String(body.content ?? '').trim();
    const type = Number(body.type);
    if (!content) throw new ApiFailure('请输入标签内容');
    // Only labels of the same type clash; the library itself has 老客户 under both 1 and 5.
    if (labels(db).some((each) => each.type === type && each.content === content)) {
      throw new ApiFailure('该标签已存在');
    }
    return { type, content, color: body.color || colours[0], shopId: user.shopId, deletable: 1 };
  }),
  '/b/shoplibrary/delete': deleting(labels),
};
