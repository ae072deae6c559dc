/*
 * Draws the chosen workers as portraits, five to a row, each with a remove button over its top
 * right corner. The component keeps no list of its own: a tap hands the worker's auntId to
 * onRemove, and the portrait goes once the owner passes an array without that worker. For an empty
 * array it yields false, which React draws as nothing, so the padding goes as well.
 */
import { StyleSheet, View } from 'react-native';
import { Grid } from '../../kit/Grid';
import { Icon } from '../../look/Icon';
import { Image, TouchableOpacity } from '../../look/primitives';
import { resized } from '../../look/pictures';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Id } from '../../services/request/sent';
import type { SiteWorker } from './modules';

interface ChosenWorkersProps {
  workers: SiteWorker[];
  onRemove: (id: Id) => void;
}

/** The workers whom the site recommends. */
export const ChosenWorkers = ({ workers, onRemove }: ChosenWorkersProps) =>
  workers.length > 0 && (
    <View style={styles.workers}>
      <Grid columns={5} gap={space.edge}>
        {workers.map(({ auntId, name = '', auntHeadPhoto }) => (
          <View key={auntId}>
            <Image
              accessibilityLabel={name}
              source={{ uri: resized(viewStyle.getDefaultAuntAvater(auntHeadPhoto)) }}
              style={styles.portrait}
            />
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`删除${name}`}
              // Above it the row before takes its own taps.
              hitSlop={{ left: 8, right: 8, bottom: 8 }}
              style={styles.remove}
              onPress={() => onRemove(auntId)}
            >
              <Icon iconCode={glyphs.remove} style={styles.glyph} />
            </TouchableOpacity>
          </View>
        ))}
      </Grid>
    </View>
  );

const { space, radius, grey, font, background } = viewStyle;
/**
 * Size of the remove glyph. A third of it, 6, sticks out above and to the right of the portrait,
 * and half of it, 9, rounds the button's corners.
 */
const BADGE = 18;

/**
 * The paddingTop of 6 equals the height by which the button rises over the first row, so it stays
 * within the box.
 */
const styles = StyleSheet.create({
  workers: { paddingTop: BADGE / 3, paddingHorizontal: space.edge, paddingBottom: space.edge },
  portrait: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: radius.card,
    backgroundColor: grey.page,
  },
  remove: {
    position: 'absolute',
    top: -BADGE / 3,
    right: -BADGE / 3,
    borderRadius: BADGE / 2,
    backgroundColor: background.white,
  },
  glyph: { fontSize: BADGE, color: font.color.red },
});
