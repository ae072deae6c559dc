/*
 * Shows an example picture, with an explanation if there is one, in a sheet at the foot of the
 * screen. The sheet makes the picture's address from its file name, and ExamplePicture asks for
 * the size first and draws the picture only then. Meanwhile an empty area of the same height holds
 * the place.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { settings } from '../../config/settings';
import { queryPictureSize } from '../../services/pictures/pictureSize';

export interface Example {
  /** File name of the picture among the examples. */
  picture: string;
  /**
   * When it is missing or empty, the picture follows the title directly.
   */
  explanation?: string;
}

/** Shows what a setting does to the site. */
export const ExampleSheet = ({ example, onClose }: { example: Example; onClose: () => void }) => (
  <Layer onClose={onClose} shade={background.black_0_6} at="foot">
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={text.page}>示例</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭示例"
          hitSlop={12}
          style={styles.close}
          onPress={onClose}
        >
          <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
        </TouchableOpacity>
      </View>
      {!!example.explanation && <Text style={text.body}>{example.explanation}</Text>}
      <ExamplePicture
        address={`${settings.hosts.image}/pelcloud/0/image/${encodeURIComponent(example.picture)}`}
      />
    </View>
  </Layer>
);

function ExamplePicture({ address }: { address: string }) {
  const size = useLoad(queryPictureSize, [address], { quiet: true });
  // 0 stands for a size that isn't there. The area then takes UNKNOWN_WIDTH and no picture is
  // drawn, so width / height is never worked out as 0 / 0.
  const width = viewStyle.px2dp(size.value?.width ?? 0);
  const height = viewStyle.px2dp(size.value?.height ?? 0);
  return (
    <ScrollView style={[styles.area, { width: width || UNKNOWN_WIDTH }]}>
      {width > 0 && (
        <Image source={{ uri: address }} style={{ width: '100%', aspectRatio: width / height }} />
      )}
    </ScrollView>
  );
}

const { text, space, radius, font, background, bottomSafeHeight } = viewStyle;
/**
 * Chosen with || and not ??, because the unknown width arrives as 0.
 */
const UNKNOWN_WIDTH = 264;

/**
 * The area is 382 high whatever the picture, and maxWidth holds it within the sheet's padding. A
 * picture of 600 by 1200 in a space 300 wide is drawn 300 by 600, and the rest is reached by
 * scrolling.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    rowGap: space.edge,
    padding: space.edge,
    paddingBottom: space.edge + bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  head: { alignSelf: 'stretch', alignItems: 'center' },
  close: { position: 'absolute', top: 4, right: 4 },
  closeGlyph: { fontSize: 18, color: font.color.c666 },
  area: { flexGrow: 0, maxWidth: '100%', height: 382 },
});
