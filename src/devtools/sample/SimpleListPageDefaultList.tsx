/*
 * Shows the shop list with ten shops to a page, on a background style of its own.
 */
import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { ShopList } from './ShopList';

export const SimpleListPageDefaultList = () => (
  <View style={styles.page}>
    <ShopList pageSize={10} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
});
