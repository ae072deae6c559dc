import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'EmployeeDetail',
    params: { employeeInfo: { id: 'E1003', name: '周倩', state: 1 } },
    from: '/b/employee/query',
    changed: { state: 2, remark: '已离职' },
    press: ['保存'],
    to: '/b/employee/update',
    sent: { state: 2, remark: '已离职' },
  },
  {
    route: 'AddPostAuth',
    from: '/b/powergroup/queryTreeById',
    changed: { haveRight: 1, remark: '只看本人' },
    press: ['确认'],
    to: '/b/powergroup/update',
    sent: { haveRight: 1, remark: '只看本人' },
  },
]);
