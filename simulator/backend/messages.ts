import { dayjs } from '../../src/services/dates';
import type { SiteMessage } from '../../src/home/messages/records';
import type { TaskRemind } from '../../src/home/messages/reminders/records';
import { orders as mergedOrders } from './collaorder';
import { contracts } from './contracts';
import { stored, type Database } from './database';
import type { Handlers } from './handlers';
import { customers, type Lead } from './leads';
import { orders } from './order';
import { workers, type Worker } from './people';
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

/** The sample rows that a message names: all of them are there from the start. */
type Named<T> = [T, T, T, T, T, T];

type Kind = [title: string, content: string, scenario: number, page: number, id?: string | number];

function messageKinds(db: Database): Kind[] {
  const [li, , zhao] = customers(db) as Named<Lead>;
  const wang = workers(db)[0]!;
  const contract = contracts(db)[0]!;
  const { id: orderId, title, buyerUserName, payCash } = orders(db)[1]!;
  const asks = `${li.customerName}的${li.productList[0]!.name}需求已分配给您，请尽快联系`;
  const ends = `${contract.customer.customerName}的服务合同将于 7 天后到期，请提前沟通续签`;
  const yuan = (payCash / 100).toFixed(2);
  return [
    ['新客户分配', asks, 2, 1, li.id],
    ['合同即将到期', ends, 4, 3, contract.id],
    ['简历更新待审核', `家政员${wang.identity.name}更新了自己的简历，请审核`, 3, 2, wang.id],
    ['收到订单付款', `${buyerUserName}支付了${title}订单 ${yuan} 元`, 5, 5, orderId],
    ['系统升级通知', '本周六凌晨 1 点至 3 点系统升级，期间暂停服务', 1, 0],
    ['客户留言', `${zhao.customerName}在微网站留言：想找一位会做杭帮菜的阿姨`, 2, 1, zhao.id],
    ['账户变动', '平台账户收入 328.00 元', 5, 16],
    ['合单有新推荐', '您发布的合单收到 2 份推荐简历', 6, 18, mergedOrders(db)[0]!.id],
    ['诚信次数提醒', '本月还可免费查询 3 次家政员诚信记录', 3, 102],
  ];
}

const siteMessages = stored<SiteMessage[]>((db) => {
  const kinds = messageKinds(db);
  return Array.from({ length: 23 }, (_, index) => {
    const [title, content, scenarioType, linkPage, id] = pick(kinds, index);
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
  });
});

type Reminder = [daysAhead: number, time: string, tag: string, content: string, leadId?: number];

function firstReminders(db: Database): Reminder[] {
  const [li, zhang, zhao, chen, , zhou] = customers(db) as Named<Lead>;
  const [wang, , liu] = workers(db) as Named<Worker>;
  return [
    [0, '18:30', '回访', `回访${li.customerName}，确认家政员试工情况`, li.id],
    [0, '20:00', '面试', `提醒${wang.identity.name}明天上午面试带好健康证`],
    [1, '09:30', '面试', `安排${zhao.customerName}与两位月嫂视频面试`, zhao.id],
    [2, '14:00', '收款', `${chen.customerName}合同尾款 2000 元`, chen.id],
    [5, '10:00', '续签合同', `${zhang.customerName}合同到期前沟通续签`, zhang.id],
    [-1, '15:00', '回访', `回访${zhou.customerName}保洁服务满意度`, zhou.id],
    [-4, '11:00', '生日', `家政员${liu.identity.name}生日，送上祝福`],
  ];
}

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
    .map(({ id, customerName }, index): Reminder => {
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
  [...firstReminders(db), ...laterReminders(db)].map(
    ([days, time, name, content, lead], index) => ({
      id: 6000 + index,
      name,
      content,
      appointTime: dayAt(days, time),
      addTime: dayAt(Math.min(days, 0) - 1 - (index % 3), '09:00'),
      addUserName: index % 3 ? '王店长' : '李晓梅',
      linkPage: lead ? 1 : 0,
      linkParam: lead ? { id: lead } : {},
    }),
  ),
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
  // Announcements, of scenario 1, can't be opened and so are never read.
  '/b/message/queryUnRead': ({ db }) => ({
    siteMessageNum: siteMessages(db).filter(
      ({ readFlag, scenarioType }) => !readFlag && scenarioType !== 1,
    ).length,
  }),

  '/b/taskremind/queryPageList': listing(reminders, reminderFilters),
  '/b/taskremind/queryCount': (call) => matching(reminders(call.db), reminderFilters, call).length,
  '/b/taskremind/add': adding(reminders, ({ body, user }) => ({
    appointTime: Number(body.appointTime),
    addUserName: user.name,
  })),
  '/b/taskremind/addCustomForContractTodo': adding(reminders, ({ body, user }) => ({
    name: '合同',
    content: body.remark,
    appointTime:
      Number(body.remindType) === 1
        ? dayjs(body.alertTime).valueOf()
        : dayAt(body.remindInterval, '09:00'),
    addUserName: user.name,
  })),
  '/b/taskremind/delete': deleting(reminders),
};
