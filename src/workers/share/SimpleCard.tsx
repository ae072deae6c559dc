/*
 * Lays out the short form of a résumé: a large square photo, up to four lines with a sign in
 * front, and a footer with the QR picture. The lines are gathered as pairs of sign and text first,
 * and the drawing then skips those without a text. Nothing is loaded or remembered; the caller
 * decides on the shown name and whether the shop appears.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text } from '../../kit/primitives';
import { glyphs, type Glyph } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import { avatarOf } from '../avatarOf';
import { personLine, type ResumeCardProps } from './cardTexts';
import { QrPicture } from './QrPicture';

/** "简版简历": the photo, a few lines and the code. */
export function SimpleCard({ aunt, shownName, showShopInfo, qrPicture }: ResumeCardProps) {
  // The order here is the order on the card. The signs double as keys, so they must differ. An
  // empty list of jobs joins to '' and counts as missing, and a shop that is not to be shown
  // becomes undefined, which drops its line in the same way.
  const rows: [glyph: Glyph, text: string | null | undefined][] = [
    [glyphs.person, personLine(aunt, shownName)],
    [glyphs.flag, aunt.jobIntensionsList?.join('、')],
    [glyphs.note, aunt.description?.description],
    [glyphs.place, showShopInfo ? aunt.shopName : undefined],
  ];
  return (
    <View style={styles.card}>
      <Image source={{ uri: avatarOf(aunt) }} style={styles.photo} />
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
      <View style={styles.line} />
      <View style={styles.footer}>
        <View style={styles.hint}>
          <View style={styles.scan}>
            <View style={styles.underlined}>
              <Text style={styles.large}>扫一扫</Text>
            </View>
            <Text style={styles.get}>{'  获取'}</Text>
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

const { font, device, border } = viewStyle;
/**
 * Leaves the photo's margin of 12 on both sides: a width of 375 gives a square of 351. The margin
 * in styles and the 24 belong together.
 */
const side = device.width - 24;

/**
 * The signs have a fixed width of 30, so the texts begin at the same place whatever sign precedes
 * them.
 */
const styles = StyleSheet.create({
  card: { width: device.width, backgroundColor: '#FFFFFF' },
  photo: { width: side, height: side, margin: 12, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 16, paddingVertical: 6 },
  glyph: { width: 30, fontSize: 20, lineHeight: 24, color: font.color.main },
  text: { flex: 1, fontSize: 16, lineHeight: 24, color: font.color.c333 },
  line: { height: 1, marginTop: 10, backgroundColor: border.color.light_grey },
  footer: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  hint: { flex: 1, marginRight: 12 },
  scan: { flexDirection: 'row', alignItems: 'flex-end' },
  underlined: { borderBottomWidth: 3, borderBottomColor: font.color.main },
  large: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: font.color.c333 },
  get: { fontSize: 16, lineHeight: 28, color: font.color.c333 },
  more: { marginTop: 8, fontSize: 14, lineHeight: 20, color: font.color.c999 },
});
