import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'HeDanDetails',
    params: { id: 710001 },
    from: '/b/collaorder/query',
    changed: { salaryComment: '9000' },
    press: ['更多', '编辑', '确认', '确认'],
    to: '/b/collaorder/update',
    sent: { salaryComment: '9000' },
  },
  {
    route: 'HeDanDetails',
    params: { id: 710001 },
    from: '/b/collaorder/query',
    changed: { orderState: 0 },
    mustBeShown: true,
    press: ['更多', '开启合单'],
    to: '/b/collaorder/updateState',
    sent: { orderState: 1 },
  },
  {
    route: 'AlliancesInfos',
    from: '/b/collaorderunion/queryDetail',
    changed: { convention: '另一部手机上写的公约' },
    press: ['保存资料'],
    to: '/b/collaorderunion/update',
    sent: { convention: '另一部手机上写的公约' },
  },
  {
    route: 'AlliancesInfos',
    from: '/b/collaOrderUnionMemberRel/queryPageList',
    changed: { dataList: [] },
    press: ['踢出', '确定'],
    to: '/b/collaOrderUnionMemberRel/delete',
  },
]);
