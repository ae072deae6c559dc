/*
 * Draws the compact résumé card from top to bottom: a square photo, up to four one-line rows, a
 * dividing line, and a footer that sets the scan hint beside the code. It holds no state and takes
 * nearly everything from its props.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Image, Text } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { avatarOf } from '../worker/avatarOf';
import { personLine, type ResumeCardProps } from './cardTexts';
import { QrPicture } from './QrPicture';

/** "简版简历": the photo, a few lines and the code. */
export function SimpleCard({ aunt, shownName, showShopInfo, qrPicture }: ResumeCardProps) {
  // Each glyph doubles as the React key of its row, so no two rows may share one. Rows without
  // text are dropped: an empty job list joins to '' and vanishes. The person row stays even for an
  // empty record, as its three separators alone give six blanks.
  const rows: [glyph: Glyph, text: string | null | undefined][] = [
    [glyphs.person, personLine(aunt, shownName)],
    [glyphs.flag, aunt.jobIntensionsList?.join('、')],
    [glyphs.note, aunt.description?.description],
    [glyphs.place, showShopInfo ? aunt.shopName : undefined],
  ];
  // The `!!` below matters: a bare '' inside a View can fail in React Native, whereas false draws
  // nothing.
  return (
    <View style={styles.card}>
      <Image source={{ uri: avatarOf(aunt) }} style={styles.photo} />
      <View style={styles.rows}>
        {rows.map(
          ([glyph, text]) =>
            !!text && (
              <View key={glyph} style={styles.row}>
                <Icon iconCode={glyph} style={styles.glyph} />
                <Text numberOfLines={1} style={styles.text}>
                  {text}
                </Text>
              </View>
            ),
        )}
      </View>
      <Line />
      <View style={styles.footer}>
        <View style={styles.hint}>
          <View style={styles.scan}>
            <View style={styles.underlined}>
              <Text style={texts.sum}>扫一扫</Text>
            </View>
            <Text style={texts.row}>{'  获取'}</Text>
          </View>
          <Text numberOfLines={1} style={styles.more}>
            {getAuntCallName()}更多详细信息
          </Text>
        </View>
        <QrPicture uri={qrPicture} />
      </View>
    </View>
  );
}

/**
 * Read by the component only when it renders, but by the style sheet below at once, so it must
 * stand before that.
 */
const { text: texts, space, radius, font, background } = viewStyle;

/**
 * `flex: 1` gives the text the width that the glyph leaves, so a long line is cut there.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: background.white },
  photo: { aspectRatio: 1, margin: space.edge, borderRadius: radius.card },
  rows: { rowGap: space.edge, paddingHorizontal: space.edge, paddingBottom: space.edge },
  row: { flexDirection: 'row', alignItems: 'center' },
  glyph: { width: 30, fontSize: 20, lineHeight: 24, color: font.color.main },
  text: { ...texts.row, flex: 1 },
  footer: { flexDirection: 'row', alignItems: 'center', padding: space.edge },
  hint: { flex: 1, marginRight: space.edge, rowGap: space.gap },
  scan: { flexDirection: 'row', alignItems: 'flex-end' },
  underlined: { borderBottomWidth: 3, borderBottomColor: font.color.main },
  more: { ...texts.body, color: font.color.c666 },
});
