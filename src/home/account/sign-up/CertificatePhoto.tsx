import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';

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
            <ActivityIndicator color={viewStyle.color.mainColor} />
          </View>
        )}
      </View>
      <Text style={styles.caption}>{`+${photo ? '更换' : '上传'}${name}`}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: 20, backgroundColor: '#FFFFFF' },
  frame: {
    width: 232,
    height: 146,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#C9D6F2',
    borderRadius: 12,
    backgroundColor: '#F5F8FF',
    overflow: 'hidden',
  },
  photo: { width: '100%', height: '100%' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  caption: { marginTop: 12, fontSize: 14, color: viewStyle.font.color.main },
});
