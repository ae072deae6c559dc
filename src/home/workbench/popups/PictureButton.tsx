import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { activityPicture } from '../../../shared/activity/activityPicture';

interface PictureButtonProps {
  picture: string;
  text: string;
  /** Of the text. */
  size: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const PictureButton = ({ picture, text, size, style, onPress }: PictureButtonProps) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.button, style]} onPress={onPress}>
    <Image
      source={{ uri: activityPicture(picture) }}
      style={StyleSheet.absoluteFill}
      resizeMode="stretch"
    />
    <Text style={[styles.text, { fontSize: size }]} numberOfLines={1}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: 'bold', color: viewStyle.colours.presentButton },
});
