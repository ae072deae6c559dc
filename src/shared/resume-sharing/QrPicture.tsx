import { StyleSheet } from 'react-native';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** A code of 80 points; a grey square until it has its address. */
export const QrPicture = ({ uri }: { uri: string }) => (
  <Image
    source={{ uri }}
    style={[styles.picture, !uri && styles.missing]}
    accessibilityLabel="二维码"
  />
);

const styles = StyleSheet.create({
  picture: { width: 80, height: 80 },
  missing: { backgroundColor: viewStyle.background.E5E5E5 },
});
