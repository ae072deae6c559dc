/*
 * Keeps the alliances and their members in two stored lists that are joined by unionId. The member
 * rows are seeded from the alliances, with a memberType of 0 for the founder and 1 for the rest.
 * Founding an alliance writes to both lists, while leaving or removing someone touches the members
 * only. The shared orders read the same memberships to decide what a user sees.
 */
import type { UnionMemberRecord, UnionRecord } from '../../src/merged-orders/records';
import { isSame } from '../../src/services/values/isSame';
import type { Id } from '../../src/services/request/sent';
import { company, employees, sampleUser, type Employee } from './company';
import { newNumber, stored, type Database } from './database';
import { ApiFailure, type Handlers } from './handlers';
import { publishers } from './publishers';
import { findRow, listing, reading, updating } from './rows';
import { pick, samplePicture } from './sample';

/** Alliances, in which a few companies share orders among themselves. */

interface Membership extends UnionMemberRecord {
  id: number;
  unionId: Id;
  memberUserId: Id;
}

/**
 * Counts only alliances that a user has founded; joined ones don't use it up.
 */
const MOST_OWN = 3;

/** Two that the user has founded, and one that he has joined, which is full. */
const unions = stored<UnionRecord[]>((db) =>
  ['城西家政互助', '月嫂快单群', '浙北护理联盟'].map((unionName, index) => ({
    id: 720001 + index,
    unionName,
    headImgUrl: index === 1 ? '' : samplePicture(`woman-${index + 30}.jpg`),
    convention: '诚信合单，合作共赢，拒绝虚假信息！',
    addUserName: index === 2 ? publishers[0]!.name : findRow(employees(db), sampleUser).name,
    companyName: index === 2 ? publishers[0]!.companyName : company(db).name,
  })),
);

/**
 * Only the part that describes the person; the caller adds the row's id, unionId, memberType and
 * addUserId.
 */
const rowOf = (db: Database, { id, name, headImgUrl }: Employee) => ({
  memberUserId: id,
  name,
  headImgUrl,
  companyName: company(db).name,
});

export const memberships = stored<Membership[]>((db) => {
  const user = findRow(employees(db), sampleUser);
  return unions(db).flatMap(({ id: unionId }, at) => {
    // The three alliances get 5, 4 and 14 other members, so with the user they have 6, 5 and 15.
    const others = Array.from({ length: at === 2 ? 14 : 5 - at }, (_, index) => {
      const { id, name, headImgUrl, companyName } = pick(publishers, index);
      // Once the publishers run out they are used again, and the position is added to the id so
      // that no two members of an alliance share a memberUserId.
      const isRepeated = index >= publishers.length;
      return {
        memberUserId: isRepeated ? `${id}-${index}` : id,
        name,
        headImgUrl,
        companyName,
      };
    });
    const own = rowOf(db, user);
    // The founder comes first.
    const rows = at === 2 ? [others[0]!, own, ...others.slice(1)] : [own, ...others];
    // Position carries meaning here: the first row becomes the founder, and the fourth is entered
    // as added by the user. Ids leave room for 100 members per alliance, so the third one starts
    // at 730201.
    return rows.map((row, index) => ({
      ...row,
      id: 730001 + at * 100 + index,
      unionId,
      memberType: index ? 1 : 0,
      addUserId: index === 3 ? user.id : rows[0]!.memberUserId,
    }));
  });
});

export const collaorderunion: Handlers = {
  '/b/collaorderunion/queryUnionAll': ({ db, user }) =>
    memberships(db)
      .filter(({ memberUserId }) => isSame(memberUserId, user.id))
      .map(({ id, unionId, memberType }, index) => {
        const { unionName, headImgUrl } = findRow(unions(db), unionId);
        return { id, unionId, memberType, unionName, headImgUrl, todayAmount: (index * 2) % 5 };
      }),
  '/b/collaorderunion/queryDetail': reading(unions, '该联盟已解散'),
  '/b/collaorderunion/update': updating(unions),
  '/b/collaorderunion/add': ({ db, body, user }) => {
    const own = memberships(db).filter(
      ({ memberUserId, memberType }) => isSame(memberUserId, user.id) && !memberType,
    );
    // The user starts with two of his own, so one more succeeds and the next is refused. The
    // message spells out the number, so it has to change together with the constant.
    if (own.length >= MOST_OWN) throw new ApiFailure('最多创建3个联盟');
    const id = newNumber(db);
    const { name: companyName } = company(db);
    unions(db).push({ ...body, id, addUserName: user.name, companyName });
    // The founder needs a member row too, because the list of a user's alliances starts from the
    // memberships.
    memberships(db).push({
      ...rowOf(db, user),
      id: newNumber(db),
      unionId: id,
      memberType: 0,
      addUserId: user.id,
    });
    return null;
  },

  '/b/collaOrderUnionMemberRel/queryPageList': listing(memberships, { unionId: 'unionId' }),
  '/b/collaOrderUnionMemberRel/delete': ({ db, body, user }) => {
    const rows = memberships(db);
    const { id, unionId } = body;
    if (!id && !unionId) throw new ApiFailure('请选择要移除的成员');
    // With an id, that member is removed and unionId is ignored. With only a unionId, the caller's
    // own row is found, which is how he leaves.
    const row = id
      ? findRow(rows, id)
      : rows.find((each) => isSame(each.unionId, unionId) && isSame(each.memberUserId, user.id));
    if (!row) throw new ApiFailure('您不在该联盟中');
    rows.splice(rows.indexOf(row), 1);
    return null;
  },
};
