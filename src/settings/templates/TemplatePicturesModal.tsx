/*
 * Shows pictures under each other in a scrolling panel above a shaded screen. Whether it is open
 * is up to its owner, which gets okClick when the layer is closed and then has to set visible to
 * false.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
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

/** All pictures of a template, one under another. */
export function TemplatePicturesModal({
  visible,
  imageList = [],
  okClick,
}: TemplatePicturesModalProps) {
  // Every picture gets this width, and its height follows its own proportions. In a window 375
  // wide it is 259, so a picture of 1000 by 2000 is drawn 518 high, and one without a width or
  // height 259 by 259.
  const side = useWindowDimensions().width - 116;
  return (
    <Layer visible={visible} onClose={okClick} shade={background.black_0_6}>
      <ScrollView style={styles.panel} contentContainerStyle={styles.pictures}>
        {imageList.map(({ url, width, height }, index) => (
          <Image
            key={index}
            source={{ uri: url ?? '' }}
            resizeMode="contain"
            // One whose size is unknown gets a square.
            style={{ width: side, height: width && height ? (side * height) / width : side }}
          />
        ))}
      </ScrollView>
    </Layer>
  );
}

/**
 * The component takes its shade from here too, when it is drawn.
 */
const { radius, background } = viewStyle;

/**
 * Without flexGrow 0 the ScrollView would fill the height it is given, and a single small picture
 * would stand in a tall white panel.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    marginVertical: 60,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  pictures: { alignItems: 'center', padding: 8 },
});
