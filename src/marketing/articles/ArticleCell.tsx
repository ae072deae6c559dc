/*
 * Draws an article as a touchable row of title, time, counts and cover. `location` switches
 * between two layouts: in a plain list the cover stands last and the title gets two lines, under
 * another article the cover stands first and the title gets three. The row keeps no state, and a
 * tap only calls `onClick`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import { fittedPicture } from '../../look/pictures';
import { timeOf } from './articleTimes';
import type { ArticleRecord } from './records';

interface ArticleCellProps {
  item: ArticleRecord;
  onClick: () => void;
  /** "detail" puts the picture first, as under another article. */
  location?: 'detail';
  style?: StyleProp<ViewStyle>;
}

/**
 * A count the record lacks is shown as 0, so both glyphs keep a number beside them.
 */
const Counts = ({ pvNum, shareNum }: ArticleRecord) => (
  <View style={styles.counts}>
    <Icon iconCode={glyphs.eye} style={styles.glyph} />
    <Text style={text.hint}>{pvNum ?? 0}</Text>
    <Icon iconCode={glyphs.headerShare} style={styles.glyph} />
    <Text style={text.hint}>{shareNum ?? 0}</Text>
  </View>
);

/** An article in a list. */
export function ArticleCell({ item, onClick, location, style }: ArticleCellProps) {
  const isUnderAnother = location === 'detail';
  // The picture is requested at three times its drawn size: 98 by 74 asks for 294 by 222, and 96
  // by 96 for 288 by 288. The height is also the least height of the text column, which keeps the
  // foot level with the cover's lower edge when the title is short.
  const [width, height] = isUnderAnother ? [96, 96] : [98, 74];
  // Built once here, then placed before or after the texts; only one of the two places is filled.
  const cover = (
    <Image
      source={{ uri: fittedPicture(item.coverImg, width * 3, height * 3) }}
      style={[styles.cover, { width, height }]}
    />
  );
  const time = timeOf(item);
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={onClick}>
      {isUnderAnother && cover}
      <View style={[styles.texts, { minHeight: height }]}>
        <Text numberOfLines={isUnderAnother ? 3 : 2} style={text.title}>
          {item.title}
        </Text>
        <View style={styles.foot}>
          <Text style={text.hint}>
            {isUnderAnother
              ? timeTool.shortTime(time, 'MM-DD')
              : timeTool.friendShortTime(time, 'MM-DD HH:mm')}
          </Text>
          <Counts {...item} />
        </View>
      </View>
      {!isUnderAnother && cover}
    </TouchableOpacity>
  );
}

const { text, space, radius, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: space.edge,
    backgroundColor: background.white,
  },
  texts: { flex: 1, justifyContent: 'space-between', rowGap: space.gap },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  counts: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  glyph: { marginLeft: 4, fontSize: 16, color: font.color.c999 },
  cover: { borderRadius: radius.chip, backgroundColor: grey.page },
});
