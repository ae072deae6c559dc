/*
 * Shows the cover of a live course in a 16:9 field, or a placeholder while there is none, with two
 * buttons at its lower edge. It keeps no state: the buttons only call the parent, and a new
 * picture appears once the parent passes another coverUrl.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface CoverChooserProps {
  /**
   * An empty string means that no cover is chosen yet and brings up the placeholder.
   */
  coverUrl: string;
  onTemplate: () => void;
  onUpload: () => void;
}

/** The cover of a new live course, and where it can come from. */
export const CoverChooser = ({ coverUrl, onTemplate, onUpload }: CoverChooserProps) => (
  <View style={styles.cover}>
    {coverUrl ? (
      <Image
        accessibilityLabel="课程封面"
        source={{ uri: coverUrl }}
        style={StyleSheet.absoluteFill}
      />
    ) : (
      <View style={styles.empty}>
        <Icon iconCode={glyphs.picture} style={styles.glyph} />
        <Text style={viewStyle.text.note}>请设定直播课程的封面</Text>
      </View>
    )}
    <View style={styles.buttons}>
      <Button title="使用模板图" onPress={onTemplate} />
      <Button title="上传图片" onPress={onUpload} />
    </View>
  </View>
);

const { space, grey } = viewStyle;

/**
 * The picture is laid out absolutely and takes no room, so flex-end is what holds the buttons at
 * the bottom over it. The placeholder fills the room above them instead.
 */
const styles = StyleSheet.create({
  cover: {
    justifyContent: 'flex-end',
    aspectRatio: 16 / 9,
    backgroundColor: grey.off,
  },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: space.gap },
  glyph: { fontSize: 40, color: grey.hint },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    columnGap: space.edge,
    paddingBottom: space.edge,
  },
});
