import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

interface CertificatePhotoProps {
  /** The paper's name. */
  name: string;
  /** Address of the stored photo. */
  photo: string;
  placeholder: string;
  isUploading: boolean;
  onPress: () => void;
}

/** The photo of a paper; a tap takes a new one. */
export function CertificatePhoto(props: CertificatePhotoProps) {
  const { name, photo, placeholder, isUploading, onPress } = props;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.box} onPress={onPress}>
      <View style={styles.frame}>
        <Image
          source={{ uri: photo || placeholder }}
          resizeMode={photo ? 'contain' : 'cover'}
          style={styles.photo}
        />
        {isUploading && (
          <View style={styles.cover}>
            <ActivityIndicator color={viewStyle.font.color.main} />
          </View>
        )}
      </View>
      <Text style={styles.caption}>{`+${photo ? '更换' : '上传'}${name}`}</Text>
    </TouchableOpacity>
  );
}

const { text, space, radius, colours, font } = viewStyle;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    rowGap: space.gap,
    paddingVertical: 16,
    backgroundColor: font.color.white,
  },
  frame: {
    width: 232,
    height: 146,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colours.uploadFrame,
    borderRadius: radius.card,
    backgroundColor: colours.uploadGround,
    overflow: 'hidden',
  },
  photo: { width: '100%', height: '100%' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: font.color.white_0_8,
  },
  caption: { ...text.body, color: font.color.main },
});
