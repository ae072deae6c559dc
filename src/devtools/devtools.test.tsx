/*
 * Drives the development pages through the simulated phone: each test opens a screen by its route
 * name, taps or types as a user would, and looks at the text, the toasts or the recorded requests.
 * The wave test stands apart, as it calls the two drawing functions directly and checks their
 * numbers.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { hostTells } from '../../simulator/phone/hostTells';
import {
  after,
  openScreen,
  pull,
  reachEnd,
  shown,
  tap,
  toasts,
  type,
} from '../../simulator/phone/openScreen';
import { phone } from '../../simulator/phone/phone';
import { glyphs } from '../look/glyphs';
import { wavePaths, waveStroke } from './debug/waves';

test('the index leads to its pages', async () => {
  // The order matters: each name is matched by its position with one of the last seven buttons of
  // the index. A tap leaves the index, so it is opened anew for each name.
  const pages = ['TestCode', 'TestModule', 'PreviewMode', 'NativeAPIDemo', 'PublicToolDemo'];
  for (const [index, name] of pages.entries()) {
    await openScreen('TestDebug');
    await tap(screen.getAllByRole('button').slice(-7)[index]!);
    expect(shown().name).toBe(name);
  }
});

test('a preview shows its contents once the record is there', async () => {
  await openScreen('PreviewMode');
  // The text has to be missing first, or finding it later would not show that the page waited.
  expect(screen.queryByText('test')).toBeNull();
  await after(4000);
  expect(screen.getByText('test')).toBeTruthy();
});

test.each(['android', 'ios'] as const)(
  'no row of the demonstrations leaves an error: %s',
  async (os) => {
    const log = jest.spyOn(console, 'log').mockImplementation(() => {});
    await openScreen('NativeAPIDemo', undefined, { os });
    await tap('使用全局用户信息');
    // Each call has its own list of arguments, so they are flattened into one text to search.
    const said = log.mock.calls.flat().join('\n');
    expect(said).toContain('王店长');
    // The shop manager's data may be logged, but a token field among them fails the test.
    expect(said).not.toContain('"token"');
    await tap('识别二维码');
    await tap('生成二维码');
    await openScreen('PublicToolDemo', undefined, { os });
    await tap('Android选择国家');
    await tap('Android选择手机号码');
    await tap('弹框提示-底部模式(Modal嵌套)');
    await tap('确定');
    expect(screen.queryByText('确定')).toBeNull();
    log.mockRestore();
  },
);

test('words that are recognised late follow what was typed meanwhile', async () => {
  await openScreen('NativeAPIDemo');
  phone.answers['AIApi.stopSpeechRecognition'] = {};
  await after(500, () => fireEvent(screen.getByLabelText('按住说话'), 'pressIn'));
  await after(500, () => fireEvent(screen.getByLabelText('按住说话'), 'pressOut'));
  await type('请输入详细描述', '语言输入，会开车');
  const resultText = '，会做饭';
  // The result comes after the typing and must be added to the text, neither replacing it nor
  // restoring an older one.
  await after(500, () => hostTells('speechRecognition', { resultText, end: true }));
  // getByDisplayValue throws when nothing matches, so this line is itself the check.
  screen.getByDisplayValue('语言输入，会开车，会做饭');
});

test('a sample page calls one of its tabs; another lists courses by category', async () => {
  await openScreen('MulitTabPageDemo');
  await tap('测试Ref调用');
  expect(toasts()).toEqual(['callback']);

  const backend = await openScreen('ListPageFiexdHeader');
  // Only requests of type 4 are the course list; the filter leaves out what else the page asks
  // for, such as its categories.
  const asked = () => backend.requests.filter(({ body }) => (body as any)?.type === 4);
  expect(asked()).toHaveLength(1);
  await reachEnd();
  await pull();
  await tap('客户签单');
  // What follows the first page is more of the same, also once the categories are known.
  expect(asked().map(({ body }) => [(body as any).pageNum, (body as any).cateId])).toEqual([
    [0, undefined],
    [1, undefined],
    [0, 21],
    [0, 22],
  ]);
});

test('the gallery’s search fields share a text, and the arrow beside one leaves', async () => {
  await openScreen('TestModule', { area: 'menus' } as never);
  await type('请输入关键字', '月嫂');
  expect(screen.getAllByDisplayValue('月嫂')).toHaveLength(2);
  // The arrow is found by its glyph, whose code is turned into the character that the icon draws.
  await tap(String.fromCharCode(Number(glyphs.back)));
  expect(shown().name).toBe('EmptyPageHint');
});

test('waves swell with the volume and fade one after another', () => {
  const box = { count: 20, width: 375, height: 100, half: 187.5 };
  const paths = wavePaths(box, 0.5, 0);
  // A width of 375 is walked from x = 0 to x = 375, which makes 376 points.
  expect(paths[0]!.match(/[ML]/g)).toHaveLength(376);
  const heights = paths[0]!
    .split(/[ML]/)
    .slice(1)
    .map((point) => Number(point.split(' ')[1]));
  // The first curve has the factor 0.5, so 76 * 0.5 = 38 is its limit. The crest lies at x =
  // 187.5, between two drawn points, and the limit is not reached.
  expect(Math.max(...heights.map((y) => Math.abs(y - 50)))).toBeLessThan(38);
  expect(heights[0]).toBe(50);
  const bytes = paths.map((_, index) => waveStroke('#ff0000', index, 20).stroke.slice(7));
  // The first stroke has no opacity byte, hence the leading space. Index 1 gives 0.9667 * 255 =
  // 246.5, cut to 246, which is f6.
  expect(bytes.join(' ')).toBe(' f6 ee e5 dd d4 cb c3 bb b2 aa a1 99 90 88 7f 76 6e 65 5d');
});
