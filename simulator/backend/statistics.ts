/*
 * Counts aunts, leads, contracts and follow-ups into figures per employee and per contract state,
 * and passes requests for visits on to the visit functions. No figure is kept here: each request
 * counts the records anew, so a changed record shows in the next answer. The two contract handlers
 * send the same rows through the same filters, which keeps their totals equal for equal requests.
 */
import type { Id } from '../../src/services/request/sent';
import { aunts } from './aunts';
import { employees } from './company';
import { contractRows, type ContractOfShop } from './contractRecords';
import type { ApiCall, Handlers } from './handlers';
import { followsOf } from './leadNotes';
import { leads } from './leads';
import { matching, pageOf, type Filters } from './rows';
import { operationDays, visitDays } from './visits';

/** The company's figures, counted from the records that the other resources show. */

interface Dated {
  addTime?: number | null;
}

const ofPeriod = { minTime: 'addTime', maxTime: 'addTime' } as const;
/**
 * The cast gives the caller its own row type back; it relies on matching handing on the rows it
 * was given.
 */
const inPeriod = <Row extends Dated>(rows: Row[], call: ApiCall): Row[] =>
  matching<Dated>(rows, ofPeriod, call) as Row[];

/**
 * A request may name the period and the employee in either of two ways; both narrow the same
 * field.
 */
const contractFilters: Filters<ContractOfShop> = {
  minTime: 'addTime',
  maxTime: 'addTime',
  minAddTime: 'addTime',
  maxAddTime: 'addTime',
  belongUserId: 'addUserId',
  addUserId: 'addUserId',
  productId: 'productId',
  source: 'source',
};

/** Signed, running, cancelled, paused, done. */
const contractStates = [0, 1, 2, 3, 4];

export const statistics: Handlers = {
  '/b/statistics/surveyPageList': (call) => {
    const { db, body } = call;
    const newAunts = inPeriod(aunts(db), call);
    const newLeads = inPeriod(leads(db), call);
    const newContracts = inPeriod(contractRows(db), call);
    // Goes through all leads, not only the new ones, so that a follow-up within the period counts
    // even if its lead is older.
    const follows = leads(db).flatMap((lead) =>
      inPeriod(followsOf(db, lead), call).map(({ addUserName }) => ({ addUserName, lead })),
    );
    const rows = employees(db)
      .filter(({ state }) => Number(state) === 1)
      .map(({ id, name, addTime }) => {
        const own = (records: { addUserId?: Id | null }[]) =>
          records.filter(({ addUserId }) => addUserId === id).length;
        // Follow-ups are matched by the name of their author, whereas the other records are
        // matched by employee id.
        const ownFollows = follows.filter(({ addUserName }) => addUserName === name);
        // Three follow-ups on one lead and one on another give a followCount of 2, the distinct
        // leads, and a followCustomerCount of 4.
        return {
          name,
          addTime,
          auntCount: own(newAunts),
          clueCount: own(newLeads),
          followCount: new Set(ownFollows.map(({ lead }) => lead)).size,
          followCustomerCount: ownFollows.length,
          contractCount: own(newContracts),
        };
      });
    return pageOf(rows, body);
  },

  '/b/statistics/contractStatistics': (call) => {
    const found = matching(contractRows(call.db), contractFilters, call);
    const entryOf = (state: number, contracts: ContractOfShop[]) => ({
      state,
      count: contracts.length,
      dictionaryList: contracts.map(({ customerName, auntName }) => ({
        name: customerName || auntName,
      })),
    });
    // A state without contracts keeps its entry with count 0. The total, marked -1, has to stay
    // last, where readers look for it.
    return [
      ...contractStates.map((state) =>
        entryOf(
          state,
          found.filter((contract) => contract.state === state),
        ),
      ),
      entryOf(-1, found),
    ];
  },
  '/b/contract/countStatistics': (call) => {
    const found = matching(contractRows(call.db), contractFilters, call);
    // Takes several states because 1 and 3 are reported together: contracts in states 0, 1, 1, 3
    // and 4 give 1 signed, 3 in progress, 1 completed and 0 cancelled.
    const count = (...states: number[]) =>
      found.filter(({ state }) => states.includes(state)).length;
    return {
      totalNum: found.length,
      signedNum: count(0),
      inProgressNum: count(1, 3),
      completedNum: count(4),
      cancelledNum: count(2),
    };
  },

  '/b/statistics/browseStatistics': ({ body }) =>
    visitDays(Number(body.minOperateTime), Number(body.maxOperateTime)),
  '/b/operatestatistics/queryList': ({ body }) => ({
    dataList: operationDays(Number(body.module), Number(body.year), Number(body.month)),
  }),
};
