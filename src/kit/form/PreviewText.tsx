import { useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { PreveiwControlContext } from './PreveiwControlContext';

export interface PreviewTextProps {
  value?: ReactNode;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  onPress?: () => void;
  /** Drawn before and after the value, once it is there. */
  preInnerView?: ReactNode;
  nextInnerView?: ReactNode;
  /** Width of the bar that stands for the value. */
  previewWidth?: number;
}

/** A text that is a grey bar while its area is a preview. */
export function PreviewText({
  value,
  style,
  numberOfLines,
  onPress,
  preInnerView,
  nextInnerView,
  previewWidth = 50,
}: PreviewTextProps) {
  const isPreview = useContext(PreveiwControlContext);
  return (
    <Text
      style={[isPreview && styles.centered, style]}
      numberOfLines={numberOfLines}
      onPress={onPress}
    >
      {isPreview ? (
        <View style={[styles.bar, { width: previewWidth }]} />
      ) : (
        <>
          {preInnerView}
          {value}
          {nextInnerView}
        </>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  bar: { height: 14, borderRadius: 4, backgroundColor: viewStyle.colours.previewBar },
});
