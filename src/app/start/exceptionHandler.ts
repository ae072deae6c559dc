import { Alert, Platform } from 'react-native';
import { native_action } from '../../services/nativeAPI/native_action';
import { record } from '../../services/nativeAPI/record';

/** Tells the host's error record of an exception. The console gets no text, which may hold a secret. */
export function recordException(error: unknown, isFatal = false): void {
  console.warn('全局异常', error instanceof Error ? error.name : '', isFatal);
  if (!error) return;
  const { name = '', message = String(error), stack } = error as Partial<Error>;
  record.error(`name:${name}---message:${message}`, isFatal, stack);
}

function handleError(error: unknown, isFatal = false): void {
  recordException(error, isFatal);
  if (Platform.OS !== 'ios' || !isFatal) return;
  // The module's own dialogs may no longer draw.
  Alert.alert(
    '提示信息',
    '当前页面发生错误',
    [{ text: '确定', onPress: () => native_action.closeRNPage() }],
    { cancelable: false },
  );
}

export function installExceptionHandler(): void {
  const showToDeveloper = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handleError(error, isFatal);
    // The toolkit says what is missing, such as a native package that is not linked.
    if (__DEV__) showToDeveloper(error, isFatal);
  });
}
