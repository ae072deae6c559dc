import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'StudentFollowUpDetails',
    from: '/b/coursestudentclue/follow/query',
    changed: { remark: '同事写的备注' },
    press: ['编辑', '保存'],
    to: '/b/coursestudentclue/follow/update',
    sent: { remark: '同事写的备注' },
  },
]);
