import type { SiteMessage } from '../../src/home/messages/records';
import type { TaskRemind } from '../../src/home/reminders/records';
import { stored, type Database } from './database';
import type { Handlers } from './handlers';
import { customers } from './people';
import { adding, deleting, findRow, listing, matching, type Filters } from './rows';
import { dayAt, pick } from './sample';

const scenarios = [
  { id: 1, name: '系统公告' },
  { id: 2, name: '客户' },
  { id: 3, name: '家政员' },
  { id: 4, name: '合同' },
  { id: 5, name: '账户' },
  { id: 6, name: '合单' },
];

// title, content, scenario, page, id
const messageKinds: [string, string, number, number, (string | number)?][] = [
  ['新客户分配', '李女士的住家保姆需求已分配给您，请尽快联系', 2, 1, 20001],
  ['合同即将到期', '张先生的服务合同将于 7 天后到期，请提前沟通续签', 4, 3, 30001],
  ['简历更新待审核', '家政员王桂兰更新了自己的简历，请审核', 3, 2, 10001],
  ['收到订单付款', '张先生支付了日常保洁订单 168.00 元', 5, 5, 'D202600002'],
  ['系统升级通知', '本周六凌晨 1 点至 3 点系统升级，期间暂停服务', 1, 0],
  ['客户留言', '赵女士在微网站留言：想找一位会做杭帮菜的阿姨', 2, 1, 20003],
  ['账户变动', '平台账户收入 328.00 元', 5, 16],
  ['合单有新推荐', '您发布的合单收到 2 份推荐简历', 6, 18, 1],
  ['诚信次数提醒', '本月还可免费查询 3 次家政员诚信记录', 3, 102],
];

const siteMessages = stored<SiteMessage[]>(() =>
  Array.from({ length: 23 }, (_, index) => {
    const [title, content, scenarioType, linkPage, id] = pick(messageKinds, index);
    return {
      id: 5000 + index,
      title,
      content,
      // In the morning today's messages have come within the last hours.
      addTime: Math.min(
        dayAt(-Math.floor(index / 3), `${17 - (index % 3) * 4}:20`),
        Date.now() - (index + 1) * 25 * 60_000,
      ),
      readFlag: index > 5 ? 1 : 0,
      scenarioType,
      linkPage,
      linkParam: { id },
    };
  }),
);

// days from today, time, tag, content, lead
const reminderRows: [number, string, string, string, number?][] = [
  [0, '18:30', '回访', '回访李女士，确认家政员试工情况', 20001],
  [0, '20:00', '面试', '提醒王桂兰明天上午面试带好健康证'],
  [1, '09:30', '面试', '安排赵女士与两位月嫂视频面试', 20003],
  [2, '14:00', '收款', '陈女士合同尾款 2000 元', 20004],
  [5, '10:00', '续签合同', '张先生合同到期前沟通续签', 20002],
  [-1, '15:00', '回访', '回访周女士保洁服务满意度', 20006],
  [-4, '11:00', '生日', '家政员刘秀英生日，送上祝福'],
];

// tag, what follows the customer's name
const followUps: [string, string][] = [
  ['回访', '对家政员是否满意'],
  ['面试', '到店面试三位家政员'],
  ['收款', '支付本月服务费'],
  ['签约', '带身份证到店签合同'],
];

/** One for each customer further down the list, over the coming weeks. */
const laterReminders = (db: Database) =>
  customers(db)
    .slice(10, 30)
    .map(({ id, customerName }, index): (typeof reminderRows)[number] => {
      const [name, content] = pick(followUps, index);
      return [
        6 + Math.floor(index / 2),
        index % 2 ? '15:30' : '09:30',
        name,
        `${customerName}：${content}`,
        id,
      ];
    });

const reminders = stored<TaskRemind[]>((db) =>
  [...reminderRows, ...laterReminders(db)].map(([days, time, name, content, lead], index) => ({
    id: 6000 + index,
    name,
    content,
    appointTime: dayAt(days, time),
    addTime: dayAt(Math.min(days, 0) - 1 - (index % 3), '09:00'),
    addUserName: index % 3 ? '王店长' : '李晓梅',
    linkPage: lead ? 1 : 0,
    linkParam: lead ? { id: lead } : {},
  })),
);

const reminderFilters: Filters<TaskRemind> = {
  state: (state, { appointTime }) => Number(appointTime) > Date.now() === (Number(state) === 0),
  name: 'name',
  minAppointTime: 'appointTime',
  maxAppointTime: 'appointTime',
};

export const messages: Handlers = {
  '/core/sitemessage/queryScenarioType': () => scenarios,
  '/core/sitemessage/queryPageList': listing(siteMessages, {
    scenarioType: 'scenarioType',
    minAddTime: 'addTime',
    maxAddTime: 'addTime',
  }),
  '/core/sitemessage/batchRead': ({ db, body }) => {
    for (const id of body.idList) findRow(siteMessages(db), id).readFlag = 1;
    return null;
  },
  '/b/message/queryUnRead': ({ db }) => ({
    siteMessageNum: siteMessages(db).filter(({ readFlag }) => !readFlag).length,
  }),

  '/b/taskremind/queryPageList': listing(reminders, reminderFilters),
  '/b/taskremind/queryCount': (call) => matching(reminders(call.db), reminderFilters, call).length,
  '/b/taskremind/add': adding(reminders, ({ body, user }) => ({
    appointTime: Number(body.appointTime),
    addUserName: user.name,
  })),
  '/b/taskremind/delete': deleting(reminders),
};
