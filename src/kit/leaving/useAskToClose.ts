import { isTyped, useTyped } from '../../look/layer/typed';
import { askToLose } from '../../services/navigation/unsaved';

/**
 * The way out of a sheet, which asks first once something is typed or `isBegun`
 * in it, and what its fields tell by `TypedContext`.
 */
export function useAskToClose(
  onClose: () => void,
  ...[isBegun, isOpen, keepsTexts]: Parameters<typeof useTyped>
) {
  const typed = useTyped(isBegun, isOpen, keepsTexts);
  return { typed, leave: () => (isTyped(typed) ? void askToLose(onClose) : onClose()) };
}
