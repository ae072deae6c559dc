import { StyleSheet, View } from 'react-native';
import { PhotoTile } from '../../kit/form/items/PhotoTile';
import { Grid } from '../../kit/Grid';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { media } from '../../services/nativeAPI/media';
import { showUploading } from '../../services/showUploading';
import type { useSend } from '../../kit/useSend';

const MOST = 9;

interface NotePhotosProps {
  photos: string[];
  /** Has the note wait for an upload. */
  hold: ReturnType<typeof useSend>['hold'];
  enter: (change: (held: { photos: string[] }) => { photos: string[] }) => void;
}

/** The pictures of a note, three to a row. */
export function NotePhotos({ photos, hold, enter }: NotePhotosProps) {
  const { showImages, imageViewer } = useImageViewer();

  async function add() {
    showUploading('照片上传中');
    try {
      const taken = await hold(media.multiImagePickerAndUpload(MOST - photos.length));
      MessageTips.hideLoading();
      // Uploads take a while: what comes joins what the note holds by then.
      enter((held) => ({ photos: [...held.photos, ...taken] }));
    } catch (failure) {
      MessageTips.hideLoading();
      MessageTips.showTips(failureText(failure));
    }
  }

  return (
    <View style={styles.photos}>
      <Grid columns={3}>
        {photos.map((address, index) => (
          <PhotoTile
            key={index}
            address={address}
            isPhoto
            resizeMode="cover"
            markColor={viewStyle.place.alarm}
            onPress={() => showImages(photos, index)}
            onDelete={() =>
              enter((held) => ({ photos: held.photos.filter((photo) => photo !== address) }))
            }
          />
        ))}
        {photos.length < MOST && (
          <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={add}>
            <Icon iconCode={glyphs.plus} style={styles.plus} />
            <Text style={viewStyle.text.hint}>添加图片</Text>
          </TouchableOpacity>
        )}
      </Grid>
      {imageViewer}
    </View>
  );
}

const { radius, grey } = viewStyle;

const styles = StyleSheet.create({
  photos: { marginTop: viewStyle.space.edge },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    aspectRatio: 1,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderStyle: 'dashed',
    borderColor: grey.hint,
  },
  plus: { fontSize: 24, color: grey.hint },
});
