import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'ClueAdd',
    from: '/b/clue/query',
    changed: { remark: '同事写的备注', dealUserId: 'E1003' },
    press: ['保存'],
    to: '/b/clue/update',
    sent: { remark: '同事写的备注', dealUserId: 'E1003' },
  },
  {
    route: 'ClueLabel',
    from: '/b/clue/query',
    changed: { labList: ['同事的标签'] },
    press: ['完成'],
    to: '/b/clue/updateLab',
    sent: { labList: ['同事的标签'] },
  },
  {
    route: 'ClueDetails',
    from: '/b/clue/query',
    changed: { state: 5 },
    mustBeShown: true,
    press: ['已签约', '已签约'],
    to: '/b/clue/updateState',
  },
]);
