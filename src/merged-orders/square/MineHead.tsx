/*
 * Renders the head of the user's own page from one summary that is handed in: a coloured band with
 * photo, names and publisher marks, and below it a row that leads to turning notices on. The
 * component holds no state, so what it shows changes with its props. While the summary is missing,
 * the band already stands with the placeholder picture and empty texts, but the marks and the
 * notice row stay out.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isMarked } from '../../services/values/isSame';
import { heDanPictures } from '../pictures';
import { PublisherMarks } from '../PublisherMarks';
import type { MyHeDanSummary } from '../records';

interface MineHeadProps {
  /** Missing while it is not known. */
  summary?: MyHeDanSummary | null;
  /**
   * Called by a tap on the notice row, which needs a summary whose `notify` is not marked. Without
   * the check for the summary, the row would say that notices are off before anything is known.
   */
  onNotices: () => void;
}

/** Who the user is to other companies, and a way to be told of their orders. */
export const MineHead = ({ summary, onNotices }: MineHeadProps) => (
  <>
    <View style={styles.profile}>
      <Image source={{ uri: summary?.headImgUrl || heDanPictures.avatar }} style={styles.photo} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {[summary?.companyName, summary?.userName].filter(Boolean).join(' ')}
        </Text>
        <Text numberOfLines={2} style={styles.company}>
          {summary?.companyName}
        </Text>
        {summary && (
          <PublisherMarks useSystemDate={summary.useSystemDate} color={font.color.white} />
        )}
      </View>
    </View>
    {!!summary && !isMarked(summary.notify) && (
      <TouchableOpacity accessibilityRole="button" style={styles.notices} onPress={onNotices}>
        <Icon iconCode={glyphs.alarm} style={styles.alarm} />
        <Text style={styles.off}>通知未开启</Text>
        <Text style={styles.turnOn}>去开启</Text>
        <Icon iconCode={glyphs.arrow} style={styles.arrow} />
      </TouchableOpacity>
    )}
  </>
);

/**
 * The component above reads these names only when it renders, after the whole module has run, so
 * they can stand below it. Code that ran while the module loads could not use them before this
 * line.
 */
const { text, space, font, background, colours } = viewStyle;

const styles = StyleSheet.create({
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: font.color.main,
  },
  photo: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, rowGap: space.line },
  name: { ...text.title, color: font.color.white },
  company: { ...text.note, color: font.color.white },
  notices: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  alarm: { marginRight: space.line, fontSize: 16, color: font.color.orange },
  off: { ...text.body, flex: 1, color: font.color.orange },
  turnOn: { ...text.body, color: colours.noticeLink },
  arrow: { fontSize: 14, color: colours.noticeLink },
});
