import { act, cleanup, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AppState, Modal, RefreshControl, type AppStateStatus } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { homeTabs } from '../../src/app/homeTabs';
import { Root } from '../../src/app/Root';
import { RootFrame } from '../../src/app/RootFrame';
import type { LaunchProperties } from '../../src/app/start/launch';
import { getRoutes, navigationRef } from '../../src/services/navigation/navigationRef';
import type { RouteName, RouteParams } from '../../src/services/navigation/routeGroup';
import { beginLogin } from '../../src/services/login/session';
import type { Handlers } from '../backend/handlers';
import { employeeOfToken } from '../backend/login';
import type { Backend, BackendState } from '../backend/server';
import { readLaunch } from './launch';
import { phone, type PhoneOptions } from './phone';
import { enterField, forgetField } from './testKeyboard';
import { startPhone } from './testPhone';

/*
 * Screens in a test, as a user meets them: through the module's real root, over
 * the simulated phone and back end, signed in as the first shop's manager.
 *
 *   test('a cancellation that failed can be sent again', async () => {
 *     const backend = await openScreen('OrderDetail', { orderId: 'D202600001' }, { os: 'ios' });
 *     await tap('取消订单');
 *     await type('请输入取消原因', '改期');
 *     backend.state = 'error';
 *     await tap('确定取消');
 *     expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
 *     backend.state = 'ok';
 *     await tap('取消订单');
 *     await tap('确定取消');
 *     expect(backend.bodiesTo('/b/order/cancel')[1]).toMatchObject({ closeReason: '改期' });
 *     expect(shown().name).not.toBe('OrderDetail');
 *   });
 *
 * The clock of a file that imports this one stands still between the steps, and
 * begins each test on the same Wednesday morning. A test that needs another date
 * sets it first: `jest.setSystemTime(new Date(2026, 4, 20))`.
 */
const START = Date.parse('2026-12-16T10:00:00+08:00');
beforeEach(() => {
  forgetField();
  // What the last test changed was not changed in this very moment.
  jest.useFakeTimers({ now: end > START && end < START + 60_000 ? end : START });
});
afterEach(() => {
  end = Date.now() + 1000;
  jest.useRealTimers();
});

/** The back end of the screen that was opened last. */
let asked: Backend | undefined;

/** A second after the last test. */
let end = 0;

export interface OpenOptions extends Partial<Omit<PhoneOptions, 'backend'>> {
  /** State of the back end, from the module's start on. */
  state?: BackendState;
  /** Answers laid over the back end's own, by path. */
  answers?: Handlers;
  /** The screens underneath, first to last; `[]` for a screen that the host opened alone. */
  below?: RouteName[];
  /**
   * Back end of a `startPhone` or of an earlier screen: the screen opens over
   * it and its phone, as they are by now.
   */
  backend?: Backend;
}

/**
 * Opens a screen, or a tab of `Home`, on a fresh phone, and gives the back end.
 * What the module's own start asked of the back end and of the host is forgotten.
 */
export async function openScreen<N extends RouteName>(
  name: N,
  ...[params, options = {}]: undefined extends RouteParams[N]
    ? [params?: RouteParams[N], options?: OpenOptions]
    : [params: RouteParams[N], options?: OpenOptions]
): Promise<Backend> {
  const { state, answers, below = ['EmptyPageHint'], backend, os, ...phoneOptions } = options;
  await after(0, cleanup);
  const server = backend ?? startPhone(os ?? 'android', phoneOptions);
  // An iPhone keeps the record of who has signed in on it; an Android host names him at the launch.
  const user = !backend && os === 'ios' ? employeeOfToken(server.db, phone.token) : undefined;
  if (user) {
    const { id, name, companyId, shopId } = user;
    beginLogin({ token: phone.token, userInfo: { id, name, companyId, shopId } });
  }
  if (state) server.state = state;
  asked = server;
  // Other oddities on each screen, and always the same ones.
  server.oddness = name;
  Object.assign(server.answers, answers);
  // What the host opened first has an id of its own, which no other screen may take.
  const launch = new URLSearchParams({ os: phone.os, token: phone.token, id: 'of-the-launch' });
  // An iPhone's host names no first route: the module starts with `Home`.
  if (phone.os === 'android') launch.set('initialroute', 'EmptyPageHint');
  const { properties } = readLaunch(String(launch), server.publicKey);
  render(<Root {...(properties as LaunchProperties)} />, { wrapper: RootFrame });
  // Said by a `getByText` that finds nothing: the whole tree would have thousands of lines.
  screen.toJSON = whatIsThere as never;
  await after(100);
  server.requests.length = 0;
  phone.calls = [];
  const isTab = homeTabs.some((tab) => tab.name === name);
  const top = isTab ? { name: 'Home', params: { screen: name, params } } : { name, params };
  const stack = [...below.map((route) => ({ name: route })), top];
  await after(500, () => navigationRef.resetRoot({ index: below.length, routes: stack }));
  return server;
}

/** Milliseconds after a step in which a phone has drawn what follows at once. */
const DRAWING = 50;

/** Takes the step, then lets answers and timers of the given time come. */
export async function after(ms: number, step: () => unknown = () => {}): Promise<void> {
  const pass = (time: number, first = () => {}) =>
    act(async () => {
      first();
      await jest.advanceTimersByTimeAsync(time);
    });
  await pass(Math.min(ms, DRAWING), step as () => void);
  if (ms > DRAWING) await pass(ms - DRAWING);
}

/** The user has gone to another app ("background"), or comes back. */
export const turnApp = (state: AppStateStatus) =>
  after(500, () => {
    AppState.currentState = state;
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    const isRemoved = (at: number) => !!jest.mocked(results[at]!.value.remove).mock.calls.length;
    calls.forEach(([, listen], at) => isRemoved(at) || listen(state));
  });

/** What a user would press: text, accessibility label, or the thing itself. */
type Target = string | RegExp | ReactTestInstance;

/** Most words of a screen that a failure names. */
const MOST_WORDS = 60;

function whatIsThere(): string {
  const words = [
    ...screen.queryAllByText(/[\p{L}\p{N}]/u).map(({ children }) => children.join('')),
    ...screen.queryAllByPlaceholderText(/./).map(({ props }) => props.placeholder),
  ];
  return `There is: ${[...new Set(words)].slice(-MOST_WORDS).join(', ') || 'nothing'}`;
}

/** Names what is there in place of what is missing, and the line of the test that looked for it. */
function missing(target: string | RegExp): Error {
  // It may be an answer: the back end lacks the path, or knows no such record.
  const refused = asked?.refused.map((each) => `The back end refused ${each}\n`).join('') ?? '';
  const error = new Error(`${refused}Not on the screen: ${target}. ${whatIsThere()}`);
  const inTest = (line: string) => !/node_modules|openScreen\.tsx|\(<anonymous>\)/.test(line);
  error.stack = error.stack?.split('\n').filter(inTest).join('\n');
  return error;
}

/** Where several things bear the text. */
interface Place {
  /** A title beside the one that is meant, such as that of its row or card. */
  in: string | RegExp;
}

function find(target: Target, place?: Place): ReactTestInstance {
  if (!(typeof target === 'string' || target instanceof RegExp)) return target;
  let around: Pick<typeof screen, 'queryAllByText' | 'queryAllByLabelText'> = screen;
  let title = place && find(place.in);
  const found = () =>
    around.queryAllByText(target).at(-1) ?? around.queryAllByLabelText(target).at(-1);
  for (; title; title = title.parent ?? undefined) {
    around = within(title);
    if (found()) break;
  }
  const met = found();
  if (!met) throw missing(target);
  return met;
}

const isInLayer = ({ type, parent }: ReactTestInstance): boolean =>
  type === Modal || (!!parent && isInLayer(parent));

/** On a phone each press brings an event, which refers to itself. A screen reader's has no place. */
function press(target: ReactTestInstance, place?: object) {
  const event: Record<string, unknown> = { ...place };
  event.nativeEvent = event;
  fireEvent.press(target, event);
}

/**
 * Presses the target; where several bear the text, the one drawn last, or the one in a place:
 * `tap('明天10:00', { in: '下次跟进时间' })`.
 */
export const tap = (target: Target, how: number | Place = 500) =>
  typeof how === 'number'
    ? after(how, () => press(find(target)))
    : after(500, () => press(find(target, how)));

/** Presses all of them before the screen can change, as quick fingers do. */
export function tapQuickly(...targets: Target[]) {
  const found = targets.map((target) => find(target));
  return after(500, () => found.forEach((target) => press(target)));
}

type Find = () => ReactTestInstance | null | undefined;

/**
 * Two taps of a finger that stays where it is. Nothing is laid out in a test, so `first` and `then`
 * say what lies there at each tap; while something is being sent, a cover takes the second one.
 */
export async function tapTwice(pause: number, first: Find, then: Find = first) {
  const pressThere = (target: ReactTestInstance) =>
    press(target, { pageX: 195, pageY: isInLayer(target) ? 400 + phone.clock : 400 });
  await after(pause, () => pressThere(first()!));
  const met = !screen.queryByTestId('sending') && then();
  await after(2000, () => met && pressThere(met));
}

/** Fills the field with the placeholder, or else with the accessibility label. Its keyboard stays open. */
export const type = (field: string | RegExp, text: string) =>
  after(0, () => {
    const found =
      screen.queryAllByPlaceholderText(field).at(-1) ?? screen.queryAllByLabelText(field).at(-1);
    if (!found) throw missing(field);
    enterField(found);
    fireEvent.changeText(found, text);
  });

const list = () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)!;

/** Pulls the list down, which loads it anew. */
export const pull = (ms = 500) => after(ms, () => list().props.onRefresh());

/** Scrolls the list to its end, which asks for the next page. */
export const reachEnd = (ms = 500) => after(ms, () => fireEvent(list(), 'endReached'));

/** The texts of the host's toasts, oldest first. */
export const toasts = (): string[] =>
  [...phone.callsOf('extra.showLoading'), ...phone.callsOf('util.showTips')]
    .map(([asked]) => asked as { type: string; msg: string })
    .filter(({ type: kind }) => phone.os === 'ios' || kind === 'Toast')
    .map(({ msg }) => msg);

/** The route on top of the stack. */
export const shown = () => getRoutes().at(-1)!;

/** Names of the stack's routes, first to last. */
export const routes = (): string[] => getRoutes().map(({ name }) => name);
