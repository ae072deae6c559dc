import { StyleSheet, View } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import { PhotoTile } from '../../kit/form/items/PhotoTile';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { media } from '../../services/nativeAPI/media';
import type { useSend } from '../../services/useSend';

const MOST = 9;
const GAP = 10;
const side = Math.floor((viewStyle.device.width - 56 - 2 * GAP) / 3);

interface NotePhotosProps {
  photos: string[];
  /** Has the note wait for an upload. */
  hold: ReturnType<typeof useSend>['hold'];
  onChange: (photos: string[]) => void;
}

/** The pictures of a note, three to a row. */
export function NotePhotos({ photos, hold, onChange }: NotePhotosProps) {
  const { showImages, imageViewer } = useImageViewer();
  // Uploads take a while: what comes joins what the note holds by then.
  const append = useLatest((taken: string[]) => onChange([...photos, ...taken]));

  async function add() {
    MessageTips.showLoading('照片上传中');
    try {
      const taken = await hold(media.multiImagePickerAndUpload(MOST - photos.length));
      MessageTips.hideLoading();
      append(taken);
    } catch (failure) {
      MessageTips.hideLoading();
      MessageTips.showTips(failureText(failure));
    }
  }

  return (
    <View style={styles.grid}>
      {photos.map((address, index) => (
        <PhotoTile
          key={index}
          address={address}
          side={side}
          isPhoto
          resizeMode="cover"
          markColor="#E80D0D"
          onPress={() => showImages(photos, index)}
          onDelete={() => onChange(photos.filter((photo) => photo !== address))}
        />
      ))}
      {photos.length < MOST && (
        <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={add}>
          <Icon iconCode={glyphs.plus} style={styles.plus} />
          <Text style={styles.addText}>添加图片</Text>
        </TouchableOpacity>
      )}
      {imageViewer}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 12 },
  add: {
    width: side,
    height: side,
    borderWidth: 1,
    borderRadius: 6,
    borderStyle: 'dashed',
    borderColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  plus: { fontSize: 24, color: '#CCCCCC' },
  addText: { marginTop: 6, fontSize: 12, color: '#999999' },
});
