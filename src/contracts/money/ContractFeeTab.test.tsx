/*
 * Draws the fee tab with made-up parties and checks the texts a user would read: order and titles,
 * sums, signs, the maternity terms, the growing list and the empty case. Amounts are given in
 * hundredths of a yuan, so 12345 must appear as 123.45.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ContractFeeTab } from './ContractFeeTab';

const customer = { type: 1, name: '张先生', inAmount: 12345, outAmount: 0, balanceAmount: 12345 };
const worker = { type: 6, name: '朱海燕', auntSalary: 100, workDay: 26, inAmount: 150 };
const entry = { id: 1, addTime: 0, itemName: '上户费', amount: 150, payTypeName: '微信' };

/**
 * Each test gives the parties and, where it matters, the fields of the contract.
 */
const open = (costs: object[], contract = {}) =>
  render(<ContractFeeTab detail={{ id: 30001, ...contract }} feeArray={costs} />);

test('the money of each party, the customer first', () => {
  const entries = [
    { ...entry, inOutType: 1 },
    { ...entry, id: 2, inOutType: 2, itemName: '工资' },
  ];
  // The worker comes before the customer here, so the expected order can only come from the
  // component. Type 7 is neither of the two and must not appear.
  open([{ ...worker, shopBookkeepVOList: entries }, { type: 7, name: '别人' }, customer]);
  expect(screen.getAllByText(/^(客户|家政员)：/).map(({ props }) => props.children[0])).toEqual([
    '客户：张先生',
    '家政员：朱海燕',
  ]);
  screen.getByText(' (工资:1元/26天)');
  // The customer's receipts and balance are both 12345, hence two matches; the worker's card has
  // no balance, hence one 结余.
  expect(screen.getAllByText('123.45元')).toHaveLength(2);
  expect(screen.getAllByText('结余')).toHaveLength(1);
  screen.getByText('向阿姨(朱海燕)收取上户费');
  screen.getByText('+1.5');
  screen.getByText('向阿姨(朱海燕)支出工资');
  screen.getByText('-1.5');
  expect(screen.queryByText(/别人/)).toBeNull();
});

test('maternity care is agreed as one amount', () => {
  open([worker, { ...worker, name: '王桂兰' }], { isMonthWoman: 1, contractMoney: 150 });
  expect(screen.getAllByText(' (合同金额：1.5元)')).toHaveLength(2);
});

test('many workers are drawn part by part', () => {
  open(Array.from({ length: 45 }, () => worker));
  const count = () => screen.getAllByText(/^家政员：/).length;
  expect(count()).toBe(20);
  fireEvent.press(screen.getByText('展开更多'));
  // The first press shows 40 of the 45, the second all of them, and then the button goes.
  fireEvent.press(screen.getByText('展开更多'));
  expect([count(), screen.queryByText('展开更多')]).toEqual([45, null]);
});

test('a contract without money says so', () => {
  open([]);
  screen.getByText('无内容');
});
