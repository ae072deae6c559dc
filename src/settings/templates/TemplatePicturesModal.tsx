import { Modal, Pressable, ScrollView, StyleSheet, View } from 'react-native';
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
  <Modal
    transparent
    statusBarTranslucent
    animationType="fade"
    visible={visible}
    onRequestClose={okClick}
  >
    <View style={styles.layer}>
      <Pressable accessibilityLabel="关闭" style={styles.side} onPress={okClick} />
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
      <Pressable accessibilityLabel="关闭" style={styles.side} onPress={okClick} />
    </View>
  </Modal>
);

const { radius, background } = viewStyle;

const styles = StyleSheet.create({
  layer: { flex: 1, flexDirection: 'row', backgroundColor: background.black_0_6 },
  side: { flex: 1 },
  panel: {
    flexGrow: 0,
    marginVertical: 60,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  pictures: { alignItems: 'center', padding: 8 },
});
