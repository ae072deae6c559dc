/*
 * Keeps, for each lead, its interviews and the workers who answered its shared demand. A lead's
 * sample data is built at the first call that asks for it and then held in a map, so that
 * interviews added later stay in the same lists. Listing and adding go through meetings, which
 * fills the map; matchJoin searches only what the map already holds, so the lead's shares must
 * have been loaded before.
 */
import type { ClueInterview, ClueInterviewShare } from '../../src/shared/lead/records';
import { aunts } from './aunts';
import { clueEditing } from './clueEditing';
import { isAdded, stored, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { leads, type Lead } from './leads';
import { workers, type Worker } from './people';
import { findRow, pageOf } from './rows';
import { DAY, dayAt, HOUR, lots, pickSome } from './sample';

/** Interviews of customers with workers, and the workers who answered a shared demand. */
interface Meetings {
  interviews: ClueInterview[];
  shares: (ClueInterviewShare & { auntId: number })[];
}

const personOf = ({ identity, phone, auntHeadPhoto }: Worker) => ({
  auntName: identity.name,
  auntPhone: phone,
  auntPhoto: auntHeadPhoto,
});

const interviewOf = (worker: Worker, interviewTime: number): ClueInterview => ({
  ...personOf(worker),
  auntId: worker.id,
  identity: { sex: worker.identity.sex },
  interviewTime,
});

/** A new lead has neither yet. */
function meetingsOf(db: Database, lead: Lead): Meetings {
  const { id, state } = lead;
  if (isAdded(lead)) return { interviews: [], shares: [] };
  const lot = lots(-id);
  // The bound is exclusive: some(5) asks for at most 4 workers and some(3) for at most 2. A lead
  // in state 1 gets none.
  const some = (most: number) => pickSome(workers(db), lot(), state === 1 ? 0 : lot() % most);
  // Interviews start between 9:30 and 17:30. Share ids are the lead's id times 100 plus the
  // position, so lead 12 has 1200 and 1201; matchJoin relies on their being distinct across leads.
  return {
    interviews: some(5).map((worker, index) =>
      interviewOf(worker, dayAt(index - 1, `${9 + (lot() % 9)}:30`)),
    ),
    shares: some(3).map((worker, index) => ({
      ...personOf(worker),
      id: id * 100 + index,
      auntId: worker.id,
      addTime: Date.now() - index * DAY - 2 * HOUR,
    })),
  };
}

const held = stored(() => new Map<number, Meetings>());

function meetings({ db, body }: ApiCall): Meetings {
  // The map is keyed by the id of the stored lead, not by the one sent, since a Map would treat 12
  // and "12" as different keys.
  const lead = findRow(leads(db), body.clueId);
  if (!held(db).has(lead.id)) held(db).set(lead.id, meetingsOf(db, lead));
  return held(db).get(lead.id)!;
}

export const clueInterview: Handlers = {
  '/b/clueinterview/queryPageList': (call) => pageOf(meetings(call).interviews, call.body),
  '/b/clueinterview/queryShareList': (call) => pageOf(meetings(call).shares, call.body),
  '/b/clueinterview/add': (call) => {
    const { auntIdList, auntName, interviewTime, clueId } = call.body;
    // All workers are looked up before any interview is stored, so a lookup that throws leaves the
    // list as it was.
    const chosen = (auntIdList as unknown[]).map((id) => findRow(aunts(call.db), id));
    meetings(call).interviews.push(...chosen.map((worker) => interviewOf(worker, interviewTime)));
    const follow = { clueId, content: `安排了面试：${auntName}` };
    // The replaced body carries no clueState and no followUserId, so the follow-up changes neither
    // the lead's state nor its owner.
    return clueEditing['/b/clue/createFollow']!({ ...call, body: follow });
  },
  '/b/clueinterview/matchJoin': ({ db, body }) => {
    const { interviews, shares } = [...held(db).values()].find((each) =>
      each.shares.some(({ id }) => String(id) === String(body.matchId)),
    )!;
    const { auntId } = findRow(shares, body.matchId);
    interviews.push(interviewOf(findRow(aunts(db), auntId), body.interviewTime));
    return null;
  },
};
