import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'InviteSetting',
    from: '/b/globalconfig/query',
    changed: { auntInviteToggle: 1, auntInviteReward: 12000 },
    press: ['保存'],
    to: '/b/globalconfig/update',
    sent: { auntInviteToggle: 1, auntInviteReward: 12000 },
  },
  {
    route: 'VideoInterviewRecordInfo',
    from: '/b/trtcinterview/queryTrtcInterviewDetail',
    changed: { auntId: 10002, auntName: '张丽萍', remark: '同事写的备注' },
    press: ['保存'],
    to: '/b/trtcinterview/updateTrtcInterview',
    sent: { auntId: 10002, auntName: '张丽萍', remark: '同事写的备注' },
  },
]);
