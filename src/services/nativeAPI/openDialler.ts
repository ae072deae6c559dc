import { AppState, Linking } from 'react-native';

/**
 * Opens the phone's dialler, and tells whether it did: screens take `telTool.call`, which says why
 * not. An iPhone asks the user first, above the app, and fails as well when he says no: that is no
 * fault.
 */
export async function openDialler(number: string): Promise<boolean> {
  let isAsked = false;
  const listener = AppState.addEventListener('change', () => {
    isAsked = true;
  });
  try {
    // Asked before, a phone denies whatever its host does not list.
    await Linking.openURL(`tel:${number}`);
    return true;
  } catch (failure) {
    if (isAsked) return false;
    throw failure;
  } finally {
    listener.remove();
  }
}
