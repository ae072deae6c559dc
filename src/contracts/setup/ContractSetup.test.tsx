/*
 * Runs the contract settings page against a simulated backend, for the company and for a shop. The
 * tests change the backend's state or replace single answers between taps, then check both the
 * screen and the request bodies. Several imitate events that overlap, such as a colleague's change
 * or a slow answer.
 */
import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  type OpenOptions,
} from '../../../simulator/phone/openScreen';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { isSame } from '../../services/values/isSame';

const SETTINGS = '/core/systemconfig/getShopConfig';
const SHOPS = '/b/shop/queryList4Pinyin';
const GRANT = '/core/systemconfig/updateElecContractTplToggle';
const TEMPLATES = '/b/eleccontract/queryCompanyTemplates';
const NOTICE = '/b/shopContract/updateSendMessageConfig';

/**
 * The values sent as `organizationType`.
 */
const COMPANY = 1;
const SHOP = 2;
/**
 * The caller's options are spread last, so a test can replace the platform as well as add answers.
 */
const open = (organizationType: number, options?: OpenOptions) =>
  openScreen('ContractSetup', { organizationType }, { os: 'ios', ...options });

/**
 * Reads the switches in page order. With both present, index 0 is automatic sealing and index 1
 * the SMS notice.
 */
const switches = () =>
  screen.getAllByRole('switch').map(({ props }) => props.accessibilityState.checked);
const flip = (index: number) => tap(screen.getAllByRole('switch')[index]!);

test('the way of signing changes by the answer, and a failed change leaves it', async () => {
  const backend = await open(COMPANY);
  screen.getByText('公司合同设置');
  backend.state = 'error';
  await tap('实名认证签署(推荐)');
  await tap('普通存档签署');
  screen.getByText('实名认证签署(推荐)');
  backend.state = 'ok';
  await tap('实名认证签署(推荐)');
  await tap('普通存档签署');
  // Index 1 is the second attempt; the first one failed and left the mode as it was.
  expect(backend.bodiesTo('/core/systemconfig/updateShopConfig')[1]).toEqual({
    organizationType: COMPANY,
    signType: 1,
  });
  await tap('我知道了');
  screen.getByText('普通存档签署');
  // The company has no SMS switch, and automatic sealing needs real-name mode, so no switch is
  // left after the change.
  expect(screen.queryAllByRole('switch')).toEqual([]);
});

test('no shop loses the company’s seal because the list of shops was missing', async () => {
  // Fails a single address while the rest of the backend goes on answering.
  const refuse = () => {
    throw new ApiFailure('');
  };
  // The list is refused when the page opens and again on the tap. The page must then stay where it
  // is: choosing from an empty list and saving would take the seal from shops that have it.
  const backend = await open(COMPANY, { answers: { [SHOPS]: refuse } });
  backend.state = 'error';
  await tap('使用公司合同印章/模板的门店');
  expect(toasts()).toContain('获取门店列表失败！');
  expect(shown().name).toBe('ContractSetup');

  backend.state = 'ok';
  backend.answers[SHOPS] = () => ({
    charSet: ['b', 'n'],
    pinyinGroupVoList: [
      { title: 'b', dateList: [{ id: 1, name: '北店', isGrant: 1 }] },
      { title: 'n', dateList: [{ id: 2, name: '南店', isGrant: 0 }] },
    ],
  });
  // 北店 is already granted, so ticking 南店 makes the count on the button 2.
  await tap('使用公司合同印章/模板的门店');
  await tap('南店');
  backend.answers[GRANT] = refuse;
  await tap('确定(2)');
  // Without the override the backend gives its usual answer again. The retry must send the same
  // list as the refused attempt, which is why two equal bodies are expected.
  delete backend.answers[GRANT];
  await tap('重新保存');
  const shopInfoList = [
    { shopId: 1, value: 1, name: '北店' },
    { shopId: 2, value: 1, name: '南店' },
  ];
  expect(backend.bodiesTo(GRANT)).toEqual([{ shopInfoList }, { shopInfoList }]);
});

test('shops to which a colleague lends the seal keep it', async () => {
  // Four shops, of which the given ones have the seal: `answerWith(1, 2)` marks 1 and 2 with
  // `isGrant` 1 and leaves 3 and 4 at 0.
  const answerWith = (...granted: number[]) => ({
    pinyinGroupVoList: [
      { dateList: [1, 2, 3, 4].map((id) => ({ id, isGrant: granted.includes(id) ? 1 : 0 })) },
    ],
  });
  const backend = await open(COMPANY, { answers: { [SHOPS]: () => answerWith(1) } });
  backend.answers[SHOPS] = () => answerWith(1, 2);
  await tap('使用公司合同印章/模板的门店');
  // The chooser opened with 1 and 2 granted; unticking the first leaves 2.
  await tap(screen.getAllByRole('checkbox')[0]!);
  // A colleague grants shop 3 while the chooser is open. The saved list must be 2 and 3: 1 was
  // removed here, 2 was kept, and 3 was added elsewhere.
  backend.answers[SHOPS] = () => answerWith(1, 2, 3);
  await tap('确定(1)');
  const [{ shopInfoList }] = backend.bodiesTo(GRANT);
  expect(shopInfoList.map(({ shopId }: { shopId: number }) => shopId)).toEqual([2, 3]);
});

test('sealing without asking is granted and taken back on pages of their own', async () => {
  // The settings answer reads this variable at each request, so changing it imitates consent given
  // on the hosted page.
  let autoSign = 0;
  const answers = { [SETTINGS]: () => ({ signType: 2, realSealImage: 'seal', autoSign }) };
  const backend = await open(COMPANY, { answers });
  await flip(0);
  // This first dialog closes without asking for authorisation; the second flip leads on to the
  // page.
  await tap('我知道了');
  expect(backend.requestsTo('/b/shopContract/signAuth')).toHaveLength(0);
  await flip(0);
  await tap('开启授权');
  expect(shown().name).toBe('ContractAutoSignStep');
  // Set before going back, because the page must learn of the consent by asking for its settings
  // again.
  autoSign = 1;
  await tap(screen.getAllByLabelText(/返回|back/i).at(-1)!);
  expect(switches()).toEqual([true]);
  await flip(0);
  await tap('确认关闭授权');
  expect(shown().name).toBe('ContractCancelAuthorization');
});

test('a shop switches its SMS notice; under the company’s seal it can change nothing else', async () => {
  const answers = {
    // `signNotice` comes as a string here, and the switch must still count it as on.
    [SETTINGS]: () => ({ signType: 2, realSealImage: 'seal', signNotice: '1', isGrant: 1 }),
  };
  const backend = await open(SHOP, { answers });
  screen.getByText('门店合同设置');
  screen.getByText('管理员已设定，当前门店使用【公司】的合同印章及模板');
  expect(screen.queryByText('上传合同模板')).toBeNull();
  // Sealing belongs to the company in this case, so the flip brings a message and no request.
  await flip(0);
  await tap('确定');
  expect(backend.requestsTo('/b/shopContract/signAuth')).toHaveLength(0);

  // Switching off is sent at once; switching on waits for the dialog to be confirmed.
  await flip(1);
  expect(switches()).toEqual([false, false]);
  await flip(1);
  await tap('我知道了');
  expect(switches()).toEqual([false, true]);
  expect(backend.bodiesTo(NOTICE)).toEqual([{ signNotice: '0' }, { signNotice: '1' }]);
});

test('each tab keeps its templates; only approved ones of one’s own can be changed', async () => {
  const template = (lqTemplateId: string, fields: object) => ({
    lqTemplateId,
    contractName: `合同${lqTemplateId}`,
    organizationType: 2,
    status: 1,
    ...fields,
  });
  // Template 1 is the shop's own and approved, 2 belongs to the company, and 3 is still being
  // examined. So 更多 appears once, for 1, and 预览 twice, for 1 and 2. The list can be reassigned
  // because the delete handler removes from it.
  let own = [
    template('1', {}),
    template('2', { organizationType: 1 }),
    template('3', { status: 0, examineTime: '明天' }),
  ];
  const page = (dataList: object[]) => ({ dataList, pageNum: 0, totalCount: dataList.length });
  const backend = await open(SHOP, {
    answers: {
      [TEMPLATES]: ({ body }) => page(isSame(body.type, 1) ? [template('9', {})] : own),
      '/b/eleccontract/custom/deleteTpl': ({ body }) => {
        own = own.filter(({ lqTemplateId }) => lqTemplateId !== body.id);
        return true;
      },
    },
  });
  // The tabs come a moment after the page.
  await after(500);
  screen.getByText('审核中(明天完成)');
  expect(screen.getAllByText('更多')).toHaveLength(1);
  expect(screen.getAllByText('预览')).toHaveLength(2);

  await tap('系统合同模板');
  screen.getByText('合同9');
  expect(screen.queryByText('更多')).toBeNull();
  await tap('可用合同模板');
  screen.getByText('合同1');
  // Two requests for three tab views: going back to the first tab shows the templates it already
  // has.
  expect(backend.bodiesTo(TEMPLATES).map(({ type }) => type)).toEqual([2, 1]);

  await tap('更多');
  await tap('删除合同模板');
  await tap('确定删除');
  expect(screen.queryByText('合同1')).toBeNull();
  screen.getByText('合同2');
});

test('settings asked before a change of the mode do not undo it', async () => {
  let signType = 2;
  await openScreen(
    'ContractSetup',
    { organizationType: 1 },
    {
      answers: {
        '/core/systemconfig/getShopConfig': () => {
          // Captured when the request is made and delivered three seconds later, so the first
          // answer still says 2 after the mode has become 1.
          const answer = { signType };
          return new Promise((resolve) => setTimeout(() => resolve(answer), 3000));
        },
        '/core/systemconfig/updateShopConfig': ({ body }) => {
          signType = Number(body.signType);
          return { signType };
        },
      },
    },
  );
  await tap('签署方式');
  await tap('普通存档签署');
  // Long enough for the delayed answer to arrive; if it were applied, the page would return to
  // real-name mode.
  await after(7000);
  await tap('我知道了');
  // This wording belongs to the ordinary mode without a seal, so finding it proves that the new
  // mode held.
  expect(screen.queryByText('合同印章未生成')).toBeTruthy();
});
