import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Size } from './naturalSize';

/** The object store's own frame of a film at its tenth second, at twice the size that it fills. */
const posterAddress = (url: string, { width, height }: Size) =>
  `${url}?x-oss-process=video/snapshot,t_10000,h_${2 * Math.trunc(height)},w_${2 * Math.trunc(width)}`;

/** Covers a player with a frame of its film. */
export function VideoPoster({ url, size }: { url: string; size: Size }) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Image
        source={{ uri: posterAddress(url, size) }}
        style={StyleSheet.absoluteFill}
        onLoad={() => setLoaded(true)}
      />
      {!loaded && (
        <View style={styles.standIn}>
          <Icon iconCode={glyphs.picture} style={styles.glyph} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  standIn: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.grey.page,
  },
  glyph: { fontSize: 40, color: viewStyle.font.color.cccc },
});
