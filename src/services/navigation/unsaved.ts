import { frontInstance, frontOwn, isOpen, type Instance } from '../../look/layer/instances';
import { isTypedAbove } from '../../look/layer/typed';
import { surprise } from '../../look/secondTap';
import { confirm } from '../feedback/confirm';

interface Unsaved {
  instance?: Instance;
  /** Asks whether it may be lost, and then does what would lose it. */
  ask: (lose: () => void) => void;
}

/** Forms that hold what nobody has saved, newest last. */
const unsaved = new Set<Unsaved>();

/** Milliseconds until a form has been drawn with the answer to its save. */
const FOLLOWING = 100;

interface Saving {
  instance?: Instance;
  /** Whether the user has its screen before him. */
  isInFront: () => boolean;
}

const saving = new Set<Saving>();
const waiting = new Set<() => void>();

/** Tells of something typed that would be lost, and gives what tells its end. */
export function noteUnsaved(entry: Unsaved): () => void {
  unsaved.add(entry);
  return () => void unsaved.delete(entry);
}

/** Tells that something typed is being saved, and gives what tells its end. */
export function noteSaving(entry: Saving): () => void {
  saving.add(entry);
  return () => {
    if (!saving.delete(entry)) return;
    // The form follows the answer first: it closes, or holds again what was refused.
    setTimeout(() => {
      const steps = [...waiting];
      waiting.clear();
      steps.forEach((step) => step());
    }, FOLLOWING);
  };
}

const savingIn = (instance?: Instance) =>
  [...saving].filter((entry) => entry.instance === instance);

/** Whether what the user has before him is being saved, and not only a form below it. */
const isSaving = (): boolean => savingIn(frontInstance()).some(({ isInFront }) => isInFront());

/**
 * Asks before something typed is lost. While it is being saved there is nothing
 * to ask: the way out waits for the answer, after which a failure keeps the form.
 * Gives what takes the question away.
 */
export const askToLose = (
  lose: () => void,
  question = '内容尚未保存，确认要退出吗？',
): (() => void) | undefined => (isSaving() ? undefined : confirm(question, '确定', lose));

/**
 * Takes a step from outside that closes screens. Whoever has something unsaved
 * on them is asked first, as on his own way back; while it is being saved, the
 * step waits for the answer. `stays` is the key of a screen that is not closed.
 */
export function beforeLosing(lose: () => void, instance = frontOwn(), stays?: string): void {
  // It was closed while the step waited.
  if (!isOpen(instance)) return;
  if (savingIn(instance).length) {
    waiting.add(() => beforeLosing(lose, instance, stays));
    return;
  }
  let isAsked = false;
  // Who gives up a form gives up what he has typed above it.
  const loseTyped = () => {
    if (!isAsked && instance && isTypedAbove(instance, stays)) askToLose(lose);
    else lose();
  };
  const step = [...unsaved]
    .filter((entry) => entry.instance === instance)
    .reduce(
      (next, { ask }) =>
        () =>
          ask(next),
      loseTyped,
    );
  surprise();
  step();
  isAsked = true;
}
