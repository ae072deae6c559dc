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
  <ChooseRow label={name} onPress={onPress} looks={looks}>
    <Image source={{ uri: String(uri ?? '') }} style={styles.picture} />
  </ChooseRow>
);

const styles = StyleSheet.create({
  picture: { width: 32, height: 32, borderRadius: viewStyle.radius.chip },
});

/** As those of the other settings. */
const looks = StyleSheet.create({
  row: { height: 60 },
  arrow: { marginLeft: viewStyle.space.gap, marginRight: -5, color: viewStyle.grey.hint },
});
