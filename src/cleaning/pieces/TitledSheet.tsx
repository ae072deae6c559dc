import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { EntrySheet } from '../../kit/sheets/EntrySheet';

interface TitledSheetProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  headHeight?: number;
  /** Of the panel. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lays something to choose or to read over the bottom of the screen, under a title with a cross. */
export const TitledSheet = ({
  visible,
  title,
  onClose,
  headHeight = viewStyle.height.listRow,
  style,
  children,
}: TitledSheetProps) => (
  <EntrySheet visible={visible} onClose={onClose}>
    <View style={[styles.panel, style]}>
      <View style={[styles.head, { height: headHeight }]}>
        <Text style={viewStyle.text.title}>{title}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={[styles.close, { width: headHeight }]}
          onPress={onClose}
        >
          <Icon iconCode={glyphs.close} style={styles.cross} />
        </TouchableOpacity>
      </View>
      {children}
    </View>
  </EntrySheet>
);

const { radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
    overflow: 'hidden',
  },
  head: { alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { fontSize: 16, color: font.color.c999 },
});
