import { offerModule } from './hostModule';
import { hostModules } from './modules';

/** The host's native modules, each looked up anew at every access. */
export const NativeModules: Record<string, any> = {};

for (const [name, operations] of Object.entries(hostModules)) {
  Object.defineProperty(NativeModules, name, {
    enumerable: true,
    configurable: true,
    get: () => offerModule(name, operations),
  });
}
