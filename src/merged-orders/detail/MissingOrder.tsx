import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { heDanPictures } from '../pictures';

/** In place of an order that is gone or could not be read. */
export const MissingOrder = ({ onHome }: { onHome: () => void }) => (
  <View style={styles.page}>
    <Image source={{ uri: heDanPictures.missingOrder }} style={styles.picture} />
    <Text style={viewStyle.text.body}>该合单无法查看</Text>
    <Text style={viewStyle.text.note}>请到大厅查看其它合单信息</Text>
    <Button outlined title="返回首页" style={styles.button} onPress={onHome} />
  </View>
);

const styles = StyleSheet.create({
  page: { ...viewStyle.style.page, alignItems: 'center', paddingTop: 160, rowGap: 4 },
  picture: { width: 96, height: 96 },
  button: { marginTop: viewStyle.space.edge },
});
