import { keepColleaguesValues } from './colleagues';

const student = '/b/coursestudentclue/follow/query';
const course = '/b/courseinfo/queryDetail';
const price = {
  changed: { productDock: { salePrice: 19900, adjustPrice: 1000, marketPrice: 39900 } },
  press: ['我要调价', '确认提交'],
  to: '/b/courseinfo/updatePrice',
  sent: { salePrice: 20900, marketPrice: 39900 },
};

keepColleaguesValues([
  {
    route: 'StudentFollowUpDetails',
    from: student,
    changed: { remark: '同事写的备注' },
    press: ['编辑', '保存'],
    to: '/b/coursestudentclue/follow/update',
    sent: { remark: '同事写的备注' },
  },
  {
    route: 'StudentFollowUpDetails',
    from: student,
    changed: { labels: [{ id: 1, content: '有意向' }] },
    press: ['标签', '完成'],
    to: '/b/coursestudentclue/follow/updateLabels',
    sent: { labels: [{ content: '有意向' }] },
  },
  { route: 'RecordClassDetail', from: course, ...price },
  { route: 'DoubleTeacherClassDetail', from: '/b/cloud/classroom/query', ...price },
  {
    route: 'LiveClassDetail',
    from: course,
    changed: { introduction: '<p>同事写的简介</p>' },
    // The host's editor adds a line.
    press: ['编辑课程简介'],
    to: '/b/courselive/updateLiveCourse',
    sent: { introduction: '<p>同事写的简介</p><p>补充内容</p>' },
  },
  {
    route: 'ReferralSetting',
    from: '/b/courseconfig/query',
    changed: { referralRewardFlag: 1, referralRewardAmount: 8800 },
    press: ['保存'],
    to: '/b/courseconfig/save',
    sent: { referralRewardFlag: 1, referralRewardAmount: 8800 },
  },
]);
