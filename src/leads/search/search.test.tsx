/*
 * Drives the search page and the chooser of leads through the simulated phone and backend, and
 * ends with a plain check of the line that names a customer. The page tests tap and type as a user
 * would, then compare the requests sent, the toasts, the routes and the stored history.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { after, openScreen, routes, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { deviceStorage } from '../../services/login/deviceStorage';
import { customerLine } from './ChooseClueCell';

const LIST = '/b/clue/queryPageList';

async function search(placeholder: RegExp, term: string) {
  await type(placeholder, term);
  await after(500, () => fireEvent(screen.getByPlaceholderText(placeholder), 'submitEditing'));
}

test('a search takes the place of the history, which keeps each term once', async () => {
  const backend = await openScreen('SearchClue');
  await search(/姓名或手机号/, '李女士');
  await search(/姓名或手机号/, '李女士');
  expect(backend.requestsTo(LIST)).toHaveLength(2);
  screen.getAllByText(/^李女士/);
  // Two searches for one term were sent, yet the stored text holds it once; a second entry would
  // show up in this exact comparison.
  expect(await deviceStorage.get('SearchHistoryClue')).toBe('李女士');

  // A failed load must not look like an empty result, so the toast is expected and the text for
  // "nothing found" is not.
  backend.state = 'error';
  await search(/姓名或手机号/, '不存在的人');
  expect(toasts()).toEqual(['获取客户列表失败']);
  expect(screen.queryByText('sorry，啥都没找到')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('sorry，啥都没找到');
  // The refresh repeats the failed term from page 0, without its being typed again.
  expect(backend.bodiesTo(LIST).at(-1)).toEqual({ pageSize: 10, multi: '不存在的人', pageNum: 0 });
});

test('a follow-up that was begun in the search is not left unasked', async () => {
  await openScreen('SearchClue');
  await search(/姓名或手机号/, '李女士');
  await tap('写跟进');
  await type('请填写跟进信息', '客户想周末面试');
  await tap('关闭面板');
  await tap('返回');
  expect(routes().at(-1)).toBe('SearchClue');
  await tap('确定');
  expect(routes()).toEqual(['EmptyPageHint']);
});

test('the chooser hands back the last choice', async () => {
  const callback = jest.fn();
  const backend = await openScreen('ChooseClue', { callback });
  // An array given to toMatchObject must agree in length too, so opening the chooser sends exactly
  // one request.
  expect(backend.bodiesTo(LIST)).toMatchObject([{ source: '', multi: '', pageNum: 0 }]);
  await tap('确定');
  expect(toasts()).toEqual(['请选择订单']);
  await tap('搜索');
  expect(backend.requestsTo(LIST)).toHaveLength(2);
  await tap(/^吴阿姨/);
  await tap(/^李女士/);
  await tap('确定');
  // Two leads were tapped one after the other; one call with the second shows that a tap replaces
  // the choice.
  expect(callback.mock.calls).toMatchObject([[{ customerName: '李女士' }]]);
  expect(routes()).toEqual(['EmptyPageHint']);
});

test('a customer is told by name, source, end of the number and wishes', () => {
  const products = [
    { id: 1, name: '月嫂' },
    { id: 2, name: null },
  ];
  const lead = {
    id: 1,
    customerName: '李女士',
    customerPhone: '13800001234',
    productList: products,
  };
  // The number shrinks to its last four digits, and the product without a name adds nothing.
  expect(customerLine(lead)).toBe('李女士*1234 月嫂');
  expect(customerLine({ id: 1, source: '微网站' })).toBe('(微网站) ');
});
