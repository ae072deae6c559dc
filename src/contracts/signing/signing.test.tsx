/*
 * Checks the signing part of a contract against a simulated phone and back end: the texts of the
 * terms, the paper photos, the electronic documents and the choice of a template. Most cases open
 * a screen, replace single answers of the back end, tap as a user would, and then compare the
 * requests sent with what is on the screen. Several hold an answer or an upload back, to fix the
 * order in which things end.
 */
import { screen } from '@testing-library/react-native';
import { ask } from '../../../simulator/backend/askBackend';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { resources } from '../../../simulator/backend/resources';
import { after, openScreen, routes, shown, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { SortableGrid } from '../../kit/form/SortableGrid';
import { clearLoginInfo } from '../../services/login/loginStorage';
import { navigationRef } from '../../services/navigation/navigationRef';
import { refetchAll } from '../../services/request/changes';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { privateTermsOf, termsOf } from './contractTerms';
import type { ContractRecord } from '../../shared/contract/records';

const STORE = '/b/contract/updateEnclosure';
const at = (name: string) => `https://files.example/${name}.jpg`;
/**
 * Counts photos by their numbered labels; a film is labelled 视频 and does not count.
 */
const tiles = () => screen.queryAllByLabelText(/^纸质合同图片\d/).length;

/**
 * Sets what the phone will answer before the album is chosen. The menu with 从相册选择 must be open
 * already, so a tap on the grid or the upload button comes first.
 */
async function upload(...names: string[]) {
  phone.answers['extra.photoAndUpload'] = { imageList: names.map(at) };
  await tap('从相册选择');
}
async function remove(tile: string) {
  await tap(tile);
  await tap('删除');
  await tap('确定');
}

// Each case gives a name, the fields of the contract, how it was added and the lines expected
// after the period.
test.each<[string, Partial<ContractRecord>, number, string[]]>([
  [
    'a customer who pays no fee',
    { customerMidFee: 0, auntSalary: 350, workDay: 26, deposit: 0, liveIn: 0 },
    AddContractTypeEnum.clue,
    ['客户服务费(元) 0元', '家政员工资(元/月) 3.5元', '月工作天数 26', '住宿情况 不提供住宿'],
  ],
  [
    'a worker, of whom little is agreed',
    { customerMidFee: 0, liveIn: 2, deposit: '', balancePayment: 100 },
    AddContractTypeEnum.aunt,
    ['家政员工资(元/月) -元', '月工作天数 -天', '住宿情况 均可', '尾款 1元'],
  ],
  [
    'maternity care',
    { isMonthWoman: 1, contractMoney: 1280050, workDay: 26, dueTime: '2027-03-18 00:00:00' },
    AddContractTypeEnum.clue,
    ['合同金额 12800.5元', '预产期 2027-03-18'],
  ],
])('the terms with %s', (_, contract, addType, lines) => {
  const record = { id: 1, ...contract };
  // The period is taken off first, since no case has dates and it reads the same in all of them.
  const [period, ...terms] = termsOf(record, addType).map(
    ({ label, value }) => `${label} ${value}`,
  );
  expect(period).toBe('合同期限 --至--');
  expect(terms).toEqual(lines);
  // No case sets a service fee of the worker or a remark, so nothing is left for the shop alone.
  expect(privateTermsOf(record)).toEqual([]);
});

test('all paper photos: each change stores the whole list, one after the other', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('PaperContactView', { imageList: [], id: 30002, callBack });
  screen.getByText('合同空空，快去添加吧');
  const lists = () => backend.bodiesTo(STORE).map(({ enclosureList }) => enclosureList);

  // Storing fails at first: 重新保存 sends the same list again, and 取消 leaves the photo in the grid.
  backend.answers[STORE] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('上传合同照片');
  await upload('1');
  await tap('重新保存');
  expect(lists()).toEqual([[at('1')], [at('1')]]);
  await tap('取消');
  expect(screen.queryByText('合同空空，快去添加吧')).toBeNull();
  // Forgets the two failed requests, so that `lists()` counts from the next change.
  backend.requests.length = 0;

  // Each request puts its own release into `keep`, which then answers as the back end normally
  // would.
  let keep = () => {};
  backend.answers[STORE] = (call) =>
    new Promise((resolve) => (keep = () => resolve(resources[STORE]!(call))));
  await tap('上传合同照片');
  await upload('2', '3');
  await remove('纸质合同图片1');
  // Photo 1, which failed before, goes along with 2 and 3. The removal is already made but not yet
  // sent, because the first request is still open.
  expect(lists()).toEqual([[at('1'), at('2'), at('3')]]);
  await after(500, keep);
  // Only the end of the first request lets the second go out, with the list as it is after the
  // removal.
  expect(lists()[1]).toEqual([at('2'), at('3')]);
  await after(500, keep);
  expect(toasts().slice(-2)).toEqual(['修改成功', '修改成功']);

  // The upload ends after the screen.
  delete backend.answers[STORE];
  // The upload now takes longer than the way back, so it ends when the screen has been left.
  phone.delay = 3000;
  await tap('上传合同照片');
  await upload('4');
  await tap('返回');
  expect(routes()).not.toContain('PaperContactView');
  await after(5000);
  const entries = ['2', '3', '4'].map((name) => ({ type: 'photo', uri: at(name) }));
  // The opener is told twice: of 2 and 3 on leaving, and of 2, 3 and 4 when the upload has ended.
  expect(callBack.mock.calls).toEqual([[entries.slice(0, 2)], [entries]]);
  expect(lists().at(-1)).toEqual(['2', '3', '4'].map(at));
});

test('a film among the paper photos is played, and no picture', async () => {
  // The address goes on after `.mp4`, and must still be taken for a film.
  const film = 'https://files.example/film.mp4?Signature=a';
  const imageList = [at('1'), film, at('2')].map((uri) => ({ type: 'photo', uri }));
  await openScreen('PaperContactView', { imageList, id: 30002 });
  await tap('视频2');
  await tap('打开');
  expect(phone.callsOf('VideoManager.fullScreenPlay')).toEqual([[{ url: film }]]);
  await tap('纸质合同图片3');
  await tap('打开');
  // The third tile is the second of two pictures, as the film is not among those to page through.
  screen.getByText('2/2');

  // Without the phone's own player the screen offers 全屏播放 instead.
  await openScreen('PaperContactView', { imageList, id: 30002 }, { lack: ['VideoManager'] });
  screen.getByLabelText('全屏播放');
});

test('a page that could not be uploaded has the last word', async () => {
  await openScreen('PaperContactView', { imageList: [], id: 30002 });
  await tap('上传合同照片');
  // The empty address stands for a picture that failed, so three chosen ones make two tiles.
  phone.answers['extra.photoAndUpload'] = { imageList: [at('1'), '', at('3')] };
  await tap('从相册选择', 2000);
  expect(tiles()).toBe(2);
  // The order matters: were the success told last, it would hide that a picture is missing.
  expect(toasts()).toEqual(['修改成功', '有1个文件上传失败，请重新添加']);
});

test('photos that a colleague adds or removes meanwhile stay added and removed', async () => {
  const backend = await openScreen('PaperContactView', { imageList: [], id: 30002 });
  // Stores straight at the back end, past the screen that is open.
  const colleagueStores = (...names: string[]) =>
    ask(backend, STORE, { id: 30002, enclosureList: names.map(at) });
  await colleagueStores('1', '2');
  await openScreen('ContractDetail', { id: 30002 }, { backend });
  // The screen still shows 1 and 2 while the back end now has 1 and 3.
  await colleagueStores('1', '3');
  await tap('纸质合同图片');
  await upload('4');
  await remove('纸质合同图片1');
  const lists = backend.bodiesTo(STORE).map(({ enclosureList }) => enclosureList);
  // What is sent is the user's own change applied to the stored list. Adding 4 gives 1, 4, 3, so
  // the colleague's 3 stays and 2 does not return; removing 1 then leaves 4, 3.
  expect(lists.slice(-2)).toEqual([['1', '4', '3'].map(at), ['4', '3'].map(at)]);
});

test('an upload that ends after its page brings no deleted photo back', async () => {
  const backend = await openScreen('ContractDetail', { id: 30002 });
  const stored = async () => (await ask(backend, '/b/contract/query', { id: 30002 })).enclosureList;
  await ask(backend, STORE, { id: 30002, enclosureList: ['1', '2'].map(at) });
  // Has the open contract read again, so that its grid starts from photos 1 and 2.
  await after(500, refetchAll);
  phone.delay = 3000;
  await tap('纸质合同图片');
  await upload('3');
  await after(100, () => navigationRef.goBack());
  // Photo 1 is deleted while the upload of 3 is still under way and its page is gone.
  await ask(backend, STORE, { id: 30002, enclosureList: [at('2')] });
  await after(5000);
  // The late upload adds 3 to what is stored by then; sending the grid's old list would have
  // brought 1 back.
  expect(await stored()).toEqual(['2', '3'].map(at));
});

test('a photo that could not be stored is gone at the next return', async () => {
  const contract = { id: 30002, enclosureList: [at('1')] };
  // The contract is always answered with photo 1 alone, as if nothing had changed, so its answer
  // cannot tell of the failure.
  const backend = await openScreen(
    'ContractDetail',
    { id: 30002 },
    { answers: { '/b/contract/query': () => ({ ...contract }) } },
  );
  backend.answers[STORE] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('纸质合同图片');
  await upload('2');
  await tap('取消');
  await after(2000);
  // After 取消 the photo that was not stored is still shown.
  expect(tiles()).toBe(2);
  await tap('查看全部');
  await tap('返回');
  // Coming back from the other screen resets the grid to the stored photo.
  expect(tiles()).toBe(1);
});

test('photos that were all deleted are gone, and an empty address is none', async () => {
  // Plays the stored list; the answer to storing below turns an empty list into null.
  let enclosureList: string[] | null = [at('1'), ''];
  const backend = await openScreen(
    'ContractDetail',
    { id: 30002 },
    { answers: { '/b/contract/query': () => ({ id: 30002, enclosureList }) } },
  );
  backend.answers[STORE] = ({ body }) => {
    enclosureList = body.enclosureList.length ? body.enclosureList : null;
    return true;
  };
  // Two addresses, but the empty one makes no tile.
  expect(tiles()).toBe(1);
  await tap('查看全部');
  await remove('纸质合同图片1');
  // Removing the last photo sends an empty list, in which the empty address does not turn up
  // again.
  expect(backend.bodiesTo(STORE)).toEqual([{ id: 30002, enclosureList: [] }]);
  await tap('返回');
  // The contract now has null for its photos, which does not reset the grid; the empty list
  // reaches it through `callBack`.
  expect(tiles()).toBe(0);
});

test('photos of one contract that were not stored are told after those of another, too', async () => {
  // Holds the refusal back until the second contract has stored its photo.
  let refuse = () => {};
  const backend = await openScreen('PaperContactView', { imageList: [], id: 30002 });
  backend.answers[STORE] = () =>
    new Promise((_, reject) => (refuse = () => reject(new ApiFailure('系统繁忙'))));
  await tap('上传合同照片');
  await upload('1');
  // Takes effect for later requests only; the one of contract 30002 stays open.
  delete backend.answers[STORE];
  await openScreen('PaperContactView', { imageList: [], id: 30003 }, { backend });
  await tap('上传合同照片');
  await upload('2');
  await after(500, refuse);
  // The last toast belongs to contract 30003, and the message about the unsaved photos of 30002
  // must come up all the same.
  expect(toasts().at(-1)).toBe('修改成功');
  screen.getByText(/合同照片尚未保存/);
});

test('photos that a former login was storing hold up no contract of the next', async () => {
  const backend = await openScreen('PaperContactView', { imageList: [], id: 30002 });
  // This request is never answered, so a contract that waited for it would not appear.
  backend.answers[STORE] = () => new Promise(() => {});
  await tap('上传合同照片');
  await upload('1');
  // Ends the login under which the photo was being stored, before the contract is opened again.
  clearLoginInfo();
  await openScreen('ContractDetail', { id: 30002 }, { backend });
  screen.getByText('查看全部');
});

test('the first photos stand on the contract, and those not drawn keep their place', async () => {
  const names = ['1', '2', '3', '4', '5'];
  const backend = await openScreen('PaperContactView', { imageList: [], id: 30002 });
  await ask(backend, STORE, { id: 30002, enclosureList: names.map(at) });
  await openScreen('ContractDetail', { id: 30002 }, { backend });
  // Of five photos the contract draws three, next to the tile for adding.
  expect(tiles()).toBe(3);
  const grid = screen.UNSAFE_getByType(SortableGrid);
  const [first, second, third, add] = grid.props.items;
  // Calls the grid's own handler in place of a drag, with the adding tile kept at the end as the
  // grid had it.
  await after(500, () => grid.props.onSort([second, third, first, add]));
  // Only the three drawn photos change places; 4 and 5 must follow them and not be lost.
  expect(backend.bodiesTo(STORE).at(-1)).toEqual({
    id: 30002,
    enclosureList: ['2', '3', '1', '4', '5'].map(at),
  });
  await tap('查看全部');
  expect(tiles()).toBe(5);
});

test('a contract that was read while its photos changed is read again', async () => {
  const backend = await openScreen('ContractDetail', { id: 30002 });
  let answer = () => {};
  // The contract as it is before the upload, to be given later as an outdated answer.
  const former = await ask(backend, '/b/contract/query', { id: 30002 });
  backend.answers['/b/contract/query'] = () =>
    new Promise((resolve) => (answer = () => resolve(former)));
  // Going to the other screen and back makes the contract be read, and this reading is held open.
  await tap('查看全部');
  await tap('返回');
  // Readings from here on get the ordinary answer, with the new photo.
  delete backend.answers['/b/contract/query'];
  await tap('纸质合同图片');
  await upload('new');
  // The outdated answer comes after the upload. Were it taken as it is, the new photo would vanish
  // from the grid.
  await after(500, answer);
  expect(tiles()).toBe(1);
});

test('documents of a contract: none, failed, and asked again', async () => {
  const LIST = '/b/eleccontract/queryElecContractPageList';
  const backend = await openScreen(
    'ContractDetail',
    { id: 30001 },
    {
      answers: {
        [LIST]: () => {
          throw new ApiFailure('查询失败');
        },
      },
    },
  );
  expect(toasts()).toEqual(['查询失败']);
  // After a failure the section must not say that there are no documents; it may do so only once
  // an empty list has come.
  expect(screen.queryByText('还没有签约的合同')).toBeNull();
  backend.answers[LIST] = () => ({ dataList: [] });
  await tap('刷新');
  screen.getByText('还没有签约的合同');
});

test('a template is chosen for the contract', async () => {
  const TEMPLATES = '/b/eleccontract/queryTplListForType';
  // One name more than a folded card shows, so that the toggle appears.
  const names = Array.from({ length: 11 }, (_, index) => `服务${index + 1}`);
  const backend = await openScreen('ContractDetail', { id: 30001 });
  backend.answers[TEMPLATES] = ({ body }) => {
    // Kind 1, the system's templates, fails while the other tab gets its list.
    if (body.type === 1) throw new ApiFailure('查询失败');
    const template = { organizationType: 1, contractDutySide: 2 };
    return {
      dataList: [
        { ...template, lqTemplateId: 'a', contractName: '定制合同', makeState: 2 },
        { ...template, lqTemplateId: 'b', contractName: '通用合同', itemNameList: names },
      ],
    };
  };
  await tap('签署远程电子合同');
  // Both tabs ask as soon as the sheet opens, the own templates first.
  expect(backend.bodiesTo(TEMPLATES)).toEqual(
    [2, 1].map((type) => expect.objectContaining({ type, contractId: 30001, pageSize: 100 })),
  );
  // The list that failed does not claim to be empty.
  expect(screen.queryByText(/当前门店没有可用合同模板/)).toBeNull();
  screen.getByText(names.slice(0, 10).join(' '));
  await tap('展开更多');
  screen.getByText(names.join(' '));
  // Template a is still being made: the tap brings a tip and starts no contract.
  await tap('制作中');
  expect(toasts().at(-1)).toBe('当前定制模板制作中，暂时无法使用');
  await tap('预览');
  // Both cards have a preview button; this press is that of template b.
  expect(shown()).toMatchObject({
    name: 'ElectronicContactTplPreview',
    params: { lqTemplateId: 'b', contractId: 30001 },
  });
  await tap('返回');
  await tap('使用');
  expect(shown().name).toBe('Webview');
  // Using a template opens the editor and closes the sheet.
  expect(screen.queryByText('选择合同模板')).toBeNull();
});

test('what was written in the hosted editor, or signed on a page, is there once the lists know of it', async () => {
  const document = { lqContractId: '70099', contractId: 30001, contractName: '新合同' };
  // Until a time is set the difference is minus infinity, so the document counts as unknown.
  let changedAt = Infinity;
  // The list learns of a change only after 950 milliseconds, as a back end that lags behind would.
  const isKnown = () => Date.now() - changedAt > 950;
  await openScreen(
    'ContractDetail',
    { id: 30001 },
    {
      answers: {
        '/b/eleccontract/signValid': () => ({ state: 1, linkPage: 1 }),
        '/b/eleccontract/queryElecContractPageList': () => ({
          dataList: isKnown()
            ? [{ ...document, contractSignStatus: 2, configType: 1, companySigned: 0 }]
            : [],
        }),
      },
    },
  );
  await tap('签署远程电子合同');
  await tap(screen.getAllByText('使用')[0]!);
  changedAt = Date.now();
  const data = JSON.stringify({ type: 1, contractId: 30001 });
  const page = screen.getByTestId('web-view');
  // The message comes 1500 milliseconds after the change, when the list already has the document.
  await after(1500, () => page.props.onMessage({ nativeEvent: { data } }));
  await tap('新合同');
  expect(shown().name).toBe('SignRealNameContact');
  // Starts the delay anew, so the list is empty once more when the user returns.
  changedAt = Date.now();
  await tap('返回');
  expect(screen.queryByText('新合同')).toBeNull();
  // Nothing is tapped here: the document must turn up because the app asks again by itself.
  await after(1000);
  screen.getByText('新合同');
});

test('a contract made from the preview of a template can be deleted once shared, and ends the choice', async () => {
  const OBSOLETE = '/b/eleccontract/obsoleteContract';
  const backend = await openScreen('ContractDetail', { id: 30001 });
  // Speaks as the hosted page does. It takes the last web view, since those of screens below may
  // still be mounted.
  const post = (message: object) =>
    after(500, () =>
      screen
        .getAllByTestId('web-view')
        .at(-1)!
        .props.onMessage({ nativeEvent: { data: JSON.stringify(message) } }),
    );
  await tap('签署远程电子合同');
  await tap('预览');
  await tap('使用模板创建合同');
  // The message carries the id of the new document, which the deletion further down must send back
  // together with the contract.
  await post({ type: 2, lqContractId: '70002' });
  await tap('删除');
  await tap('确定', 3000);
  expect(backend.bodiesTo(OBSOLETE)).toEqual([{ lqContractId: '70002', contractId: 30001 }]);

  await tap('返回');
  // One step back leads past the preview to the contract, and the sheet with the templates is
  // closed.
  expect(shown().name).toBe('ContractDetail');
  expect(screen.queryByText('选择合同模板')).toBeNull();
});
