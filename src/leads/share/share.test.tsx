/*
 * Checks sharing from both ends: first the pure functions that cut, clean and assemble the texts,
 * then whole shares from the details page on a simulated phone. The page tests replace single
 * backend answers, tap through the sheet and compare what reached the native share calls, the
 * backend and the toasts. Several of them fail one request on purpose, to show which failures stop
 * a share and which are merely told beside it.
 */
import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, shown, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { appConfig } from '../../config/appConfig';
import { settings } from '../../config/settings';
import { viewStyle } from '../../look/viewStyle';
import { buildClueShareText, buildClueSharePicture, splitShareLine } from './shareTexts';
import { withoutDoor } from '../../shared/address/withoutDoor';

test('a long line goes on in lines of twenty, its rest at the right', () => {
  const text = '字'.repeat(45);
  // The rest of 5 characters is preceded by 5 spaces, hence the length 10.
  expect(splitShareLine(text).map((line) => line.length)).toEqual([20, 20, 10]);
  expect(splitShareLine(text)[2]).toMatch(/^ {5}字{5}$/);
  // Exactly 40 characters fill two lines; no empty third one may follow.
  expect(splitShareLine('字'.repeat(40))).toHaveLength(2);
});

// Pairs of a full address and what may be told of it: street, estate and street number stay, while
// building, unit and room go. Plain numbers are the hard cases: "文三路 478" keeps its number, but of
// "文三路 478 1203" the second one is taken for the room.
test.each([
  ['文三路 5号', '文三路 5号'],
  ['解放东路 29 号8 幢 1004 室', '解放东路 29 号'],
  ['翠苑三区三单元', '翠苑三区'],
  ['文三路5-7号3-2-401室', '文三路5-7号'],
  ['金色家园A座1201', '金色家园'],
  ['金色家园3-2-101', '金色家园'],
  ['金色家园3-101', '金色家园'],
  ['文三路5号1204', '文三路5号'],
  ['世纪花园7号-502', '世纪花园7号'],
  ['和平小区5#302', '和平小区'],
  ['中海国际 1203', '中海国际'],
  ['阳光花园A502', '阳光花园'],
  ['文三路 478', '文三路 478'],
  ['文三路 478 1203', '文三路 478'],
  ['望京SOHO T3 2305', '望京SOHO T3'],
  ['翠苑四区12 301', '翠苑四区12'],
  ['怡景花园第5栋', '怡景花园'],
  ['阳光花园 139 0000 0026', '阳光花园'],
])('of the address "%s" a share tells "%s"', (address, told) => {
  expect(withoutDoor(address)).toBe(told);
});

test('only what is known is told, and nobody who is not meant to be', () => {
  // The data are incomplete on purpose: `homeRequire` is the text 'null', both ranges lack their
  // upper end, and `customerParam` is null.
  const lead = {
    id: 1,
    customerName: '李女士',
    customerPhone: '13900000001',
    city: '杭州市',
    productList: [
      { id: 1, name: '月嫂' },
      { id: 2, name: '育儿嫂' },
    ],
    requireParam: { homeRequire: 'null', ageFloor: 30, workingLifeFloor: '3' },
    customerParam: null,
  };
  const employee = { name: '周倩', phone: '13700000001', shopName: '滨江店' };
  // No line on experience appears here, because the picture asks for the upper bound of the years
  // and this lead has just the lower one. The employee is told by the first character of the name,
  // 周, with 老师 after it.
  expect(buildClueSharePicture(lead, employee)).toEqual([
    '【客户需求】: 月嫂 | 育儿嫂',
    '【上班时间】: 均可',
    '【客户地址】: 杭州市',
    '【年龄要求】: 30-岁',
    '【联系电话】: 13700000001,周老师',
  ]);
  // The text goes by the lower bound instead, so the same lead now has the line "3-年". The empty
  // last element comes from the line break that ends the text.
  expect(buildClueShareText(lead, employee).split('\n')).toEqual([
    '【客户需求】: 月嫂 | 育儿嫂',
    '【上班时间】: 均可',
    '【客户地址】: 杭州市',
    '【年龄要求】: 30-岁',
    '【经验要求】: 3-年',
    '【联系电话】: 13700000001,滨江店家政员',
    '',
  ]);
});

// Phone numbers must go in many spellings: with dots, hyphens, spaces, a country code, full-width
// digits or an area code in brackets. Dates, wages, floor areas and counts of rooms look similar
// and must stay.
test.each([
  ['老公13900000026', '老公'],
  ['13900000026微信同号', '微信同号'],
  ['老公139.0000.0026，2027.01.05', '老公，2027.01.05'],
  ['家里+86 139-0000-0026或（0571）8888 6666', '家里或'],
  ['请打１３９０００００026，有两个宝宝需要照顾', '请打，有两个宝宝需要照顾'],
  ['1390 571 1234或13905 711234', '或'],
  ['李女士，2幢2004室，两个宝宝', '两个宝宝'],
  ['住世纪花园3-2-101，三室两厅', '住世纪花园，三室两厅'],
  ['预产期20270105', '预产期20270105'],
  ['预算8000-10000', '预算8000-10000'],
  ['13000-15000 6', '13000-15000 6'],
  ['二楼不用打扫', '二楼不用打扫'],
  ['120平3室2卫，有猫', '120平3室2卫，有猫'],
  ['502室，月薪5020', '月薪5020'],
  ['3-2-101室，有猫', '有猫'],
])('of the remark "%s" a share tells "%s"', (remark, told) => {
  // These facts apply to all rows. The house number 502 therefore takes "502室" out of a remark,
  // but must not touch the 5020 of a wage.
  const names = { customerName: '李女士', houseNumber: '502' };
  const lead = { id: 1, remark, ...names, address: '世纪花园3-2-101' };
  expect(buildClueShareText(lead)).toContain(`【备    注】: ${told}\n`);
  expect(buildClueSharePicture(lead)).toContain(`【备   注】: ${told}`);
});

test('experience and wage read as the form offers them', () => {
  // The upper ends are choices of the form, not plain limits: '40' reads as "and more", and 左右 as
  // "about", so 5 and 6000 become "5年以上" and "6000左右".
  const requireParam = { workingLifeFloor: '5', workingLifeCeil: '40', salaryFloor: '6000' };
  const text = buildClueShareText({ id: 1, requireParam: { ...requireParam, salaryCeil: '左右' } });
  expect(text).toContain('【经验要求】: 5年以上\n【薪资标准】: 6000左右\n');
});

test('a card goes to a chat and is noted; a new lead moves on and stands in the column', async () => {
  appConfig.ampNewUserName = 'gh_column';
  const backend = await openScreen(
    'ClueDetails',
    { clueId: 20002 },
    {
      answers: {
        '/b/clue/query': () => ({ id: 20002, state: 1, productList: [] }),
        '/b/shop/query': () => ({ id: 1, name: '滨江店' }),
        '/cor/crmpackinforel/query': () => ({ applicationId: settings.packages.default }),
      },
    },
  );
  await tap('分享');
  await tap('微信好友');
  // The question about the preview comes after a delay, so time has to pass before it can be
  // tapped.
  await after(3000);
  // The lead was loaded with state 1, which is waiting; the share moves it to 3 and shows that it
  // did so once.
  expect(backend.bodiesTo('/b/clue/updateState')).toEqual([{ id: 20002, state: 3 }]);
  expect(backend.bodiesTo('/b/clue/updateRecruitFlag')).toEqual([{ id: 20002, recruitFlag: 1 }]);
  // 600 is the height that the card asks for when its picture is composed.
  expect(backend.bodiesTo('/core/oss/watermark')[0]).toMatchObject({ bgCrop: { h: 600 } });
  expect(phone.callsOf('extra.shareSP')).toHaveLength(1);
  expect(backend.bodiesTo('/b/clue/createFollow')).toMatchObject([{ content: '分享到了微信' }]);
  await tap('预览');
  expect(shown().name).toBe('wantedCol');
  expect(toasts()).not.toContain('修改失败,请稍后重试');
});

test('a lead that could not be published is shared without an invitation to see it', async () => {
  const answers = {
    '/b/clue/updateRecruitFlag': () => {
      throw new ApiFailure('系统繁忙');
    },
  };
  await openScreen('ClueDetails', { clueId: 20002 }, { answers });
  await tap('分享');
  await tap('微信好友');
  await after(3000);
  // The card still goes out although publishing failed; what is missing is the question, and the
  // failure is the last toast.
  expect(phone.callsOf('extra.shareSP')).toHaveLength(1);
  expect(screen.queryByText('预览')).toBeNull();
  expect(toasts().at(-1)).toBe('添加招聘栏失败,请稍后重试');
});

test('an app of the company without a logo hands on no picture', async () => {
  const answers = {
    '/b/shop/query': () => ({ id: 1, name: '滨江店' }),
    '/cor/crmpackinforel/query': () => ({ applicationId: 'com.example.shop' }),
  };
  await openScreen('ClueDetails', { clueId: 20002 }, { answers, package: 'default' });
  await tap('分享');
  await tap('微信好友');
  // The hook passes no image for a shop without a logo; the default picture is filled in on the
  // way to the native call.
  expect(phone.callsOf('extra.share')).toMatchObject([
    [{ title: '新单发布！', image: viewStyle.defaultHeader.defaultShop }],
  ]);
});

test('a lead that a colleague has signed meanwhile stays signed', async () => {
  // The answer reads this variable at each request. Set to 5 after the page has opened, it leaves
  // the page with an outdated state 1, and the second query finds the lead signed.
  let state = 1;
  const answers = { '/b/clue/query': () => ({ id: 20002, state }) };
  const backend = await openScreen('ClueDetails', { clueId: 20002 }, { answers });
  state = 5;
  await tap('分享');
  await tap('分享客户线索到微信');
  expect(phone.callsOf('extra.shareText')).toHaveLength(1);
  expect(backend.bodiesTo('/b/clue/updateState')).toEqual([]);
});

test('a share names whom to call, or does not go out', async () => {
  const path = '/b/employee/query';
  const fail = () => {
    throw new ApiFailure('系统繁忙');
  };
  const backend = await openScreen('ClueDetails', { clueId: 20002 }, { answers: { [path]: fail } });
  await tap('分享');
  await tap('分享客户线索到微信');
  expect(phone.callsOf('extra.shareText')).toEqual([]);
  expect(toasts().at(-1)).toBe('查询联系电话失败，请稍后重试');
  // The same page tries again with a working answer. The employee that failed to load at opening
  // is asked for anew at the share, so the page need not be reopened.
  backend.answers[path] = () => ({ name: '周倩', phone: '13700000001', shopName: '滨江店' });
  await tap('分享');
  await tap('分享客户线索到微信');
  const [[{ text }]] = phone.callsOf('extra.shareText') as [[{ text: string }]];
  expect(text).toContain('【联系电话】: 13700000001,滨江店家政员');
});
