/*
 * Holds the messages that users find in their inbox, lists them, marks them as read and counts the
 * unread ones. The sample list is built from the first records of customers, workers, contracts
 * and orders, so that each link opens something real. Afterwards tellOwner adds to that same list
 * and batchRead changes its rows in place, which is why the later queries see both. Reading goes
 * through toUser, which leaves out what is meant for somebody else.
 */
import type { SiteMessage } from '../../src/home/messages/records';
import { isSame } from '../../src/services/values/isSame';
import { orders as mergedOrders } from './collaorder';
import { contracts } from './contracts';
import { newNumber, stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { customers, type Lead } from './leads';
import { orders } from './order';
import { workers } from './people';
import { findRow, matching, pageOf } from './rows';
import { dayAt, pick, type Named } from './sample';

const scenarios = [
  { id: 1, name: '系统公告' },
  { id: 2, name: '客户' },
  { id: 3, name: '家政员' },
  { id: 4, name: '合同' },
  { id: 5, name: '账户' },
  { id: 6, name: '合单' },
];

type Kind = [title: string, content: string, scenario: number, page: number, id?: string | number];

/**
 * More than a title: siteMessages compares with it to decide which samples get a userId.
 */
const ASSIGNED = '新客户分配';
const asksFor = ({ customerName, productList }: Lead) =>
  `${customerName}的${productList[0]?.name ?? ''}需求已分配给您，请尽快联系`;

/**
 * Picks records by position, so the order of the samples matters. The second order is one that is
 * paid from the start, as the text about a payment needs; its 16800 fen become "168.00".
 */
function messageKinds(db: Database): Kind[] {
  const [li, , zhao] = customers(db) as Named<Lead>;
  const wang = workers(db)[0]!;
  const contract = contracts(db)[0]!;
  const { id: orderId, title, buyerUserName, payCash } = orders(db)[1]!;
  const ends = `${contract.customer.customerName}的服务合同将于 7 天后到期，请提前沟通续签`;
  const yuan = (payCash / 100).toFixed(2);
  return [
    [ASSIGNED, asksFor(li), 2, 1, li.id],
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

/** One that names somebody comes to him alone. */
interface Message extends SiteMessage {
  id: number;
  userId?: string;
}

const siteMessages = stored<Message[]>((db) => {
  const kinds = messageKinds(db);
  // Must be the same customer as li in messageKinds, or the message about her would go to someone
  // who doesn't look after her.
  const { dealUserId } = customers(db)[0]!;
  return Array.from({ length: 23 }, (_, index) => {
    const [title, content, scenarioType, linkPage, id] = pick(kinds, index);
    // Three messages fall on each day, at 17:20, 13:20 and 9:20, going back in time: index 4 is
    // yesterday's at 13:20. The cap keeps a time from lying in the future and still leaves 25
    // minutes between the capped ones. The first six are unread.
    return {
      id: 5000 + index,
      title,
      content,
      userId: title === ASSIGNED ? dealUserId : undefined,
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

const toUser = ({ db, user }: ApiCall) =>
  siteMessages(db).filter(({ userId }) => !userId || userId === user.id);

/** Tells a colleague that a lead is his now. */
export function tellOwner({ db, user }: ApiCall, lead: Lead): void {
  // Nobody is told of a lead that has no owner, or of one he has taken himself.
  if (!lead.dealUserId || isSame(lead.dealUserId, user.id)) return;
  // Scenario, page and link are the same as for the first kind in messageKinds, so both open the
  // lead in the same way.
  siteMessages(db).push({
    id: newNumber(db),
    title: ASSIGNED,
    content: asksFor(lead),
    userId: lead.dealUserId,
    addTime: Date.now(),
    readFlag: 0,
    scenarioType: 2,
    linkPage: 1,
    linkParam: { id: lead.id },
  });
}

export const messages: Handlers = {
  '/core/sitemessage/queryScenarioType': () => scenarios,
  '/core/sitemessage/queryPageList': (call) =>
    pageOf(
      matching<Message>(
        toUser(call),
        { scenarioType: 'scenarioType', minAddTime: 'addTime', maxAddTime: 'addTime' },
        call,
      ),
      call.body,
    ),
  '/core/sitemessage/batchRead': ({ db, body }) => {
    // The flag sits on the message itself. For one without a userId it therefore holds for every
    // user, not only for the one who read it.
    for (const id of body.idList) findRow(siteMessages(db), id).readFlag = 1;
    return null;
  },
  // Announcements, of scenario 1, can't be opened and so are never read.
  '/b/message/queryUnRead': (call) => ({
    siteMessageNum: toUser(call).filter(
      ({ readFlag, scenarioType }) => !readFlag && scenarioType !== 1,
    ).length,
  }),
};
