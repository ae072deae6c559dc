/** Metro's own client for changes of the source. */
declare module 'metro-runtime/modules/HMRClient' {
  export default class HMRClient {
    constructor(address: string);
    on(event: string, listener: (body: { type: string; message: string }) => void): void;
    enable(): void;
    send(message: string): void;
  }
}
declare module 'react-refresh/runtime' {
  export function injectIntoGlobalHook(page: Window): void;
}
