import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FadeIn } from '../look/layer/FadeIn';
import { TouchableOpacity } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

interface DropDownPanelProps {
  show: boolean;
  /** Called by a tap on the shade, which else only covers what lies below. */
  onCancel?: () => void;
  /** Where it lies, when that is not the whole of its parent. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** It is as high as its options then, up to this. */
  maxHeight?: number;
  /** Colour of what lies below the options. */
  shade?: string;
  children: ReactNode;
}

/** Options that drop down over a list, with a shade below them. */
export const DropDownPanel = ({
  show,
  onCancel,
  style,
  contentStyle,
  maxHeight,
  shade = viewStyle.background.black_0_2,
  children,
}: DropDownPanelProps) =>
  show && (
    <FadeIn style={[StyleSheet.absoluteFill, style]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={[styles.options, maxHeight ? { maxHeight } : styles.fixed]}
        contentContainerStyle={contentStyle}
      >
        {children}
      </ScrollView>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭"
        aria-hidden={!onCancel}
        disabled={!onCancel}
        activeOpacity={1}
        style={[styles.shade, { backgroundColor: shade }]}
        onPress={onCancel}
      />
    </FadeIn>
  );

const styles = StyleSheet.create({
  options: { flexGrow: 0, backgroundColor: viewStyle.background.white },
  fixed: { height: 300 },
  shade: { flex: 1 },
});
