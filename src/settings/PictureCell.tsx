import { StyleSheet } from 'react-native';
import { ChooseRow } from '../kit/form/rows';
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
  <ChooseRow label={name} onPress={onPress} looks={{ arrow: styles.arrow }}>
    <Image source={{ uri: String(uri ?? '') }} style={styles.picture} />
  </ChooseRow>
);

const styles = StyleSheet.create({
  picture: { width: 32, height: 32, borderRadius: viewStyle.radius.chip },
  // As that of the other settings.
  arrow: { marginLeft: viewStyle.space.gap, marginRight: -5, color: viewStyle.grey.hint },
});
