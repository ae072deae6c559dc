import HMRClient from 'metro-runtime/modules/HMRClient';
import * as refreshRuntime from 'react-refresh/runtime';

/**
 * Changes of the source appear in the running page: what was typed and the open
 * screen stay. A change that no component can take over loads the page again.
 */

type ModuleId = number;
interface LoadedModule {
  verboseName: string;
  isInitialized: boolean;
  hot: { accept(): void };
}
type Users = Record<ModuleId, ModuleId[]>;
interface MetroGlobals {
  __ReactRefresh: object;
  __r: { getModules(): Map<ModuleId, LoadedModule> };
  __accept: (id: ModuleId, factory: unknown, dependencies: unknown, users: Users) => void;
}
declare global {
  interface Window {
    showBuildError(message: string): void;
  }
}

const metro = globalThis as unknown as MetroGlobals;
const replaceModule = metro.__accept;

// Before the renderer is loaded, which reports to it.
refreshRuntime.injectIntoGlobalHook(window);
metro.__ReactRefresh = refreshRuntime;

metro.__accept = (id, factory, dependencies, users) => {
  const modules = metro.__r.getModules();
  // What the entry does can be done again.
  for (const { verboseName, hot } of modules.values()) if (verboseName === 'index.js') hot.accept();
  // Metro would evaluate every screen that uses the module, also those that nobody has opened.
  const isEvaluated = (user: ModuleId) => modules.get(user)?.isInitialized;
  const evaluated = Object.entries(users).map(([used, all]) => [used, all.filter(isEvaluated)]);
  replaceModule(id, factory, dependencies, Object.fromEntries(evaluated));
};

function followChanges(bundle: string) {
  const client = new HMRClient(`ws://${window.location.host}/hot`);
  client.on('update-start', () => document.getElementById('build-error')?.remove());
  client.on('error', ({ type, message }) => {
    // The server was started anew.
    if (type === 'GraphNotFoundError') window.location.reload();
    else window.showBuildError(message);
  });
  client.enable();
  client.send(JSON.stringify({ type: 'register-entrypoints', entryPoints: [bundle] }));
}

// A page that a test drives stays as it is.
if (!navigator.webdriver) followChanges((document.currentScript as HTMLScriptElement).src);
