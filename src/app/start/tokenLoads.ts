import { message } from '../../services/eventChannel';
import { failureOf } from '../../services/failure';
import { appTool } from '../../services/publicTool/appTool';
import { loadCustomerApp } from '../../services/publicTool/shop';
import { refetchAll } from '../../services/request/changes';
import { LOGIN_ENDED } from '../../services/request/envelope';
import { myToken } from '../../services/login/session';
import { readMe } from '../../services/staff';

const FIRST_PAUSE = 3000;

/**
 * What the module loads once it holds a token. Each load fails for itself,
 * silently, and is tried again after ever longer pauses: screens rely on the
 * user and the shop also when the module started without a network. Gives back
 * the operation that ends it.
 */
function startLoads(): () => void {
  const waiting = new Set<ReturnType<typeof setTimeout>>();
  const loads = [
    loadCustomerApp,
    appTool.getShopInfo,
    // Colleagues may have changed the user's record since, or moved him to another shop.
    readMe,
    appTool.getAuntCallName,
  ];
  let isOver = false;

  async function run(load: () => Promise<unknown>, pause: number) {
    try {
      await load();
    } catch (failure) {
      console.log('启动数据加载失败');
      const isExpired = failureOf(failure).rescode === LOGIN_ENDED;
      if (isOver || isExpired) return;
      const timer = setTimeout(() => {
        waiting.delete(timer);
        void run(load, pause * 2);
      }, pause);
      waiting.add(timer);
    }
  }
  for (const load of loads) void run(load, FIRST_PAUSE);

  return () => {
    isOver = true;
    waiting.forEach(clearTimeout);
  };
}

/** Runs these loads for the present login and for each that follows, which also has the screen in front ask again. */
export function loadForEachLogin(): () => void {
  const start = () => (myToken() ? startLoads() : () => {});
  let end = start();
  // The launch still tells its own login, for which the first screen asks already.
  let isLaunching = true;
  void Promise.resolve().then(() => (isLaunching = false));
  const stop = message.subscribe('login', () => {
    if (isLaunching) return;
    end();
    refetchAll();
    end = start();
  });
  return () => {
    stop();
    end();
  };
}
