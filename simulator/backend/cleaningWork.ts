/*
 * Keeps the visits that are made for cleaning orders and answers requests to book, staff, move,
 * finish, cancel and list them. A visit starts as waiting, becomes assigned once workers are
 * chosen, and ends as done or cancelled; the changing wrapper refuses a request that does not fit
 * the current state. Visits point to their order through bizNo, and booking, moving, finishing and
 * cancelling write back to that order. From the order's side, bookVisits runs after payment and
 * cancelVisits after cancellation. Workers who were replaced stay in the visit's list with
 * historyFlag 1, so code that wants the present staff goes through nowAssigned.
 */
import { dayjs } from '../../src/services/values/dates';
import type {
  AuntAssignRecord,
  CleanServiceOrder,
  PackageProject,
} from '../../src/cleaning/visits/records';
import { isSame } from '../../src/services/values/isSame';
import { logAction } from './actionlog';
import { aunts } from './aunts';
import { accountName } from './companyAccounts';
import { isAdded, newNumber, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handler, type Handlers } from './handlers';
import { isCalledOff, orders, PAST_VISITS, sales, visited, visitTime, type Order } from './order';
import { serviceProducts, workers, type Worker } from './people';
import { findRow, listing, matching, pageOf, type Filters } from './rows';
import { HOUR, pick, samplePicture } from './sample';
import { serviceItems } from './serviceItems';

/** Visits to clients, the workers who are sent, and what clients say of them. Money is fen. */

interface WorkOrder extends CleanServiceOrder {
  /**
   * Stated here as plain numbers, since states are compared and times sorted and added to below.
   */
  id: number;
  state: number;
  serviceTime: number;
  auntAssignRecordList: AuntAssignRecord[];
  /** The service of a package that it is for. */
  priceId?: unknown;
}

/**
 * These numbers are stored in the rows and sent out with them, and the state filter compares
 * against them. No handler here leads out of DONE or CANCELLED.
 */
const WAITING = 0;
const ASSIGNED = 1;
const DONE = 2;
const CANCELLED = 3;

/** Without an account no commission is set yet. */
const assignment = (worker: Worker, index: number, account?: string): AuntAssignRecord => ({
  auntId: worker.id,
  auntName: worker.identity.name,
  auntPhone: worker.phone,
  leaderFlag: index ? 0 : 1,
  auntCommission: account ? 8000 + index * 1050 : 0,
  commissionPayTypeName: account,
  historyFlag: 0,
});

/** A visit to where the order is to be carried out. */
const placeOf = ({ orderAddress }: Order) => ({
  customerName: orderAddress?.name,
  customerPhone: orderAddress?.phone,
  province: orderAddress?.province,
  city: orderAddress?.city,
  district: orderAddress?.district,
  address: orderAddress?.address,
  houseNumber: orderAddress?.houseNumber,
});

/** What a work order takes from the order that it belongs to. */
const aboutOrder = (order: Order) => ({
  bizNo: order.id,
  source: 1,
  payState: order.payState,
  serviceFee: order.payCash,
  orderType: order.orderType,
  customerId: order.buyerUserId,
  serviceRemark: order.serviceRemark,
});

const does = ({ jobIntensionsList }: Worker, job: string) => jobIntensionsList.includes(job);

/**
 * One of the three jobs is enough.
 */
const cleans = (worker: Worker) =>
  ['钟点工', '日常保洁', '做饭阿姨'].some((job) => does(worker, job));

/** Those whom this business sends, and who has joined since. */
const cleaners = (db: Database) => [...aunts(db).filter(isAdded), ...workers(db)].filter(cleans);

/** Who cleans homes also does the special jobs, for which no worker is listed. */
const takes = (worker: Worker, job: string) =>
  does(worker, serviceProducts.some(({ name }) => name === job) ? job : '日常保洁');

/** Today's visits and those around it: dispatched, waiting, done, and one of each odd kind. */
export const workOrders = stored<WorkOrder[]>((db) => {
  // Not those that were bought meanwhile: they have visits of their own.
  const sold = sales(db);
  // The position in visited drives all variety through remainders, so the same index gets the same
  // kind of visit each time the rows are built. Only the time of day at that moment decides which
  // visits already count as past.
  return visited.map((at, index) => {
    // Each position in visited must exist in sales, because the order's fields are read without a
    // further check.
    const order = sold[at]!;
    const serviceTime = visitTime(index);
    const isPast = serviceTime < Date.now();
    const isSent = index % 2 || index >= PAST_VISITS;
    // The order of the tests matters: a visit called off stays cancelled even if its time has
    // passed, and a past one is done whether or not it was to be sent. Of those still to come, odd
    // indexes and those from PAST_VISITS on are assigned, and the rest wait.
    const state = isCalledOff(index) ? CANCELLED : isPast ? DONE : isSent ? ASSIGNED : WAITING;
    const staff = workers(db).filter(cleans);
    // Two workers are picked, but the list below keeps only 1 + index % 2 of them: visit 4 gets
    // one, visit 5 gets two. Cancelled visits have workers too; only waiting ones have none.
    const sent = state === WAITING ? [] : [pick(staff, index), pick(staff, index + 5)];
    // The second visit also carries an earlier worker with historyFlag 1, as assign would leave
    // behind after a change of staff.
    const isReplaced = index === 1;
    // Visits 0, 5, 10 and so on get no account and thus no commission. Those that are assigned or
    // done are what isUnset finds.
    const account = sent.length && index % 5 ? '微信' : undefined;
    return {
      ...aboutOrder(order),
      ...placeOf(order),
      id: 610001 + index,
      state,
      serviceTime,
      productId: order.productIds,
      productName: order.projects?.[0]?.productName ?? order.title,
      priceId: order.projects?.[0]?.priceId,
      buyNum: order.projects ? 1 : order.totalGoodsNum,
      unitName: '次',
      notes: index % 4 ? '' : '客户要求带鞋套和新抹布',
      reviewFlag: state === DONE && index % 3 === 0 ? 1 : 0,
      commissionPayType: account && 2,
      commissionPayTypeName: account,
      commissionFlag: account ? 1 : 0,
      auntAssignRecordList: [
        ...(isReplaced ? [{ ...assignment(pick(staff, 20), 0, account), historyFlag: 1 }] : []),
        ...sent.slice(0, 1 + (index % 2)).map((worker, at) => ({
          ...assignment(worker, at, account),
          ...(state === DONE && {
            startWorkSignTime: serviceTime,
            endWorkSignTime: serviceTime + VISIT,
          }),
        })),
      ],
    };
  });
});

const findWork = (db: Database, id: any) => findRow(workOrders(db), id, '派工单不存在');

/**
 * Turns a date text into milliseconds, the unit of serviceTime.
 */
const timeOf = (text: string) => dayjs(text).valueOf();
/**
 * Leaves out the records that assign has moved into history.
 */
const nowAssigned = ({ auntAssignRecordList }: WorkOrder) =>
  auntAssignRecordList.filter(({ historyFlag }) => !isSame(historyFlag, 1));

const filters: Filters<WorkOrder> = {
  auntCustomerNamePhone: (wanted, { customerName, customerPhone, auntAssignRecordList }) =>
    [
      customerName,
      customerPhone,
      ...auntAssignRecordList.flatMap(({ auntName, auntPhone }) => [auntName, auntPhone]),
    ].some((text) => text?.includes(wanted)),
  // Both bounds are inclusive: a visit that starts exactly at the wanted time is found by either.
  minServiceTime: (wanted, { serviceTime }) => serviceTime >= timeOf(wanted),
  maxServiceTime: (wanted, { serviceTime }) => serviceTime <= timeOf(wanted),
  state: 'state',
  // The wanted value is not looked at, so this filter asks for visits whose commission is still to
  // be set. isUnset is declared further down; the arrow function reads it only when called, while
  // naming it directly here would fail as the module loads.
  commissionFlag: (_, row) => isUnset(row),
  bizNo: 'bizNo',
  customerId: 'customerId',
};

/**
 * Waiting and cancelled visits are left out, as they have no commission to settle.
 */
const isUnset = ({ state, commissionFlag }: WorkOrder) =>
  (state === ASSIGNED || state === DONE) && !isSame(commissionFlag, 1);

/**
 * One worker as a request names it. Both optional fields count as 0 when they are missing.
 */
interface CommissionEntry {
  auntId: any;
  auntCommission?: number;
  leaderFlag?: number;
}

/**
 * Replaces the staff of a visit. Everyone held so far goes into history and the chosen workers are
 * appended: two held and one chosen give three records, of which one is current. A worker chosen
 * again therefore appears twice, once in history and once as current.
 */
function assign(call: ApiCall, work: WorkOrder, chosen: CommissionEntry[]): void {
  const { db, body } = call;
  const earlier = work.auntAssignRecordList.map((record) => ({ ...record, historyFlag: 1 }));
  // The workers are looked up before the visit is touched, so a lookup that throws leaves the
  // visit as it was. assignment gets index 0 for each and would mark each as leader; leaderFlag
  // from the request overrides that.
  const sent = chosen.map(({ auntId, auntCommission = 0, leaderFlag = 0 }) => ({
    ...assignment(findRow(aunts(db), auntId, '家政员不存在'), 0),
    leaderFlag,
    auntCommission,
    commissionPayTypeName: accountName(db, body.commissionPayType),
  }));
  // With nobody chosen the state stays as it was. One commission other than 0 is enough to mark
  // the commission as set.
  Object.assign(work, {
    state: sent.length ? ASSIGNED : work.state,
    auntAssignRecordList: [...earlier, ...sent],
    commissionPayType: body.commissionPayType,
    commissionPayTypeName: accountName(db, body.commissionPayType),
    commissionFlag: chosen.some(({ auntCommission }) => auntCommission) ? 1 : 0,
  });
}

/**
 * Builds a handler that finds a visit by id or orderId, checks its state, lets change alter it in
 * place and logs the action. Because the check comes first, a refused request alters nothing, and
 * if change throws, nothing is logged.
 */
const changing =
  (action: string, among: number[], change: (call: ApiCall, work: WorkOrder) => void): Handler =>
  (call) => {
    const work = findWork(call.db, call.body.id ?? call.body.orderId);
    if (!among.includes(work.state)) throw new ApiFailure('派工单状态已变化');
    change(call, work);
    logAction(call, work.id, action);
    return null;
  };

/**
 * The states in which a visit is still ahead. As long as an order has such a visit, endOrder does
 * not complete it.
 */
const OPEN = [WAITING, ASSIGNED];

/** What is ordered of a service is counted as its price is: in hours, or square metres. */
const unitOf = (db: Database, { productIds, projects }: Order) =>
  (!projects && serviceItems(db).find(({ id }) => isSame(id, productIds))?.unitName) || '次';

/** Takes so many uses from what was bought, or gives them back. */
function countUses(order: Order, project: PackageProject | undefined, count: number): void {
  // A missing count is taken as 0 and the result never falls below 0: 2 used plus 3 gives 5, while
  // 1 used minus 3 gives 0. The project and the order are moved by the same amount, so that the
  // order's figure stays the sum of its projects.
  const after = (used: unknown) => Math.max(0, Number(used ?? 0) + count);
  if (project) project.useNum = after(project.useNum);
  order.usedGoodsNum = after(order.usedGoodsNum);
}

/**
 * Undefined for an order without projects, in which case countUses changes the order's own count
 * alone.
 */
const projectOf = ({ projects }: Order, priceId: unknown) =>
  projects?.find((project) => isSame(project.priceId, String(priceId)));

/** An order is done with the last visit that it has paid for. */
function endOrder(db: Database, { bizNo }: WorkOrder): void {
  const order = orders(db).find(({ id }) => isSame(id, bizNo));
  // The finished visit must already be DONE when this runs, or it would itself count as open and
  // keep the order running.
  const isOpen = workOrders(db).some(
    (work) => isSame(work.bizNo, bizNo) && OPEN.includes(work.state),
  );
  if (order?.combineState !== 1 || isOpen) return;
  // Uses are left, so further visits can still be booked: 4 used of 6 keeps a package running.
  if (Number(order.usedGoodsNum) < Number(order.totalGoodsNum)) return;
  Object.assign(order, { combineState: 2, state: 1, newFlag: 0, completeTime: Date.now() });
}

/** Nobody is sent for an order that is no more. */
export function cancelVisits(db: Database, order: Order): void {
  // Visits already done stay as they are. The order's count of uses is not changed here.
  for (const work of workOrders(db)) {
    if (isSame(work.bizNo, order.id) && OPEN.includes(work.state)) work.state = CANCELLED;
  }
}

/**
 * Books a visit by hand for an existing order, with or without workers. The uses are taken now and
 * not when the visit is finished; the cancel handler gives them back.
 */
function add(call: ApiCall): null {
  const { db, body } = call;
  const order = findRow(orders(db), body.bizNo, '订单不存在');
  const project = projectOf(order, body.priceId);
  const count = Number(body.buyNum);
  // With serviceNum 6 and useNum 5 one use is left, so a buyNum of 2 is refused. Only a visit that
  // belongs to a project of a package is limited this way.
  if (project && Number(project.serviceNum) - Number(project.useNum) < count) {
    throw new ApiFailure('套餐剩余次数不足');
  }
  countUses(order, project, count);
  order.serviceOrderNum = Number(order.serviceOrderNum ?? 0) + 1;
  // auntList is taken out so that it does not end up in the row. The other fields of the request,
  // priceId among them, are kept, but those set after the spread win, so a request cannot choose
  // its own id or state.
  const { auntList = [], ...entered } = body;
  const work: WorkOrder = {
    ...aboutOrder(order),
    ...entered,
    id: newNumber(db),
    state: WAITING,
    serviceTime: Number(body.serviceTime),
    productName: project?.productName ?? order.title,
    unitName: unitOf(db, order),
    auntAssignRecordList: [],
  };
  // Moves the new visit from WAITING to ASSIGNED at once. assign writes no log entry, so the whole
  // booking is logged as one action.
  if (auntList.length) assign(call, work, auntList);
  workOrders(db).push(work);
  logAction(call, work.id, '创建了预约');
  return null;
}

/** Tells the visits of an order that it is paid. One made for a fixed time has its only visit now. */
export function bookVisits(db: Database, order: Order): void {
  for (const work of workOrders(db)) {
    if (isSame(work.bizNo, order.id)) work.payState = order.payState;
  }
  // No visit is made for packages, whose visits are booked one by one, for orders without a time,
  // or for orders that already have a visit, which would otherwise be doubled on payment.
  if (isSame(order.orderType, 2) || !order.serviceTime || order.serviceOrderNum) return;
  order.serviceOrderNum = 1;
  // The single visit uses up everything that was bought: an order of 3 hours has 3 used, so
  // endOrder completes it as soon as this visit is finished.
  order.usedGoodsNum = order.totalGoodsNum;
  workOrders(db).push({
    ...aboutOrder(order),
    ...placeOf(order),
    id: newNumber(db),
    state: WAITING,
    serviceTime: Number(order.serviceTime),
    productId: order.productIds,
    productName: order.title,
    buyNum: order.totalGoodsNum,
    unitName: unitOf(db, order),
    auntAssignRecordList: [],
  });
}

/** How long a visit takes, for want of anything better. */
const VISIT = 3 * HOUR;

/**
 * The visits that a worker is really due to make or has made, earliest first. Cancelled visits and
 * those handed to somebody else do not count.
 */
const visitsOf = (db: Database, auntId: number) =>
  workOrders(db)
    .filter(
      (work) =>
        work.state !== CANCELLED &&
        nowAssigned(work).some((record) => isSame(record.auntId, auntId)),
    )
    .toSorted((a, b) => a.serviceTime - b.serviceTime);

const isCalled = ({ identity, phone }: Worker, text = '') =>
  `${identity.name} ${phone}`.includes(text);

/**
 * Compares calendar days, not a span of 24 hours: 23:00 and 01:00 the next morning are different
 * days.
 */
const isSameDay = (a: number, b: number) => dayjs(a).isSame(b, 'day');

export const cleaningWork: Handlers = {
  '/b/cleanserviceorder/queryPageList': listing(workOrders, filters),
  // Told for all states, whichever of them is listed.
  '/b/cleanserviceorder/countStatistics': (call) => {
    const found = matching(workOrders(call.db), { ...filters, state: () => true }, call);
    const count = (state: number) => found.filter((work) => work.state === state).length;
    // unSetComissionNum overlaps with the assigned and finished counts, so the parts can add up to
    // more than totalNum.
    return {
      totalNum: found.length,
      unAssignNum: count(WAITING),
      assignNum: count(ASSIGNED),
      finishNum: count(DONE),
      cancelNum: count(CANCELLED),
      unSetComissionNum: found.filter(isUnset).length,
    };
  },
  '/b/cleanserviceorder/query': ({ db, body }) => {
    const work = findWork(db, body.id);
    const order = orders(db).find(({ id }) => isSame(id, work.bizNo));
    // The visit holds the remark as it was when the visit was made. It is read from the order
    // here, because later edits of the remark go to the order alone.
    return { ...work, ...(order && { serviceRemark: order.serviceRemark }) };
  },
  '/b/cleanserviceorder/add': add,
  '/b/cleanserviceorder/updateServiceTime': changing(
    '修改了服务时间',
    OPEN,
    ({ db, body }, work) => {
      work.serviceTime = Number(body.serviceTime);
      const order = orders(db).find(({ id }) => isSame(id, work.bizNo));
      // A plain order follows its visit to the new time. A package has several visits, so no
      // single one sets the time of the order.
      if (order && !order.projects) order.serviceTime = work.serviceTime;
    },
  ),
  '/b/cleanserviceorder/finish': changing('完成服务', OPEN, ({ db }, work) => {
    // Set before endOrder, which looks for visits that are still open.
    work.state = DONE;
    endOrder(db, work);
  }),
  '/b/cleanserviceorder/cancel': changing('关闭服务', OPEN, ({ db }, work) => {
    work.state = CANCELLED;
    const order = orders(db).find(({ id }) => isSame(id, work.bizNo));
    // Gives back what add or bookVisits has taken: a visit with buyNum 2 lowers the counts by 2,
    // one without buyNum by 1.
    if (order) countUses(order, projectOf(order, work.priceId), -Number(work.buyNum ?? 1));
  }),
  '/b/cleanserviceorder/updateNotes': changing('修改了服务提醒', [0, 1, 2, 3], ({ body }, work) => {
    work.notes = body.notes;
  }),
  '/b/cleanserviceorder/assignAunt': changing('派单', OPEN, (call, work) => {
    assign(call, work, call.body.auntList);
    work.notes = call.body.notes;
  }),
  '/b/cleanserviceorder/updateCommission': changing(
    '修改了提成',
    [ASSIGNED, DONE],
    ({ db, body }, work) => {
      // When no account name is found for the request, the one already held is kept.
      const account = accountName(db, body.commissionPayType) ?? work.commissionPayTypeName;
      for (const { auntId, auntCommission = 0 } of body.auntList as CommissionEntry[]) {
        // Only workers currently on the visit are updated. Those in history keep their figures,
        // and unknown ids are passed over.
        const held = nowAssigned(work).find((record) => isSame(record.auntId, auntId));
        if (held) Object.assign(held, { auntCommission, commissionPayTypeName: account });
      }
      // The commission counts as set from now on even if each amount is 0, unlike in assign, where
      // amounts of 0 leave it unset.
      Object.assign(work, {
        notes: body.notes,
        commissionFlag: 1,
        commissionPayType: body.commissionPayType ?? work.commissionPayType,
        commissionPayTypeName: account,
      });
    },
  ),

  '/b/cleanserviceorder/aunt/list': ({ db, body }) => {
    // A missing date, or one that is no number, means today.
    const day = Number(body.assignDate) || Date.now();
    // Accepts one job or a list of them and makes a flat list of either.
    const wantedJobs: string[] = [body.jobIntensionsList ?? []].flat();
    // Visits are gathered before the last filter, because an assignFlag of 0 asks for workers who
    // have none on that day.
    const rows = cleaners(db)
      .filter(
        (worker) =>
          isCalled(worker, body.auntNamePhone) &&
          (!wantedJobs.length || wantedJobs.some((job) => takes(worker, job))) &&
          (!body.shopId || isSame(body.shopId, worker.shopId)),
      )
      .map(({ id, identity, phone }) => ({
        id,
        name: identity.name,
        phone,
        assignRecordList: visitsOf(db, id)
          .filter(({ serviceTime }) => isSameDay(serviceTime, day))
          .map((work) => ({
            ...work,
            startTime: work.serviceTime,
            endTime: work.serviceTime + VISIT,
            cleanServiceOrderVO: { customerName: work.customerName },
          })),
      }))
      .filter(({ assignRecordList }) => !isSame(body.assignFlag, 0) || !assignRecordList.length);
    return pageOf(rows, body);
  },
  '/b/cleanserviceorder/auntCleanServiceScheduleStatistics': ({ db, body }) => {
    // The request names jobs by id, while workers hold them by name, so the ids are translated
    // first. If no id is known, the list is not narrowed by job.
    const wantedJobs = serviceProducts.filter(({ id }) =>
      body.jobIntensionsList?.some((wanted: any) => isSame(wanted, id)),
    );
    // A visit belongs to the period if it overlaps it at all. With visits of 3 hours, one from 9
    // to 12 is shown for a period that starts at 11 but not for one that starts at 12.
    const rows = cleaners(db)
      .filter(
        (worker) =>
          isCalled(worker, body.phoneAndName) &&
          (!wantedJobs.length || wantedJobs.some(({ name }) => does(worker, name))),
      )
      .map(({ id, identity }) => ({
        auntName: identity.name,
        itemList: visitsOf(db, id)
          .filter(
            ({ serviceTime }) =>
              serviceTime + VISIT > Number(body.startTime) && serviceTime < Number(body.endTime),
          )
          .map((work) => ({
            ...work,
            startTime: work.serviceTime,
            endTime: work.serviceTime + VISIT,
          })),
      }))
      .toSorted((a, b) => b.itemList.length - a.itemList.length);
    // Paged after sorting, so the workers with the most visits are on the first page.
    return pageOf(rows, body);
  },

  '/b/cleanorderreview/queryByOrderId': ({ db, body }) => {
    // The id in this request is that of the visit, not of the order.
    const work = findWork(db, body.id);
    // Text and pictures are the same for each visit; only names and times come from it. addTime is
    // 2 hours after the end of a 3-hour visit, and specialityScore falls with the position: 5 for
    // the first worker, 4 for the second.
    return {
      content: '阿姨准时到，边角都擦得很干净，下次还约。',
      imgUrls: [0, 1, 2, 3, 4].map((at) => samplePicture(`room-${at + 60}.jpg`)).join(','),
      reviewList: nowAssigned(work).map(({ auntName }, index) => ({
        auntName,
        addTime: work.serviceTime + 5 * HOUR,
        dutyScore: 5,
        specialityScore: 5 - index,
        characterScore: 5,
        attitudeScore: 4,
      })),
    };
  },
};
