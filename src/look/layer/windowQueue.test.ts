import {
  areWindowsMoving,
  dropWindow,
  isOpenWindow,
  wantWindow,
  windowComes,
  windowMoved,
  type PhoneWindow,
} from './windowQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A menu, a sheet with a picker in it, and a dialog beside them. */
function openAll() {
  const menu: PhoneWindow = {};
  const sheet: PhoneWindow = {};
  const picker: PhoneWindow = { outer: sheet };
  const dialog: PhoneWindow = {};
  const all = { menu, sheet, picker, dialog };
  return {
    ...all,
    opened: () =>
      Object.entries(all)
        .filter(([, own]) => isOpenWindow(own))
        .map(([name]) => name)
        .join(),
  };
}

test('one window at a time comes or goes, as the phone tells it', () => {
  const { menu, dialog, opened } = openAll();
  wantWindow(menu, true);
  wantWindow(dialog, true);
  expect(opened()).toBe('menu');
  wantWindow(menu, false);
  // It still comes.
  windowMoved(menu, false);
  expect(opened()).toBe('menu');
  windowMoved(menu, true);
  expect(opened()).toBe('');
  windowMoved(menu, false);
  expect(opened()).toBe('dialog');
  dropWindow(dialog);
  jest.runAllTimers();
});

test('a window that holds another goes after it, and none opens beside them', () => {
  const { sheet, picker, dialog, opened } = openAll();
  wantWindow(picker, true);
  expect(opened()).toBe('');
  wantWindow(sheet, true);
  windowMoved(sheet, true);
  wantWindow(dialog, true);
  windowMoved(picker, true);
  expect(opened()).toBe('sheet,picker');
  wantWindow(sheet, false);
  // The phone would ignore it while the other one still goes.
  jest.advanceTimersByTime(900);
  expect(opened()).toBe('sheet');
  windowMoved(picker, false);
  expect(opened()).toBe('');
  windowMoved(sheet, false);
  expect(opened()).toBe('dialog');
  dropWindow(dialog);
  dropWindow(picker);
  jest.runAllTimers();
});

test('a window whose owner goes keeps the next one waiting until it must have gone', () => {
  const { menu, dialog, opened } = openAll();
  wantWindow(menu, true);
  windowMoved(menu, true);
  dropWindow(menu);
  wantWindow(dialog, true);
  expect([opened(), areWindowsMoving()]).toEqual(['', true]);
  jest.advanceTimersByTime(600);
  expect(opened()).toBe('dialog');
  windowMoved(dialog, true);
  expect(areWindowsMoving()).toBe(false);
  dropWindow(dialog);
  jest.runAllTimers();
});

test('a window that the phone refuses lets others have their turn, and is tried again', () => {
  const { menu, dialog, opened } = openAll();
  wantWindow(menu, true);
  wantWindow(dialog, true);
  jest.advanceTimersByTime(1000);
  expect(opened()).toBe('');
  jest.advanceTimersByTime(600);
  expect(opened()).toBe('dialog');
  windowMoved(dialog, true);
  wantWindow(dialog, false);
  windowMoved(dialog, false);
  expect(opened()).toBe('menu');
  dropWindow(menu);
  dropWindow(dialog);
  jest.runAllTimers();
});

test('a window that a busy phone has let in is not told to go while it still comes', () => {
  const { menu, opened } = openAll();
  wantWindow(menu, true);
  jest.advanceTimersByTime(900);
  windowComes(menu);
  jest.advanceTimersByTime(900);
  expect([opened(), areWindowsMoving()]).toEqual(['menu', true]);
  windowMoved(menu, true);
  // The phone was turned.
  windowComes(menu);
  expect(areWindowsMoving()).toBe(false);
  dropWindow(menu);
  jest.runAllTimers();
});
