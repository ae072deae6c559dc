import type { TaskRemind } from '../../src/home/messages/reminders/records';
import { dayjs } from '../../src/services/values/dates';
import { isSame } from '../../src/services/values/isSame';
import { joined } from '../../src/services/values/joined';
import type { Id } from '../../src/services/request/sent';
import { employees } from './company';
import { newNumber, stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { customers, leads, type Lead } from './leads';
import { workers, type Worker } from './people';
import { adding, deleting, matching, pageOf, type Filters } from './rows';
import { dayAt, pick, type Named } from './sample';

/** What the staff want to be reminded of. */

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

/** A reminder is for whom it was entered by, and for the manager of his shop. */
function shownTo({ db, user }: ApiCall): TaskRemind[] {
  if (Number(user.adminFlag)) return reminders(db);
  const shopOf = (name?: string | null) =>
    employees(db).find((employee) => employee.name === name)?.shopId;
  return reminders(db).filter(
    ({ addUserName }) =>
      addUserName === user.name ||
      (Number(user.managerFlag) && shopOf(addUserName) === user.shopId),
  );
}

/** What the back end itself reminds of. */
export function remind(
  { db, user }: ApiCall,
  { leadId, ...reminder }: { name: string; content: string; appointTime: number; leadId?: Id },
): void {
  if (reminder.appointTime < Date.now()) return;
  reminders(db).push({
    ...reminder,
    id: newNumber(db),
    addTime: Date.now(),
    addUserName: user.name,
    linkPage: leadId ? 1 : 0,
    linkParam: leadId ? { id: leadId } : {},
  });
}

/** Whoever reads it in the list sees whom it is about. */
function aboutLead(db: Database, { linkPage, linkParam, content = '' }: Record<string, any>) {
  const lead = isSame(linkPage, 1) && leads(db).find(({ id }) => isSame(id, linkParam?.id));
  return !lead || content.includes(lead.customerName)
    ? content
    : joined([lead.customerName, content], '：');
}

export const taskRemind: Handlers = {
  '/b/taskremind/queryPageList': (call) =>
    pageOf(matching(shownTo(call), reminderFilters, call), call.body),
  /** Of those that the list of pending ones shows. */
  '/b/taskremind/queryCount': (call) =>
    matching(shownTo(call), reminderFilters, { ...call, body: { state: 0, ...call.body } }).length,
  '/b/taskremind/add': adding(reminders, ({ db, body, user }) => ({
    content: aboutLead(db, body),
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
