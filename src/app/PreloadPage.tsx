import { View } from 'react-native';
import { viewStyle } from '../look/viewStyle';

/**
 * An Android host starts the module here to have it loaded before it is
 * needed; its `openPage` event then replaces the page.
 */
export function PreloadPage() {
  return <View style={{ height: 44, backgroundColor: viewStyle.background.white }} />;
}
