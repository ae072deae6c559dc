/*
 * Runs the screen of one contract against the simulated back end: its money, its change of worker,
 * its states, its electronic documents, and what happens on leaving or returning. Most tests start
 * with `open`, which replaces single answers by path; deleting such an answer later brings the
 * simulator's own back. Some tests act as a colleague by calling the back end directly with `ask`,
 * so that the app can learn of the change only by loading again. `shown` and `routes` tell where
 * the user has ended up, `toasts` what was said on the way.
 */
import { screen } from '@testing-library/react-native';
import { ask } from '../../../simulator/backend/askBackend';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  toasts,
  type,
  type OpenOptions,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { set } from '../../services/request/request';
import type { ContractCostDetail } from '../records';

const ID = 30001;
const VALID = '/b/eleccontract/signValid';
/**
 * Makes a handler that fails as the back end does when it refuses, with `message` as the reason;
 * an empty one stands for a refusal without a reason.
 */
const refuse = (message: string) => () => {
  throw new ApiFailure(message);
};
/**
 * A worker nobody has rated yet: `auntCommentVo` is null. The test of ratings fills it in for the
 * other case.
 */
const worker = {
  type: 6,
  name: '朱海燕',
  userId: '10013',
  contractAssignAuntId: 49001,
  auntCommentVo: null,
};
/**
 * `callback` is taken out of the options because it belongs to the route's params; all other
 * options go on to `openScreen`.
 */
async function open(
  answers: OpenOptions['answers'] = {},
  { callback, ...options }: OpenOptions & { callback?: () => void } = {},
) {
  const backend = await openScreen('ContractDetail', { id: ID, callback }, { answers, ...options });
  // The titles of the tabs come last.
  await after(300);
  return backend;
}
/**
 * These actions lie behind a menu on the second tab, so the tab has to be opened first.
 */
const more = async (action: string) => {
  await tap('换人/收支');
  await tap('更多');
  await tap(action);
};

test('money for a worker who was replaced is booked to her', async () => {
  const backend = await open();
  await tap('换人/收支');
  await tap('向家政员支出');
  await tap('朱海燕');
  await tap('请选择账户');
  await tap('微信');
  await type('请输入金额', '88');
  await tap('确定');
  // Her user id is read from the back end, so the test compares the booking with the stored record
  // of the same worker.
  const [replaced] = await ask(backend, '/b/contract/costDetailList', { id: ID }).then(
    (parties: ContractCostDetail[]) => parties.filter(({ name }) => name === '朱海燕'),
  );
  // Amounts are typed in yuan and sent in hundredths: 88 becomes 8800. `sceneNo` names her
  // assignment, which tells her from the present worker.
  expect(backend.bodiesTo('/b/shopbookkeep/add')).toMatchObject([
    {
      bizNo: ID,
      bizType: 2,
      inOutType: 2,
      userType: 6,
      sceneNo: '49001',
      amount: 8800,
      userId: replaced!.userId,
    },
  ]);
  screen.getByText('向阿姨(朱海燕)支出注册费');
});

// Drafts are kept by person and direction: 6500 for one worker must not turn up for the other or
// for the customer, and must outlast the 5000 typed after it.
test('a receipt that was not booked is kept for its own person and direction only', async () => {
  await open();
  const begin = async (...taps: string[]) => {
    await tap('换人/收支');
    for (const text of taps) await tap(text);
    return screen.getByPlaceholderText('请输入金额').props.value;
  };
  await begin('向家政员支出', '朱海燕');
  await type('请输入金额', '6500');
  await tap('取消');
  expect(await begin('向家政员支出', '朱海燕')).toBe('6500');
  await tap('取消');
  expect(await begin('向家政员支出', '张丽萍')).toBe('');
  await type('请输入金额', '5000');
  await tap('取消');
  expect(await begin('向客户收钱')).toBe('');
  await tap('取消');
  expect(await begin('向家政员支出', '朱海燕')).toBe('6500');
});

test("a service ends with the present worker's, whoever served before", async () => {
  const backend = await open();
  const workers = async () => {
    const parties: ContractCostDetail[] = await ask(backend, '/b/contract/costDetailList', {
      id: ID,
    });
    return parties.filter(({ type }) => type === 6).map(({ expireTime }) => expireTime);
  };
  const ends = await workers();
  await tap('换人/收支');
  await tap('更改合同状态');
  await tap('完成服务');
  const day = timeTool.YYYY_MM_DD(ends[1]);
  // Guards the test itself: if both workers ended on the same day, the right date could appear for
  // the wrong reason.
  expect(timeTool.YYYY_MM_DD(ends[0])).not.toBe(day);
  screen.getByText(day);
  await tap('确定');
  await after(1000);
  expect(backend.bodiesTo('/b/contract/updateState')).toMatchObject([
    { downTime: `${day} 23:59:59` },
  ]);
  // Only the present worker's end moves, to the last second of the day in local time; the end of
  // the one before her stays.
  expect(await workers()).toEqual([ends[0], new Date(`${day}T23:59:59`).getTime()]);
});

test('a kind that comes as a text is that of a customer too', async () => {
  // The kinds come as '0' here. Unlike the number 0 this text counts as true, so a bare truth test
  // or a strict comparison with 0 would take the contract for another kind.
  await open({
    '/b/contract/query': () => ({
      id: ID,
      contractType: '0',
      isMonthWoman: '0',
      customerName: '张先生',
      source: '小程序',
    }),
  });
  screen.getByText('张先生(小程序)');
  await tap('换人/收支');
  expect(screen.queryByText(/合同金额/)).toBeNull();
});

// Without a reason the message must end after the first part, with no comma left over.
test.each([
  ['系统繁忙', '获取合同信息失败，系统繁忙'],
  ['', '获取合同信息失败'],
])(
  'a contract that could not be loaded offers nothing but to load it again: %j',
  async (why, text) => {
    const backend = await open({ '/b/contract/query': refuse(why) });
    expect(toasts()).toContain(text);
    expect(screen.queryByText('签署远程电子合同')).toBeNull();
    // From here the simulator's own answer holds again, so the reload succeeds.
    delete backend.answers['/b/contract/query'];
    await tap('刷新');
    screen.getByText(`(合同编号: ${ID})`);
  },
);

test('without a network each failure says only what has failed', async () => {
  await openScreen('ContractDetail', { id: ID }, { state: 'offline' });
  // The texts end without a reason; the lack of a network is not added to each.
  expect(toasts()).toEqual(expect.arrayContaining(['获取合同信息失败', '获取合同收支信息失败']));
});

test('another contract starts the screen anew; leaving tells the opener, a deletion does not', async () => {
  const callback = jest.fn();
  const options: Parameters<typeof open>[1] = { callback, below: ['Login'] };
  const backend = await open({}, options);
  await tap('换人/收支');
  await tap('换人');
  // The first step back only closes the choice of another worker, so the opener must not hear of
  // it yet.
  await after(500, () => void pressBack());
  expect(callback).not.toHaveBeenCalled();
  expect(shown().name).toBe('ContractDetail');
  await after(500, () => void pressBack());
  expect(callback.mock.calls).toEqual([[expect.objectContaining({ id: ID })]]);
  expect(routes()).toEqual(['Login']);

  await open({}, { ...options, backend });
  // The same screen is already open with another id. That `Login` alone remains at the end shows
  // that the second contract took the place of the first and was not laid on top.
  await after(500, () => pageTool.navigate(navigationRef, 'ContractDetail', { id: 30002 }));
  screen.getByText('(合同编号: 30002)');
  await tap('更多操作');
  await tap('删除合同');
  await tap('确定');
  await after(1000);
  expect(backend.bodiesTo('/b/contract/delete')).toEqual([{ id: 30002 }]);
  expect(toasts().at(-1)).toBe('删除成功');
  expect(routes()).toEqual(['Login']);
  // Still the one call from the first leaving: neither the switch of contracts nor the deletion
  // has added another.
  expect(callback).toHaveBeenCalledTimes(1);
});

test('who comes back to a contract that a colleague has deleted is told so', async () => {
  const backend = await open();
  await tap('换人/收支');
  await tap('换人');
  await ask(backend, '/b/contract/delete', { id: ID });
  // Several loads fail at the return for the same reason, yet exactly one message may appear.
  await after(5000, () => void pressBack());
  // One reason is told once, whatever asks first.
  expect(toasts()).toEqual([expect.stringMatching(/^获取合同.*合同不存在$/)]);
});

test('money that a colleague has booked stands on the contract at the return', async () => {
  const backend = await open();
  await tap('换人/收支');
  await tap('换人');
  // Booked behind the app's back: 7700 hundredths must show as +77 once the user returns.
  await ask(backend, '/b/shopbookkeep/add', {
    ...{ bizNo: ID, bizType: 2, userType: 1, inOutType: 1, payType: 2, amount: 7700 },
  });
  await after(500, () => void pressBack());
  screen.getByText('+77');
});

test('a contract that was deleted is no longer among those of its lead', async () => {
  await openScreen('ClueDetails', { clueId: 20002 });
  await tap(/^合同记录/);
  await tap(/^合同编号：30001/);
  await after(300);
  await tap('更多操作');
  await tap('删除合同');
  await tap('确定');
  await after(2000);
  expect(shown().name).toBe('ClueDetails');
  screen.getByText('暂无合同记录');
});

// Both answers about real signatures are tried, since neither may open anything after the screen
// is gone.
test.each([
  ['修改合同', '/b/eleccontract/containRealSign', false],
  ['修改合同', '/b/eleccontract/containRealSign', true],
  ['签署远程电子合同', VALID, { state: 0, description: '电子合同份数不足' }],
])(
  '%s: an answer that comes after the screen was left opens nothing',
  async (title, path, answer) => {
    const backend = await open({}, { below: ['Login'] });
    // Set only after the opening, so the screen has loaded as usual. The answer takes three
    // seconds and the user leaves long before, with `Login` below to go back to.
    backend.answers[path] = () => new Promise((resolve) => setTimeout(() => resolve(answer), 3000));
    await tap(screen.getAllByText(title).at(-1)!);
    await after(500, () => void pressBack());
    await after(3000);
    expect(routes()).toEqual(['Login']);
    expect(screen.queryByText('提示')).toBeNull();
  },
);

/**
 * The two notices for a document begun under one seal while the other is now in force.
 */
const COMPANY_NOW = /原签署流程为门店印章，现改为公司授权印章/;
const SHOP_NOW = /原签署流程为公司授权印章，现改为门店印章/;

// Each row gives the fields that differ from `entry`, the seal in force (1 the company's, 2 the
// shop's) and what a tap leads to: a text names the screen, a pattern the notice. A notice is due
// when `configType` and the seal differ, as with 2 under 1. A finished document opens in spite of
// that, unless the shop's signature is lacking; so does the one with `dockCompany` 99.
test.each([
  ['one being written', { contractSignStatus: 0, configType: 2 }, 1, 'Webview'],
  ['a plain one', { dockCompany: 99, configType: 2 }, 1, 'ElectronicCustomContractDetail'],
  ['one without the shop', { companySigned: 0, configType: 1 }, 1, 'SignRealNameContact'],
  ['one under the seal of now', { configType: 2 }, 2, 'ElectronicCustomContractDetail'],
  ['a finished one', { contractSignStatus: 1 }, 2, 'ElectronicCustomContractDetail'],
  ['a finished one that lacks the shop', { contractSignStatus: 1, companySigned: 0 }, 2, SHOP_NOW],
  ['one begun by the shop', { configType: 2 }, 1, COMPANY_NOW],
  ['one begun by the company', { configType: 1 }, 2, SHOP_NOW],
])('electronic contracts: %s', async (_case, fields, linkPage, expected) => {
  const entry = {
    lqContractId: '70001',
    contractId: ID,
    contractName: '保姆合同',
    contractSignStatus: 2,
    dockCompany: 3,
    companySigned: 1,
    configType: 1,
    ...fields,
  };
  await open({
    [VALID]: () => ({ state: 1, linkPage }),
    '/b/eleccontract/queryElecContractPageList': () => ({ dataList: [entry], totalCount: 1 }),
  });
  await tap('保姆合同');
  if (typeof expected === 'string') expect(shown().name).toBe(expected);
  else screen.getByText(expected);
});

test('whose seal is used is asked again where that was lost, and why nothing can be signed is told', async () => {
  const backend = await open({ [VALID]: refuse('网络异常') });
  const document = /家政服务合同（通用版）/;
  await tap(screen.getAllByText(document)[0]!);
  // One message from the opening and one from the tap: the lost answer is asked for again, and the
  // document stays shut while the seal is unknown.
  expect(toasts()).toEqual(['网络异常', '网络异常']);
  expect(shown().name).toBe('ContractDetail');
  backend.answers[VALID] = () => ({
    state: 0,
    description: '电子合同份数不足',
    showSetting: 1,
    linkPage: 2,
  });
  await tap('签署远程电子合同');
  screen.getByText('电子合同份数不足');
  await tap('去设置');
  // `linkPage` 2 is handed on as `organizationType`, so the settings open for the shop's own seal.
  expect(shown()).toMatchObject({ name: 'ContractSetup', params: { organizationType: 2 } });
});

test('who has changed the seal in the settings signs on under the new one', async () => {
  const entry = {
    contractName: '保姆合同',
    contractSignStatus: 2,
    companySigned: 1,
    configType: 2,
  };
  // Read anew by the handler at each request, so changing it below changes the next answer.
  let linkPage = 1;
  await open({
    [VALID]: () => ({ state: 0, description: '请先设置印章', showSetting: 1, linkPage }),
    '/b/eleccontract/queryElecContractPageList': () => ({ dataList: [entry], totalCount: 1 }),
  });
  await tap('签署远程电子合同');
  await tap('去设置');
  linkPage = 2;
  // Sent through the app's own `set`, as the settings screen would do it, and not behind the app's
  // back. Whether the request succeeds doesn't matter here, hence the empty `catch`.
  await after(500, () => set('/b/eleccontract/updateSeal', {}).catch(() => {}));
  await after(500, () => void pressBack());
  await tap('保姆合同');
  // The document was begun with `configType` 2. Under the former seal, 1, the notice would have
  // come; that it opens shows that the new seal is known.
  expect(shown().name).toBe('ElectronicCustomContractDetail');
});

test("the checks of a replaced worker's credit go with her", async () => {
  let auntIdcard = 'A';
  await open({
    '/b/contract/query': () => ({ id: ID, auntIdcard }),
    '/b/report/queryCreditByIdCard': ({ body }) => {
      // The check of the second worker fails, so nothing arrives that could overwrite the first
      // one's result; it has to be dropped by itself.
      if (body.idCard !== 'A') throw new ApiFailure('系统繁忙');
      // The second item has no `commonBo`, which the screen must bear.
      return { apiBillPoList: [{ itemId: 4, commonBo: { checkResult: 1 } }, { itemId: 7 }] };
    },
  });
  screen.getByText('不良记录');
  auntIdcard = 'B';
  await tap('换人/收支');
  await tap('换人');
  await after(500, () => void pressBack());
  expect(screen.queryByText('不良记录')).toBeNull();
});

test('a customer is invited to rate a worker; a rated one shows how', async () => {
  const SIGNATURE = '/b/auntcomment/getCommentInvitationSignature';
  const costs = '/b/contract/costDetailList';
  const backend = await open({ [SIGNATURE]: refuse('系统繁忙'), [costs]: () => [worker] });
  await more('邀请客户评价');
  screen.getByText('评价模版简单版（朱海燕）');
  await tap('微信');
  expect(toasts().at(-1)).toBe('系统繁忙');
  delete backend.answers[SIGNATURE];
  await more('邀请客户评价');
  await tap('微信');
  // The refused attempt and the next one ask for the same worker, by her user id.
  expect(backend.bodiesTo(SIGNATURE)).toEqual([{ id: '10013' }, { id: '10013' }]);
  // The invitation gives only her surname: 朱海燕 becomes 朱家政员.
  expect(JSON.stringify(phone.calls)).toContain('请您对朱家政员做一下评价吧～');

  // Once rated, the same action opens the rating on a web page, with id and type taken from
  // `auntCommentVo`.
  await open({ [costs]: () => [{ ...worker, auntCommentVo: { id: 5, commentType: 1 } }] });
  await more('邀请客户评价');
  expect(shown()).toMatchObject({
    name: 'Webview',
    params: { url: expect.stringContaining('id=5&type=1') },
  });
});

test('a signature that could not be kept with the lead goes out again, and one that was not given is not kept', async () => {
  const backend = await open({ '/b/clue/createFollow': refuse('保存失败') }, { os: 'ios' });
  await more('添加客户手写签名');
  const { params } = shown() as { params: { callback: (address: string) => void } };
  // Stands in for the signing screen, which hands over the address of the picture through its
  // `callback` param.
  await after(500, () => params.callback('https://files.example/sign.png'));
  expect(backend.bodiesTo('/b/clue/createFollow')).toMatchObject([
    { content: '添加客户手写签名', picUrlList: ['https://files.example/sign.png'] },
  ]);
  await after(500, () => void pressBack());
  delete backend.answers['/b/clue/createFollow'];
  // A refusal says for certain that nothing was kept; after a lost answer the text may only say
  // that this is possible.
  screen.getByText('保存失败\n客户签名没有保存，取消后需要客户重新签名');
  backend.state = 'lost';
  await tap('重新保存');
  screen.getByText('网络不好\n客户签名可能没有保存，取消后可能需要客户重新签名');
  backend.state = 'ok';
  await tap('重新保存');
  const [refused, ...tries] = backend.bodiesTo('/b/clue/createFollow');
  // Both further attempts must send the very same body, so the customer need not sign again.
  expect(tries).toEqual([refused, refused]);
  expect(screen.queryByText('提示')).toBeNull();
  expect(screen.queryByText('重新保存')).toBeNull();

  // Here the signature comes as the answer of `extra.openUri`. One without a `value` means that
  // nothing was signed and must send nothing; the next, with an address, sends one request.
  const onHostPage = await open();
  phone.answers['extra.openUri'] = {};
  await more('添加客户手写签名');
  expect(onHostPage.bodiesTo('/b/clue/createFollow')).toEqual([]);
  phone.answers['extra.openUri'] = { value: 'https://files.example/sign.png' };
  await more('添加客户手写签名');
  expect(onHostPage.bodiesTo('/b/clue/createFollow')).toHaveLength(1);
});
