/** @jest-environment ./simulator/phone/farAway.js */
import { sendRows } from './changeRows';
import { keepRecords, long } from './keepRecords';

/**
 * Shared by two address forms. `AddressEdit` gets it as odd values, in the second pass alone.
 * `ExamineOrderPostAddress` has it in its sample, so in both passes, and the odd values then
 * replace just `postDetail`: 翠苑小区 goes back first, the 1500 characters of `long` second.
 */
const post = {
  postProvince: '浙江省',
  postCity: '杭州市',
  postPhone: '13800000001',
  postName: '王芳',
};

// A `from` with a leading slash is a path whose answer gets the odd values; otherwise it is the
// route parameter that holds the record, and `readAt` answers with the same one. No entry sets
// `isPart`, so a field left out fails, and a null has to return as null. Lists are replaced whole,
// not merged: `applyShopList` becomes exactly 1 and S1002. Numbers are compared as text, so
// `payType` may return as 99 or as its text. The buttons in `save` are tapped in order, 确认 twice
// for `HeDanDetails`.
keepRecords([
  {
    route: 'ShopDetail',
    from: '/b/shop/queryById',
    odd: { name: long, tel: '0571-8888 8888', address: long, miniWebContactPhone: null },
    to: '/b/shop/update',
  },
  {
    route: 'EmployeeDetail',
    from: '/b/employee/query',
    odd: { name: long, powerGroupId: '999', powerGroupName: '旧岗位', idcard: null },
    to: '/b/employee/update',
  },
  {
    route: 'AddPostAuth',
    from: '/b/powergroup/queryTreeById',
    odd: { name: long, remark: long },
    save: ['确认'],
    to: '/b/powergroup/update',
    // The ids that came must all be sent, in whatever order, and further ones are accepted: with 1
    // and 2 stored, 2, 1, 5 passes and 2, 5 fails. Comparing the plain list would demand the same
    // ids in the same order.
    goesAs: ({ powerIdList }) => ({ powerIdList: expect.arrayContaining(powerIdList) }),
  },
  {
    route: 'AddressEdit',
    from: 'employeeInfo',
    readAt: '/b/employee/query',
    odd: { ...post, postDetail: long },
    to: '/b/employee/updateInfo',
  },
  {
    route: 'ExamineOrderPostAddress',
    from: '/b/employee/query',
    sample: { ...post, postDetail: '翠苑小区' },
    odd: { postDetail: long },
    to: '/b/employee/updateInfo',
  },
  {
    route: 'EditFundSetting',
    from: 'setting',
    odd: { payTypeName: long, payType: 99, applyShopList: ['1', 'S1002'], qrcodeIsOpen: 0 },
    to: '/b/companyacctsetting/update',
  },
  {
    route: 'ModifyBusiness',
    from: 'businessInfo',
    readAt: '/b/mofcom/getBusinessInfo',
    odd: { companyName: long, email: 'a'.repeat(80) + '@b.cn' },
    to: '/b/mofcom/saveBusinessInfo',
  },
  {
    route: 'InviteSetting',
    from: '/b/globalconfig/query',
    odd: { auntInviteToggle: 1, auntInviteReward: 12300 },
    to: '/b/globalconfig/update',
  },
  {
    route: 'ReferralSetting',
    from: '/b/courseconfig/query',
    odd: { referralRewardFlag: 0, referralRewardAmount: 12300 },
    to: '/b/courseconfig/save',
  },
  {
    route: 'RecordClassPrice',
    from: '/b/courseinfo/queryDetail',
    sample: { productDock: null },
    odd: { salePrice: 19955, marketPrice: 29999 },
    save: ['确认提交'],
    to: '/b/courseinfo/updatePrice',
  },
  {
    route: 'StudentFollowUpAdd',
    from: 'student',
    readAt: '/b/coursestudentclue/follow/query',
    odd: { source: '旧来源', courseName: '旧课程,月嫂', remark: long, studentName: long },
    to: '/b/coursestudentclue/follow/update',
  },
  {
    route: 'AlliancesInfos',
    from: '/b/collaorderunion/queryDetail',
    odd: { unionName: long, convention: long, headImgUrl: 'https://example.com/旧.png' },
    save: ['保存资料'],
    to: '/b/collaorderunion/update',
  },
  {
    route: 'HeDanDetails',
    params: { id: 710001 },
    from: '/b/collaorder/query',
    odd: {
      ...{ orderType: 99, orderTypeComment: '旧类型', jobRequirements: long },
      ...{ workDate: '2020-01-01', salaryDesc: '99', salaryComment: '旧薪资' },
    },
    way: ['更多', '编辑'],
    save: ['确认', '确认'],
    to: '/b/collaorder/update',
  },
  {
    route: 'VideoInterviewRecordInfo',
    from: '/b/trtcinterview/queryTrtcInterviewDetail',
    odd: { remark: long, auntId: '10001', auntName: '王芳' },
    others: { 客户: ['修改', /^董先生/, '确定'], 家政员: ['添加', /^张丽萍/] },
    to: '/b/trtcinterview/updateTrtcInterview',
  },
  {
    route: 'MicrositeSetting',
    from: '/b/shoptemplate/query',
    sample: { allAdvantageList: ['诚信', '专业'], advantageList: ['专业'] },
    odd: { themeColor: '#000000', bannerList: [{ url: 'https://example.com/旧.png' }] },
    save: ['保存，并进入下一步'],
    others: { 主题色: [/^主题色/, '喜庆红'], 公司资质: ['诚信'] },
    to: '/b/shoptemplate/setting',
  },
  {
    route: 'MicrositeModuleSettingDetail',
    from: 'data',
    readAt: '/b/shoptemplate/query',
    odd: { auntModuleRule: 2, auntModuleIdList: ['10004'], comment: 2 },
    save: ['保存，并进入下一步'],
    others: { 推荐: ['优秀推荐模块'], 评价: ['评价模块'], 知识: ['知识模块'] },
    to: '/b/shoptemplate/secondSetting',
  },
  {
    route: 'MicrositeSettingShopDetail',
    from: '/b/shop/queryPicInfo',
    odd: { introduction: long, serviceGuarList: ['旧保障'] },
    save: ['保存预览网站'],
    to: '/b/shop/updateShopAndMedia',
    unsent: { 公司地址: 'leads to the shop itself', 公司电话: 'leads to the shop itself' },
  },
  {
    route: 'ArticleEdit',
    from: '/b/article/queryDetailWithLogin',
    odd: { title: long, content: '<p class="旧">旧<o:p></o:p><br></p>' },
    save: ['预览并保存'],
    to: '/b/article/updateArticle',
  },
  {
    route: 'LiveClassEdit',
    from: 'introduction',
    readAt: '/b/courseinfo/queryDetail',
    // The parameter is a bare text, while the path is read for a record with fields, so the text
    // is wrapped under its field name.
    readAs: (introduction) => ({ introduction }),
    odd: '<p class="旧">旧<o:p></o:p><br></p>',
    to: '/b/courselive/updateLiveCourse',
    unsent: { 课程简介: 'is a page of the web, which no test can type into' },
    // A bare text has no fields to expect, so `saveUntouched` starts from an empty object. Without
    // this line whatever is sent would be compared with itself, and a lost or altered introduction
    // would pass.
    goesAs: (introduction) => ({ introduction }),
  },
]);

// These entries have no `from` and no `odd`, as there is no stored record to give back. Each
// `unsent` reason completes a sentence that begins with the row's name. `StudentFollowUp` ends at
// a list query, so what goes out there is a filter.
sendRows([
  { route: 'CreatingAlliances', save: ['确认创建'], to: '/b/collaorderunion/add', isEmpty: true },
  { route: 'Feedback', save: ['提交'], to: '/b/feedback/add', isEmpty: true },
  {
    route: 'Withdrawal',
    save: ['立即提现'],
    to: '/b/acct/alipayPlatformWithdraw',
    // The code that was sent to the administrator is another each time.
    answers: { '/b/acct/alipayPlatformWithdraw': () => null },
    unsent: { 收款账号: 'is entered on a page of its own' },
    isEmpty: true,
  },
  {
    ...{ route: 'StudentFollowUp', way: ['筛选'], save: ['确定'] },
    to: '/b/coursestudentclue/follow/queryPageList',
  },
]);
