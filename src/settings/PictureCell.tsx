import { StyleSheet } from 'react-native';
import { SingleChooseText } from '../kit/form/items/SingleChooseText';
import { Image } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';
import type { SentText } from '../services/request/sent';

interface PictureCellProps {
  name: string;
  uri?: SentText;
  onPress: () => void;
}

/** A setting that is a picture. */
export const PictureCell = ({ name, uri, onPress }: PictureCellProps) => (
  <SingleChooseText
    labelText={name}
    customValueView={<Image source={{ uri: String(uri ?? '') }} style={styles.picture} />}
    rightCallBack={onPress}
    rightIconStyle={styles.arrow}
  />
);

const styles = StyleSheet.create({
  picture: { width: 32, height: 32, borderRadius: viewStyle.radius.chip },
  // As that of the other settings.
  arrow: { marginLeft: viewStyle.space.gap, marginRight: -5, color: viewStyle.grey.hint },
});
