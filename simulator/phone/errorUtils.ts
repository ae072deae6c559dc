type Handler = (error: unknown, isFatal: boolean) => void;

let handler: Handler = () => {};

/** The toolkit's hook for errors that nobody caught, fed by the browser's own events. */
(globalThis as { ErrorUtils?: unknown }).ErrorUtils = {
  setGlobalHandler(next: Handler) {
    handler = next;
  },
  getGlobalHandler: () => handler,
  /** Called when a module fails as it is evaluated. */
  reportFatalError: (error: unknown) => window.reportError(error),
};

window.addEventListener('error', ({ error }) => handler(error, true));
window.addEventListener('unhandledrejection', ({ reason }) => handler(reason, false));
