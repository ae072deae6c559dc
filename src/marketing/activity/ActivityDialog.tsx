import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface ActivityDialogProps {
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A card over the activity, closed by the mark below it alone. */
export function ActivityDialog({ visible, onClose, children }: ActivityDialogProps) {
  const width = useWindowDimensions().width * 0.8;
  return (
    <Layer visible={visible} shade={background.black_0_6}>
      <View style={[styles.card, { width, maxHeight: width * 1.46 }]}>
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭"
        style={styles.close}
        onPress={onClose}
      >
        <Icon iconCode={glyphs.closeRing} style={styles.glyph} />
      </TouchableOpacity>
    </Layer>
  );
}

const { space, radius, background, font } = viewStyle;

const styles = StyleSheet.create({
  card: { borderRadius: radius.card, backgroundColor: background.white },
  content: { alignItems: 'center', padding: space.wide, rowGap: space.edge },
  close: { alignItems: 'center', justifyContent: 'center', width: 64, height: 64 },
  glyph: { fontSize: 32, color: font.color.white },
});
