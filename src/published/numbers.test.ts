import { checkTool } from './checkTool';
import { insertStr } from './form/groupNumber';
import { numberUtil } from './numberUtil';
import { PatternValidator } from './PatternValidator';

test('sums on amounts have no stray decimals', () => {
  const { accAdd, accSub, accMul, accDiv } = numberUtil;
  expect([accAdd(0.1, 0.2), accAdd(0.01, 0.14), accAdd(1.005, 2)]).toEqual([0.3, 0.15, 3.005]);
  expect([accSub(0.3, 0.1), accSub(5, 2), accSub(1, 0.25)]).toEqual(['0.2', '3', '0.75']);
  expect([accMul(1.1, 3), accMul(0.1, 0.2), accMul(19.99, 100)]).toEqual([3.3, 0.02, 1999]);
  expect([accDiv(0.3, 0.1), accDiv(1, 0.25), accDiv(0.15, 1000000)]).toEqual([3, 4, 1.5e-7]);
  expect([accAdd('', 5), accAdd(null, 5), accAdd('5 ', 2), accSub('', 5)]).toEqual([5, 5, 7, '-5']);
  expect([accMul('', 5), accDiv(undefined, 5)]).toEqual([0, 0]);
  for (let fen = 0; fen < 2000; fen += 1) {
    expect(accAdd(fen / 100, 0.14)).toBe((fen + 14) / 100);
  }
});

test.each([
  ['¥12.345元', 12.34],
  ['1.2.3', 1.23],
  ['..5', 0.5],
  ['-80.', 80],
  ['面议', 0],
  ['...', 0],
  ['', 0],
])('the amount in "%s" is %d', (text, amount) => {
  expect(numberUtil.displayPrice(text)).toBe(amount);
});

test('long numbers are masked, short ones not shown', () => {
  const card = '330102199003071234';
  expect(numberUtil.displayPartIdCard(card)).toBe('330102****1234');
  expect(numberUtil.displayPartIdCard(card, false)).toBe('330102****');
  expect(numberUtil.displayPartIdCard('12345678')).toBe('');
  expect(numberUtil.displayPartNumber('13800000001')).toBe('138****0001');
  expect(numberUtil.displayPartNumber(13800000001)).toBe('138****0001');
  expect(numberUtil.displayPartNumber('1'.repeat(40))).toHaveLength(28);
  expect(numberUtil.displayPartNumber('12345678')).toBe('');
});

test('the tests of numbers keep their odd cases', () => {
  expect(['0', 5, '  '].map(numberUtil.isNumber)).toEqual([true, true, true]);
  expect([0, '', undefined, '12a'].some(numberUtil.isNumber)).toBe(false);
  expect(['12a', '1.5', []].every(numberUtil.checkIntegerNumber)).toBe(true);
  expect(['12', '', undefined, 12].some(numberUtil.checkIntegerNumber)).toBe(false);
  expect([undefined, null, '', '\u3000 '].every(numberUtil.isEmpty)).toBe(true);
});

type Pattern = Exclude<keyof typeof PatternValidator, 'prototype' | 'isEmptyList'>;

test.each<[Pattern, string[], string[]]>([
  [
    'email',
    ['a.b+c@mail.example.com', 'a@b'],
    ['a@-b.com', 'a@b..com', 'a b@c.com', '@b.com', 'a.com'],
  ],
  [
    'url',
    [
      'https://m.example.com/a/b?c=%E4%B8%AD&d=1#top',
      'HTTP://user:word@192.168.0.1:8080/',
      'ftp://中文.公司',
      'https://example.com.',
    ],
    [
      'example.com',
      'http://localhost',
      'http://1.2.3.256',
      'https://a.c0m1',
      'https://a.com/ b',
      'https://a.com/%zz',
    ],
  ],
  ['dataISO', ['2024-3-05', '2024/12/31'], ['2024-13-01', '24-1-1']],
  ['number', ['', '1,234.5', '.5', '-12'], ['12,34', '-', '1.']],
  [
    'cardNo',
    ['330102199003071234', '330102900307123'],
    ['A'.repeat(18), '330102199002301234', ' 330102199003071234'],
  ],
  ['qq', ['10001'], ['01234', '1234']],
  ['phone', ['13800000000', '0571-88886666-123', '88886666'], ['123456', '0571-8888']],
  ['pwdMix', ['a1', '1a'], ['aa', '11']],
  ['forbbidenChar', ['a<b', "it's"], ['安全']],
  ['moneyCheck', ['123456.78'], ['1234567', '1.', '']],
  ['moneyCheckRunTime', ['', '12.', '12.3'], ['12a', '1.234']],
  ['chineseLetter', ['', '王Amy'], ['王1']],
  ['chineseLetterNumber', ['王Amy1'], ['王 1']],
])('%s passes %j and fails %j', (name, passing, failing) => {
  expect(passing.filter((text) => !PatternValidator[name](text))).toEqual([]);
  expect(failing.filter((text) => PatternValidator[name](text))).toEqual([]);
});

test('what was never touched passes no test of a text', () => {
  const { email, url, cardNo, mobile, phone, moneyCheck } = PatternValidator;
  for (const passes of [email, url, cardNo, mobile, phone, moneyCheck]) {
    expect([undefined, null].some((value) => passes(value as never))).toBe(false);
  }
});

test('long typed texts are tested at once', () => {
  const start = Date.now();
  PatternValidator.url(`http://${'a.'.repeat(50000)}!`);
  PatternValidator.url(`http://a.com/${'%20'.repeat(50000)}|`);
  PatternValidator.email(`a@${'a'.repeat(50000)}!`);
  expect(Date.now() - start).toBeLessThan(500);
});

test('an ID-card number needs its check character, an old one only its form', () => {
  const { idcardValidator } = checkTool;
  expect(
    ['11010519491231002X', '11010519491231002x', '130503670401001'].every(idcardValidator),
  ).toBe(true);
  expect(['110105194912310021', '13050367040100', '130503671301001'].some(idcardValidator)).toBe(
    false,
  );
});

test('a picture is asked for at twice its frame, and only jpg and png count', () => {
  expect(checkTool.checkIsImage('https://p.example.com/a.PNG', 288, 100)).toBe(
    'https://p.example.com/a.PNG?x-oss-process=image/resize,m_lfit,h_200,w_576/quality,q_100',
  );
  for (const url of ['https://p.example.com/a.jpeg', '', undefined]) {
    expect(checkTool.checkIsImage(url, 1, 1)).toMatch(/prod\/placeHolder\.png$/);
  }
});

test('a blank is put in once', () => {
  expect(insertStr('62220', 4, ' ')).toBe('6222 0');
  expect(insertStr('6222 0', 4, ' ')).toBe('6222 0');
  expect(insertStr('6222', 4, ' ')).toBe('6222');
});
