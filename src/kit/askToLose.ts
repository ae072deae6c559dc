import { confirm } from '../services/confirm';

let running = 0;

/** Tells that something typed is being saved, and gives what tells its end. */
export function noteSaving(): () => void {
  running++;
  return () => void running--;
}

/**
 * Asks before something typed is lost. While it is being saved there is nothing
 * to ask: the way out waits for the answer, after which a failure keeps the form.
 * Gives what takes the question away.
 */
export const askToLose = (
  lose: () => void,
  question = '内容尚未保存，确认要退出吗？',
): (() => void) | undefined => (running ? undefined : confirm(question, '确定', lose));
