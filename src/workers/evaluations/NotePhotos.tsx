import { StyleSheet, View } from 'react-native';
import { PhotoTile } from '../../kit/form/items/PhotoTile';
import { fitting, takeMedia } from '../../kit/form/takeMedia';
import { useTaking } from '../../kit/form/useTaking';
import type { Hold } from '../../kit/form/useFilling';
import { Grid } from '../../kit/Grid';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { MessageTips } from '../../services/feedback/MessageTips';

const MOST = 9;

interface NotePhotosProps {
  photos: string[];
  /** Has the note wait for an upload. */
  hold: Hold;
  enter: (change: (held: { photos: string[] }) => { photos: string[] }) => void;
}

/** The pictures of a note, three to a row. */
export function NotePhotos({ photos, hold, enter }: NotePhotosProps) {
  const { showImages, imageViewer } = useImageViewer();

  const add = useTaking(
    (onChosen) => takeMedia(false, { most: MOST - photos.length, loading: '照片上传中' }, onChosen),
    (taken) => {
      const added = fitting(taken, photos, MOST, () => MessageTips.showTips(`最多上传${MOST}张`));
      enter((held) => ({ photos: [...held.photos, ...added] }));
    },
    { hold },
  );

  return (
    <View style={styles.photos}>
      <Grid columns={3}>
        {photos.map((address, index) => (
          <PhotoTile
            key={`${address} ${photos.indexOf(address, index + 1)}`}
            address={address}
            isPhoto
            resizeMode="cover"
            markColor={viewStyle.colours.alarm}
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
