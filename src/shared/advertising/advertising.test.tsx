/*
 * Runs the banner and its tap handling against a simulated phone and back end. `show` starts the
 * phone, sets the list that the back end answers and renders the banner; `after` lets time pass,
 * and `current` reads from the dots which picture is up. The navigation is a stub whose listeners
 * the tests call themselves to blur and focus the screen. The last table calls `openAdvDetail`
 * directly, without rendering.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { after } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { Advertising } from './Advertising';
import { AdvertisingTypeEnum } from './enums';
import { openAdvDetail } from './openAdvDetail';

const ads = ['甲', '乙', '丙'].map((topic, id) => ({ id, topic, imageUrl: `https://a/${id}.png` }));

/**
 * The latest listener for each event name, so a test can fire `blur` or `focus` by hand.
 */
const listeners: Record<string, (event?: unknown) => void> = {};
const navigation = {
  navigate: jest.fn(),
  isFocused: () => true,
  addListener: (event: string, listener: (event?: unknown) => void) => {
    listeners[event] = listener;
    return () => {};
  },
};
const opened = () => navigation.navigate.mock.calls.map(([name, params]) => [name, params]);

beforeEach(() => navigation.navigate.mockClear());
/**
 * `phone.os` must be set before this call, since the phone is started with it. The 100 ms let the
 * answer arrive, so the banner is settled when this returns.
 */
async function show(list: object[] | null, props: Partial<Parameters<typeof Advertising>[0]> = {}) {
  const backend = startPhone(phone.os);
  backend.answers['/b/toolad/queryPageList'] = () => list;
  render(<Advertising type={AdvertisingTypeEnum.clue} navigation={navigation} {...props} />);
  await after(100);
  return backend;
}

/** Index of the marked dot. */
function current(): number {
  // Dots have no label, so they are known by their size of 6 by 3. The marked one is the one
  // without an opacity; with no dots at all the result is -1.
  const dots = screen
    .UNSAFE_getAllByType('View' as never)
    .map(({ props }) => StyleSheet.flatten(props.style) ?? {})
    .filter(({ width, height }) => width === 6 && height === 3);
  return dots.findIndex(({ opacity }) => opacity === undefined);
}

test('Android turns the pages while the screen is shown, and stops at page 99', async () => {
  phone.os = 'android';
  await show(ads);
  expect(current()).toBe(0);
  await after(3000);
  expect(current()).toBe(1);
  await after(0, listeners.blur);
  // Long enough for three turns, yet the picture stays, because the blur has halted the ticker.
  await after(9000);
  expect(current()).toBe(1);
  await after(0, listeners.focus);
  await after(3000);
  expect(current()).toBe(2);
  for (let page = 2; page < 105; page += 1) await after(3000);
  // Page numbers run on past the list: page 99 shows picture 99 % 3 = 0, the first.
  expect(current()).toBe(99 % 3);
});

test('iOS begins with the second and goes round', async () => {
  phone.os = 'ios';
  await show(ads);
  expect(Platform.OS).toBe('ios');
  expect(current()).toBe(1);
  // From picture 1, two turns lead to 2 and then round to 0.
  await after(3000);
  await after(3000);
  expect(current()).toBe(0);
});

test('one picture stands still; none takes no room', async () => {
  phone.os = 'android';
  const existAdv = jest.fn();
  const type = AdvertisingTypeEnum.merge_order;
  await show(ads.slice(0, 1), { type, needMargin: false, existAdv });
  expect(existAdv).toHaveBeenCalledWith((88 * Dimensions.get('window').width) / 375);
  // A single advertisement draws no dots, hence -1.
  expect(current()).toBe(-1);
  fireEvent.press(screen.getByLabelText('甲'));
  expect(phone.callsOf('Umeng.onEventWithMap')).toEqual([['hedanHallBannerClick', {}]]);
  screen.unmount();
  // The first half has called it already; cleared, it counts only the empty banner's calls.
  existAdv.mockClear();
  // A null answer is turned into an empty list by `queryAdvertisements`, so it takes the same path
  // as no advertisements.
  await show(null, { existAdv });
  expect(screen.toJSON()).toBeNull();
  expect(existAdv).not.toHaveBeenCalled();
});

test('its room is there before it, unless there was none the last time', async () => {
  const backend = startPhone('android');
  // The slow answer is still out after 100 ms and in after another 4000, so each opening can be
  // looked at before and after it.
  backend.state = 'slow';
  const open = async (list: object[]) => {
    await after(0, cleanup);
    backend.answers['/b/toolad/queryPageList'] = () => list;
    render(<Advertising type={AdvertisingTypeEnum.clue} navigation={navigation} />);
    await after(100);
    const hadRoom = !!screen.toJSON();
    await after(4000);
    return [hadRoom, !!screen.toJSON()];
  };
  // Each pair is the room before and after the answer. The first opening remembers nothing and
  // holds room; the second recalls the empty answer; the third still recalls it, but then gets
  // pictures; the fourth has room at once.
  expect([await open([]), await open([]), await open(ads), await open(ads)]).toEqual([
    [true, false],
    [false, false],
    [false, true],
    [true, true],
  ]);
});

const link = (linkType: number | string, linkUrl: string) => ({ linkType, linkUrl });
// The last column is the number of taps counted: only the text that cannot be parsed gives 0.
test.each([
  ['a screen', link(1, '{"route":"insurance","id":7}'), ['insurance', { id: 7 }], 1],
  ['a text that names no screen', link(1, 'insurance'), undefined, 1],
  ['a broken text', link(1, '{"route":'), undefined, 0],
  [
    'a web page',
    link('2', 'https://a.example'),
    ['Webview', { title: '甲', url: 'https://a.example', type: 'OUT_LINK' }],
    1,
  ],
  ['a link of another kind', link(3, 'x'), undefined, 1],
  ['nothing', { detailImage: '' }, undefined, 1],
  [
    'a picture',
    { detailImage: 'https://a/d.png', topic: '' },
    ['SingleImagePreview', { title: '广告详情', url: 'https://a/d.png', id: 5, type: 'adv' }],
    1,
  ],
])('a tap opens %s', async (_, ad, target, clicks) => {
  const backend = startPhone('android');
  const given = { id: 5, topic: '甲', imageUrl: '', ...ad };
  openAdvDetail(navigation, given, AdvertisingTypeEnum.clue);
  await after(100);
  expect(opened()).toEqual(target ? [target] : []);
  expect(backend.requestsTo('/b/toolad/click')).toHaveLength(clicks);
});
