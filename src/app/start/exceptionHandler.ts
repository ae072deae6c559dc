import { Alert, Platform } from 'react-native';
import { nativeAPI } from '../../services/nativeAPI';

function handleError(error: unknown, isFatal = false): void {
  console.warn('全局异常', error instanceof Error ? error.name : '', isFatal);
  if (error) {
    const { name = '', message = String(error) } = error as Partial<Error>;
    nativeAPI.record.error(`name:${name}---message:${message}`, isFatal);
  }
  if (Platform.OS !== 'ios' || !isFatal) return;
  // The module's own dialogs may no longer draw.
  Alert.alert(
    '提示信息',
    '当前页面发生错误',
    [{ text: '确定', onPress: () => nativeAPI.native_action.closeRNPage() }],
    { cancelable: false },
  );
}

export function installExceptionHandler(): void {
  ErrorUtils.setGlobalHandler(handleError);
}
