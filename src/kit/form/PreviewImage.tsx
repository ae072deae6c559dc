import { useContext, useState } from 'react';
import {
  StyleSheet,
  View,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { settings } from '../../config/settings';
import { Icon } from '../../look/Icon';
import { Image } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { PreveiwControlContext } from './PreveiwControlContext';

export interface PreviewImageProps {
  uri?: string | null;
  /** Its width and height are those of the whole component. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
}

const standBy = `${settings.hosts.objectStore}/queloresource/appimage/image_preview_bg.png?x-oss-process=image/resize,m_lfit,h_200,w_200`;

/** A picture under a grey cover until it has loaded; while its area is a preview, only the cover. */
export function PreviewImage({ uri, style, resizeMode }: PreviewImageProps) {
  const isPreview = useContext(PreveiwControlContext);
  const [isCovered, setCovered] = useState(true);
  const [loaded, setLoaded] = useState<string>();
  const address = (!isPreview && uri) || undefined;
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const sides = [width, height].filter((side) => typeof side === 'number');

  return (
    <View style={[styles.frame, isPreview && styles.preview, style as StyleProp<ViewStyle>]}>
      {!!address && address !== loaded && (
        <Image source={{ uri: standBy }} style={StyleSheet.absoluteFill} />
      )}
      {!!address && (
        <Image
          source={{ uri: address }}
          resizeMode={resizeMode}
          style={StyleSheet.absoluteFill}
          onLoad={() => setLoaded(address)}
          onLoadEnd={() => setCovered(false)}
        />
      )}
      {isCovered && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Icon
            iconCode={glyphs.picture}
            style={[styles.glyph, { fontSize: Math.min(40, ...sides) }]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  preview: { borderRadius: 4, backgroundColor: viewStyle.grey.page },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: viewStyle.grey.page },
  glyph: { color: viewStyle.font.color.cccc },
});
