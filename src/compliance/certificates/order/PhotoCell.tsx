import { StyleSheet } from 'react-native';
import { thumbnail } from '../../../kit/form/items/thumbnail';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

interface PhotoCellProps {
  uri: string;
  label: string;
  onPress: () => void;
}

/** One photo of a row. */
export const PhotoCell = ({ uri, label, onPress }: PhotoCellProps) => (
  <TouchableOpacity accessibilityRole="imagebutton" accessibilityLabel={label} onPress={onPress}>
    <Image source={{ uri: thumbnail(uri) }} resizeMode="cover" style={styles.photo} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  photo: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: viewStyle.radius.chip,
    backgroundColor: viewStyle.grey.page,
  },
});
