/*
 * Masks texts before handing them to the host's log, and gives the caller nothing back.
 */
import { LogType } from '../enums';
import { tellHost } from '../host/hostCall';
import { maskText } from '../values/mask';

/** Lines and errors for the host's log. */
export const record = {
  error(errorInfo?: unknown, showDialog = false, stack?: string): void {
    // Without a stack the spread adds no `stack` key at all.
    tellHost('extra', 'recordError', {
      errorInfo: maskText(errorInfo),
      showDialog,
      ...(stack && { stack: maskText(stack) }),
    });
  },

  log(text?: unknown, type: LogType = LogType.INFO): void {
    tellHost('extra', 'logRecord', { log: maskText(text), type });
  },
};
