/*
 * Answers the calls that create, edit, delete, assign and follow up customer leads. Simple edits
 * share one path: change finds the stored lead, merges the new fields into that object and logs
 * the action. Creation builds a row from readForm and then passes it to tellOwner, while a
 * follow-up writes to both the lead's follow list and the lead itself. The stored lead objects are
 * changed in place, so a later read sees the result at once.
 */
import { logAction } from './actionlog';
import { employees } from './company';
import { newId, type Database } from './database';
import type { ApiCall, Handlers } from './handlers';
import { labels } from './labels';
import { followsOf } from './leadNotes';
import { leads, type Lead } from './leads';
import { tellOwner } from './messages';
import { serviceProducts } from './people';
import { adding, deleting, findRow, matching } from './rows';

/** What the staff do with customer leads. */

const GONE = '该客户不存在或已被删除';

/**
 * Ids are compared as text, so a number and its string find the same employee. An absent or
 * unknown id gives an empty name.
 */
const nameOf = (db: Database, userId: unknown) =>
  employees(db).find(({ id }) => id === String(userId))?.name ?? '';

/** Changes a lead, and tells of it in the lead's history. */
function change(call: ApiCall, id: unknown, changes: Partial<Lead>, action: string): null {
  const lead = findRow(leads(call.db), id, GONE);
  // The id comes last so that a body spread into the changes, as the update call does, can't
  // replace the stored key or turn it into text.
  Object.assign(lead, changes, { id: lead.id, optTime: Date.now() });
  logAction(call, lead.id, action);
  return null;
}

/** What the form sends by id, as the record has it. */
const readForm = ({ db, body, user }: ApiCall): Partial<Lead> => ({
  productList: matching(
    serviceProducts,
    { idList: 'id' },
    { body: { idList: body.productIdList }, user },
  ),
  extendParamList: body.extendParamBeanList,
  dealUserName: nameOf(db, body.dealUserId),
  followUserName: nameOf(db, body.followUserId),
});

/** Parameters that a service needs besides the usual ones, by its item. */
const extendParams: Record<string, string[]> = {
  303: ['胎数', '预产医院'],
  306: ['房屋面积'],
  307: ['房屋面积', '窗户数量'],
};

const addLead = adding(leads, (call) => {
  const now = Date.now();
  // The lead's own id is turned into a number, while customerId takes a second value from newId
  // and stays as it comes.
  const id = Number(newId(call.db));
  logAction(call, id, '录入了客户');
  return {
    ...readForm(call),
    id,
    customerId: newId(call.db),
    state: 1,
    addUserId: call.user.id,
    optTime: now,
    followTime: now,
    assignTime: now,
  };
});

export const clueEditing: Handlers = {
  '/b/clue/create': (call) => {
    const lead = addLead(call) as Lead;
    tellOwner(call, lead);
    return lead;
  },
  '/b/clue/update': (call) =>
    change(call, call.body.id, { ...call.body, ...readForm(call) }, '修改了客户资料'),
  '/b/clue/delete': deleting(leads),

  '/b/clue/updateState': (call) => {
    const { id, state } = call.body;
    return change(call, id, { state: Number(state) }, '修改了客户状态');
  },
  '/b/clue/updateLab': (call) => {
    const { id, labList } = call.body;
    // The call sends label texts. They are kept as sent in labList, and the matching type 1
    // records go into shopLibraryList, so both fields must be written together.
    const shopLibraryList = labels(call.db).filter(
      ({ type, content }) => type === 1 && labList.includes(content),
    );
    return change(call, id, { labList, shopLibraryList }, '修改了客户标签');
  },
  '/b/clue/updateRecruitFlag': (call) => {
    const { id, recruitFlag } = call.body;
    const action = recruitFlag ? '发布到招聘栏' : '从招聘栏撤下';
    // The time is stamped on withdrawal as well as on publishing.
    return change(call, id, { recruitFlag, recruitTime: Date.now() }, action);
  },
  '/b/clue/assign': (call) => {
    const { id, belongUserId } = call.body;
    // The old state is needed before the edit because the new one depends on it: 9 becomes 1, and
    // 4 would stay 4.
    const { state } = findRow(leads(call.db), id, GONE);
    const dealUserName = nameOf(call.db, belongUserId);
    const changes = {
      dealUserId: String(belongUserId),
      dealUserName,
      assignTime: Date.now(),
      // A lead that had lapsed begins anew.
      state: state === 9 ? 1 : state,
    };
    change(call, id, changes, `将客户分配给${dealUserName}`);
    // This has to follow the change, so that the lead passed on already carries its new
    // dealUserId.
    tellOwner(call, findRow(leads(call.db), id));
    return null;
  },

  '/b/clue/createFollow': ({ db, body, user }) => {
    const lead = findRow(leads(db), body.clueId, GONE);
    // Scheduling an interview also calls this handler, with only clueId and content, so the other
    // fields need fallbacks. Without clueState the lead keeps its state.
    const state = Number(body.clueState ?? lead.state);
    const now = Date.now();
    const picUrlList: string[] = body.picUrlList ?? [];
    const follow = {
      content: body.content,
      nextFollowTime: body.nextFollowTime ?? null,
      addTime: now,
      addUserName: user.name,
    };
    // The newest follow-up goes to the front. Here the pictures are joined into one text, as in
    // "a.jpg,b.jpg", whereas lastFollow on the lead keeps them as a list.
    followsOf(db, lead).unshift({
      ...follow,
      id: newId(db),
      picUrls: picUrlList.join(','),
      clueState: state,
    });
    Object.assign(lead, {
      state,
      lastFollow: { ...follow, picUrlList },
      followTime: now,
      optTime: now,
    });
    // Only who takes a lead over names an owner.
    if (body.followUserId) {
      const dealUserId = String(body.followUserId);
      Object.assign(lead, { dealUserId, dealUserName: nameOf(db, dealUserId), assignTime: now });
    }
    return null;
  },

  '/b/itemclueextendparam/queryList': ({ body }) =>
    (body.bizIdList as unknown[]).flatMap((itemId) =>
      (extendParams[String(itemId)] ?? []).map((paramName, index) => ({
        paramKey: `${itemId}-${index}`,
        paramName,
        paramType: 1,
        paramValue: '',
      })),
    ),
};
