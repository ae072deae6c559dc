import { createDatabase, stored } from './database';
import type { ApiCall } from './handlers';
import { listing } from './rows';

interface Visit {
  id: number;
  name: string;
  labels: string[];
  place: { city: string };
  addTime?: number;
}

const visits = stored<Visit[]>(() => [
  { id: 1, name: '李女士', labels: ['急用人'], place: { city: '杭州市' }, addTime: 30 },
  { id: 2, name: '张先生', labels: ['急用人', '老客户'], place: { city: '宁波市' } },
  { id: 3, name: '李先生', labels: [], place: { city: '杭州市' }, addTime: 20 },
  { id: 4, name: '王女士', labels: ['老客户'], place: { city: '杭州市' }, addTime: 10 },
]);

const list = listing(visits, {
  idList: 'id',
  nameLike: 'name',
  label: 'labels',
  city: 'place.city',
  minAddTime: 'addTime',
  maxAddTime: 'addTime',
  mine: (flag, { id }, user) => !flag || String(id) === user.id,
});

test.each<[string, object, number[]]>([
  ['nothing', {}, [1, 2, 3, 4]],
  ['empty fields', { nameLike: '', idList: [], city: null, pageSize: '' }, [1, 2, 3, 4]],
  ['a piece of a text', { nameLike: '李' }, [1, 3]],
  ['one of several, as texts', { idList: ['2', '4'] }, [2, 4]],
  ['an entry of a list', { label: '老客户' }, [2, 4]],
  ['a field of a section', { city: '宁波市' }, [2]],
  ['bounds, which a missing value is outside of', { minAddTime: '10', maxAddTime: 20 }, [3, 4]],
  ['a test of its own', { mine: 1 }, [3]],
  ['the newest first', { sortInfos: [{ field: 'addTime', sort: 'DESC' }] }, [1, 3, 4, 2]],
  ['the oldest first', { sortInfos: [{ field: 'addTime', sort: 'asc' }] }, [4, 3, 1, 2]],
  ['the second page', { pageNum: '1', pageSize: 3 }, [4]],
])('a list answers what its query asks: %s', (_, body, ids) => {
  const call = { db: createDatabase(), body, user: { id: '3' } } as ApiCall;
  expect(list(call)).toMatchObject({ dataList: ids.map((id) => ({ id })) });
});
