import { StyleSheet } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { Icon } from '../../../look/Icon';
import { Image, Pressable, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { examPicture } from '../examPicture';

interface SamplePhotoProps {
  visible: boolean;
  onClose: () => void;
}

/** What a photo for a certificate looks like. A tap anywhere closes it. */
export const SamplePhoto = ({ visible, onClose }: SamplePhotoProps) => (
  <Layer visible={visible} onClose={onClose} shade={background.black_0_6}>
    <Pressable accessible={false} onPress={onClose}>
      <Image source={{ uri: examPicture('certificate_photo_demo') }} style={styles.photo} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭"
        hitSlop={8}
        style={styles.close}
        onPress={onClose}
      >
        <Icon iconCode={glyphs.close} style={styles.glyph} />
      </TouchableOpacity>
    </Pressable>
  </Layer>
);

const { background, font } = viewStyle;
const CLOSE = 30;

const styles = StyleSheet.create({
  photo: { width: 206, height: 313 },
  close: {
    position: 'absolute',
    top: -CLOSE / 2,
    right: -CLOSE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    width: CLOSE,
    height: CLOSE,
    borderRadius: CLOSE / 2,
    backgroundColor: background.black_0_8,
  },
  glyph: { fontSize: 14, color: font.color.white },
});
