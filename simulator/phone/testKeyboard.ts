import { Keyboard } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

/** Milliseconds until a field has heard that its keyboard was closed. */
const GOES = 20;

/** What was typed into last: it has the focus, and the keyboard, until something takes them away. */
let field: ReactTestInstance | undefined;

/** A field that is no longer drawn has lost both. */
function isOpen(): boolean {
  try {
    return !!field?.props;
  } catch {
    return false;
  }
}

function leaveField(): void {
  if (isOpen()) field!.props.onBlur?.({ nativeEvent: {} });
  field = undefined;
}

/** The user taps a field: the one before is left. */
export function enterField(next: ReactTestInstance): void {
  if (isOpen() && field === next) return;
  leaveField();
  field = next;
  field.props.onFocus?.({ nativeEvent: {} });
}

export const forgetField = (): void => void (field = undefined);

Object.assign(Keyboard, {
  isVisible: isOpen,
  dismiss() {
    const left = field;
    if (left) setTimeout(() => field === left && leaveField(), GOES);
  },
});
