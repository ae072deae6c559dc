import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useBackKey } from '../../kit/leaving/useBackKey';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { useIdleHeader } from '../useIdleHeader';

/** A page with buttons of its own in its header, and its own answer to the back key. */
export function NormalPage({ navigation }: ScreenProps<'NormalPage'>) {
  useIdleHeader(navigation);
  useBackKey(navigation, () => goBack(navigation));
  return (
    <View style={styles.page}>
      <Text>renderHeader</Text>
      <Text>renderBody</Text>
      <Text>renderFooter</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
});
