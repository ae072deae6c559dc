/*
 * Answers requests for customer leads: lists, single records, their notes and the figures shown
 * beside the lists. One table of filters serves both lists and counts, which is what keeps the two
 * in agreement. For the counts, the leads are first narrowed by the request itself and then once
 * more for each figure. Contract amounts are added by matching contracts to the leads found.
 */
import { contractRows } from './contractRecords';
import type { ApiCall, Handlers } from './handlers';
import { followsOf } from './leadNotes';
import { leads, serviceStateOf, type Lead } from './leads';
import { findRow, listing, matching, newestFirst, pageOf, reading, type Filters } from './rows';
import { dayAt, monthsAgo, weeksAgo } from './sample';

/** Customer leads: lists, the record itself, its notes, and the counts of the customers tab. */

const filters: Filters<Lead> = {
  // One search text is tried on name, phone and address; a field that is missing simply does not
  // match.
  multi: (text, { customerName, customerPhone, address }) =>
    [customerName, customerPhone, address].some((held) => held?.includes(text)),
  customerPhone: 'customerPhone',
  state: 'state',
  source: 'source',
  lab: 'labList',
  // Product ids are compared as text, so a request may send a number.
  productId: (id, { productList }) => productList.some((product) => product.id === String(id)),
  dealUserId: 'dealUserId',
  followUserId: 'followUserId',
  addUserId: 'addUserId',
  recruitFlag: 'recruitFlag',
  // The service state is worked out from the lead, hence a function instead of a field name.
  serviceState: (state, lead) => serviceStateOf(lead) === Number(state),
  minAddTime: 'addTime',
  maxAddTime: 'addTime',
  minFollowTime: 'followTime',
  maxFollowTime: 'followTime',
  minAssignTime: 'assignTime',
  minNextFollowTime: 'lastFollow.nextFollowTime',
  maxNextFollowTime: 'lastFollow.nextFollowTime',
};

/** Counts the leads of a query, and those of a part of them. */
function counterOf(call: ApiCall, found = matching(leads(call.db), filters, call)) {
  // The request's body is replaced by the figure's own query, as found has already been narrowed
  // by the request. For a request with state 5, counting serviceState 3 gives the signed leads in
  // that service state.
  return (query: object = {}) => matching(found, filters, { ...call, body: query }).length;
}

export const clue: Handlers = {
  '/b/clue/queryPageList': listing(leads, filters, { sortInfos: newestFirst }),
  '/b/clue/query': reading(leads, '该客户不存在或已被删除'),
  '/b/clue/queryFollowPage': ({ db, body }) =>
    pageOf(followsOf(db, findRow(leads(db), body.clueId)), body),

  '/b/clue/countStatistics': (call) => {
    const found = matching(leads(call.db), filters, call);
    // Hands over the leads already found, which are needed for the contracts as well, so they are
    // not matched twice.
    const count = counterOf(call, found);
    // Held as text, because a contract's bizId is turned into text before it is looked up.
    const ids = new Set(found.map(({ id }) => String(id)));
    // Adds customerMidFee and contractMoney of contracts in one of the given states, with a
    // missing amount as 0: 2000 and 8000 give 10000.
    const worth = (...states: number[]) =>
      contractRows(call.db)
        .filter(({ bizId, state }) => ids.has(String(bizId)) && states.includes(state))
        .reduce(
          (sum, { customerMidFee, contractMoney }) =>
            sum + Number(customerMidFee ?? 0) + Number(contractMoney ?? 0),
          0,
        );
    return {
      totalNum: count(),
      unContactNum: count({ state: 1 }),
      followingNum: count({ state: 3 }),
      interviewedNum: count({ state: 4 }),
      signedNum: count({ state: 5 }),
      cancelNum: count({ state: 9 }),
      // Contracts that are done; those that run or are paused.
      completedContractAmount: worth(4),
      inServiceContractAmount: worth(1, 3),
    };
  },
  /** What the quick filters of a state would find. */
  '/b/clue/followStatistics': (call) => {
    const count = counterOf(call);
    // One millisecond is taken off the end, so a lead added exactly when a month begins counts for
    // that month and not for the one before.
    const addedBetween = (minAddTime: number, end: number) =>
      count({ minAddTime, maxAddTime: end - 1 });
    // The state may arrive as text, so it is made a number before comparing.
    const isNew = Number(call.body.state) === 1;
    const isSigned = Number(call.body.state) === 5;
    // The limits depend on the state listed. unFollowNum reaches up to the start of the day three
    // days back for state 1, and to just before the day two days back for the others.
    // todayContractNum ends with today for state 5 only; elsewhere its upper limit is left
    // undefined.
    return {
      totalNum: count(),
      unFollowNum: count({ maxFollowTime: isNew ? dayAt(-3, '00:00') : dayAt(-2, '00:00') - 1 }),
      followNum: count({ minFollowTime: dayAt(-5, '00:00') }),
      assignNum: count({ minAssignTime: dayAt(-3, '00:00') }),
      todayContractNum: count({
        minNextFollowTime: dayAt(0, '00:00'),
        maxNextFollowTime: isSigned ? dayAt(1, '00:00') - 1 : undefined,
      }),
      currentMonthNum: count({ minAddTime: monthsAgo(0) }),
      preMonthNum: addedBetween(monthsAgo(1), monthsAgo(0)),
      currentWeekNum: count({ minAddTime: weeksAgo(0) }),
      preWeekNum: addedBetween(weeksAgo(1), weeksAgo(0)),
      inServiceNum: count({ serviceState: 1 }),
      willServiceNum: count({ serviceState: 2 }),
      expireServiceNum: count({ serviceState: 3 }),
      endServiceNum: count({ serviceState: 4 }),
      unregisteredServiceNum: count({ serviceState: 5 }),
    };
  },
};
