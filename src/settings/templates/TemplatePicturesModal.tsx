import { ScrollView, StyleSheet } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ResumeTemplateRecord } from '../routes';

interface TemplatePicturesModalProps {
  visible: boolean;
  imageList?: NonNullable<ResumeTemplateRecord['templatePicVOList']>;
  /** A tap beside the pictures. */
  okClick: () => void;
}

const WIDTH = viewStyle.device.width - 116;

/** All pictures of a template, one under another. */
export const TemplatePicturesModal = ({
  visible,
  imageList = [],
  okClick,
}: TemplatePicturesModalProps) => (
  <Layer visible={visible} onClose={okClick} shade={background.black_0_6}>
    <ScrollView style={styles.panel} contentContainerStyle={styles.pictures}>
      {imageList.map(({ url, width, height }, index) => (
        <Image
          key={index}
          source={{ uri: url ?? '' }}
          resizeMode="contain"
          // One whose size is unknown gets a square.
          style={{ width: WIDTH, height: width && height ? (WIDTH * height) / width : WIDTH }}
        />
      ))}
    </ScrollView>
  </Layer>
);

const { radius, background } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    marginVertical: 60,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  pictures: { alignItems: 'center', padding: 8 },
});
