import { KeyboardAvoidingView, Platform, type ViewProps } from 'react-native';
import { topBarHeight } from '../look/device';

interface KeyboardRoomProps extends ViewProps {
  /** The screen has no header above it. */
  isWhole?: boolean;
}

/** A page that gives way to the keyboard. On Android the window itself does. */
export const KeyboardRoom = ({ isWhole, ...view }: KeyboardRoomProps) => (
  <KeyboardAvoidingView
    {...view}
    behavior={Platform.OS === 'ios' ? 'padding' : undefined}
    keyboardVerticalOffset={isWhole ? 0 : topBarHeight}
  />
);
