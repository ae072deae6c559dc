import { screen } from '@testing-library/react-native';
import { resources } from '../../simulator/backend/resources';
import { openScreen, tap } from '../../simulator/phone/openScreen';
import type { RouteName } from '../services/navigation/routeGroup';

/** What is pressed to see the control, what changes it, the path of the change, and the control's texts. */
type Case = [RouteName, object, string[], string[], string, RegExp];

test.each<Case>([
  ['HeDanDetails', { id: 710012 }, [], ['关注'], '/b/collaorder/focus', /关注$/],
  [
    'HeDanDetails',
    { id: 710001 },
    ['更多'],
    ['关闭合单', '不需要合单了', '确定关闭'],
    '/b/collaorder/updateState',
    /^..合单$/,
  ],
  ['RecordClassManager', {}, [], ['下架该课程'], '/b/courseinfo/updateDockState', /^课程已.架$/],
  ['AuntDetail', { id: 10002 }, ['更多操作'], ['收藏'], '/b/aunt/updateFollow', /收藏$/],
  [
    'CompanySetting',
    {},
    [],
    ['家政员简历下方联系电话', '分享老师的电话'],
    '/core/systemconfig/shareAuntContact',
    /^(门店|分享老师的)电话$/,
  ],
  [
    'ClientDetail',
    { id: '50002' },
    ['地址簿'],
    ['设为默认'],
    '/b/customeraddress/resetDefault',
    /设为默认$/,
  ],
  [
    'OnlineTrainStudent',
    {},
    [],
    ['已完成', '已失效'],
    '/b/coursestudentclue/updateState',
    /^已(完成|失效)$/,
  ],
  [
    'ContractSetup',
    { organizationType: 1 },
    [],
    ['更多', '删除合同模板', '确定删除'],
    '/b/eleccontract/custom/deleteTpl',
    /^更多$/,
  ],
])(
  '%s %j: a changed control shows it at once, whatever can be read then',
  async (route, params, open, press, path, control) => {
    const backend = await openScreen(route, params as any, {
      os: 'ios',
      answers: {
        async [path](call) {
          const answer = await resources[path]!(call);
          backend.state = 'offline';
          return answer;
        },
      },
    });
    const seen = async () => {
      for (const each of open) await tap(each);
      return screen.getAllByText(control).map((text) => text.props.children);
    };
    const before = await seen();
    for (const each of press) await tap(each);
    expect(backend.requestsTo(path)).toHaveLength(1);
    expect(await seen()).not.toEqual(before);
  },
);
