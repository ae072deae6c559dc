import { asQuery, isChange, isRepeatable, repeatable } from './operations';

asQuery('/b/toolad/click');
repeatable('/b/collaorder/focus');

test.each<[string, string, object | undefined, { changes: boolean; repeats?: boolean }]>([
  ['POST', '/b/clue/queryPageList', undefined, { changes: false }],
  ['GET', '/b/mine/customerService', undefined, { changes: false }],
  ['POST', '/b/toolad/click', undefined, { changes: false }],
  ['POST', '/b/clue/archive', { id: 1 }, { changes: true, repeats: false }],
  ['POST', '/b/coursestudentclue/follow/addFollow', { id: 1 }, { changes: true, repeats: false }],
  ['POST', '/b/clue/updateState', { id: 1 }, { changes: true, repeats: true }],
  ['POST', '/b/collaorder/focus', { id: 1 }, { changes: true, repeats: true }],
  ['POST', '/b/aunt/save', { name: '王桂兰' }, { changes: true, repeats: false }],
  ['POST', '/b/aunt/save', { id: 1, name: '王桂兰' }, { changes: true, repeats: true }],
])('%s %s %j: %j', (method, url, params, { changes, repeats }) => {
  expect(isChange(method, url)).toBe(changes);
  if (changes) expect(isRepeatable(url, params)).toBe(repeats);
});
