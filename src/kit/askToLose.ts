import { useEffect } from 'react';
import { useInstance } from '../look/layer/instances';
import { confirm } from '../services/confirm';
import { isSaving, noteUnsaved } from '../services/unsaved';

/**
 * Asks before something typed is lost. While it is being saved there is nothing
 * to ask: the way out waits for the answer, after which a failure keeps the form.
 * Gives what takes the question away.
 */
export const askToLose = (
  lose: () => void,
  question = '内容尚未保存，确认要退出吗？',
): (() => void) | undefined => (isSaving() ? undefined : confirm(question, '确定', lose));

/** The way out of a sheet. Once something is begun in it the user is asked first, also before a page from outside closes it. */
export function useAskToClose(isBegun: boolean, onClose: () => void): () => void {
  const instance = useInstance();
  useEffect(() => {
    return isBegun ? noteUnsaved({ instance, ask: askToLose }) : undefined;
  }, [isBegun, instance]);
  return isBegun ? () => void askToLose(onClose) : onClose;
}
