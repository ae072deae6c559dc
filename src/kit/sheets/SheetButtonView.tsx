import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isEmpty } from '../../services/values/checks';
import type { SheetButton } from './ShareBottomModal';

interface SheetButtonViewProps {
  button: SheetButton;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** A picture in a framed box, with its title under it. */
export function SheetButtonView({ button, imageStyle, textStyle, onPress }: SheetButtonViewProps) {
  const { title, uri, icon, iconWidth = 32, desc, color } = button;
  const hasLabel = !isEmpty(desc);
  return (
    <TouchableOpacity isFinal accessibilityRole="button" style={styles.button} onPress={onPress}>
      <View style={[styles.box, hasLabel && styles.labelled]}>
        {icon ?? (
          <Image
            resizeMode="contain"
            source={{ uri }}
            style={[{ width: iconWidth, height: iconWidth }, imageStyle]}
          />
        )}
        {hasLabel && (
          <View style={[styles.label, { backgroundColor: color }]}>
            <Text numberOfLines={1} style={styles.labelText}>
              {desc}
            </Text>
          </View>
        )}
      </View>
      <Text numberOfLines={2} style={[styles.title, textStyle]}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 1, alignItems: 'center', minWidth: 80 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.border.color.DCDCDC,
    borderRadius: 8,
    backgroundColor: viewStyle.background.white,
  },
  labelled: { justifyContent: 'flex-start', paddingTop: 4 },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    paddingHorizontal: 2,
  },
  labelText: { fontSize: 10, lineHeight: 14, color: viewStyle.font.color.white },
  title: {
    marginTop: 8,
    fontSize: 12,
    lineHeight: 17,
    color: viewStyle.font.color.c666,
    textAlign: 'center',
  },
});
