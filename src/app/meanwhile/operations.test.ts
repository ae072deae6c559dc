import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'AddFlight',
    from: '/b/auntworkschedule/query',
    changed: { customerName: '同事改的' },
    press: ['确认档期'],
    to: '/b/auntworkschedule/update',
    sent: { customerName: '同事改的' },
  },
]);
