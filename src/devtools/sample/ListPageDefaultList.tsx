/*
 * Fills a page with the shop list, twenty shops to a page.
 */
import { View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { ShopList } from './ShopList';

export const ListPageDefaultList = () => (
  <View style={viewStyle.style.page}>
    <ShopList pageSize={20} />
  </View>
);
