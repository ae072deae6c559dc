import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { FOOT } from './usePosterLayers';

/** Takes the place of the tools while an element is touched: what is let go here is deleted. */
export function DeleteZone({ isOver }: { isOver: boolean }) {
  const color = isOver ? viewStyle.colours.deleteZone : viewStyle.font.color.white;
  return (
    <View style={styles.zone}>
      <Icon iconCode={isOver ? glyphs.dropBin : glyphs.bin} style={[styles.glyph, { color }]} />
      <Text style={styles.text}>{isOver ? '松手即可删除' : '拖到此处删除'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  zone: { alignItems: 'center', justifyContent: 'center', height: FOOT, rowGap: 4 },
  glyph: { fontSize: 26 },
  text: { fontSize: 12, color: viewStyle.font.color.white },
});
