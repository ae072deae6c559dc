/*
 * Lays out a résumé as one tall card as wide as the device: shop name, person, introduction,
 * photos and a footer with the QR picture. Helpers from cardTexts prepare the salary, the facts
 * line and the introduction rows, while the caller settles the shown name, the photos and whether
 * the shop is named. The card keeps no state. Its sizes are worked out from the device's width
 * once, when the module loads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text } from '../../kit/primitives';
import { glyphs, type Glyph } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { isSame } from '../../services/isSame';
import { settings } from '../../services/config/settings';
import { avatarOf } from '../avatarOf';
import type { AuntRecord } from '../records';
import { expectedSalary, factsLine, introductionRows, type ResumeCardProps } from './cardTexts';
import { QrPicture } from './QrPicture';

/**
 * Folder shared by the card's background and the pictures behind the band titles.
 */
const pictures = `${settings.hosts.image}/queloresource/appimage`;
/**
 * Two full rows, as photoSide fits three photos in a row. Further photos are left out without a
 * sign.
 */
const PHOTOS_SHOWN = 6;

/** "详版简历": the résumé's facts, photos and the code. */
export function DetailedCard({
  aunt,
  shownName,
  showShopInfo,
  photos,
  qrPicture,
}: ResumeCardProps) {
  // The background comes first and is positioned absolutely, so the panels are painted over it and
  // take their places as if it were not there. The top strip stays even without a shop name, which
  // keeps the person's panel at the same height on the picture. An introduction row gets one line
  // of text unless it asks for more. Without photos, their band and the gap above it go as well.
  return (
    <View style={styles.card}>
      <Image source={{ uri: `${pictures}/aunt_card_bg.png` }} style={styles.background} />
      <View style={styles.top}>
        {showShopInfo && (
          <Text numberOfLines={1} style={styles.shop}>
            {aunt.shopName}
          </Text>
        )}
      </View>

      <View style={[styles.panel, styles.person]}>
        <View style={styles.avatar}>
          <Image source={{ uri: avatarOf(aunt) }} style={StyleSheet.absoluteFill} />
          <View style={styles.verified}>
            <Icon iconCode={glyphs.shield} style={styles.verifiedGlyph} />
            <Text style={styles.verifiedText}>身份证已核实</Text>
          </View>
        </View>
        <Facts aunt={aunt} shownName={shownName} />
      </View>

      <View style={styles.panel}>
        <Band picture="aunt_card_intro.png" width={280} title="- 基本介绍 -" />
        {introductionRows(aunt).map(({ label, value, lines = 1 }) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={lines} style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
        {photos.length > 0 && (
          <>
            <View style={styles.gap} />
            <Band picture="aunt_card_photo.png" width={150} title="- 照片 -" />
            <View style={styles.photos}>
              {photos.slice(0, PHOTOS_SHOWN).map((uri, index) => (
                <Image
                  key={index}
                  source={{ uri }}
                  style={styles.photo}
                  accessibilityLabel="照片"
                />
              ))}
            </View>
          </>
        )}
      </View>

      <View style={[styles.panel, styles.footer]}>
        <View style={styles.hint}>
          <Text style={styles.scan}>扫描识别二维码</Text>
          <Text style={styles.more}>查看完整简历信息</Text>
        </View>
        <QrPicture uri={qrPicture} />
      </View>
    </View>
  );
}

/**
 * The column beside the avatar. It draws shownName and leaves the name inside the record alone, so
 * a shortened name stays short here.
 */
function Facts({ aunt, shownName }: { aunt: AuntRecord; shownName: string }) {
  // Parts of the record can be missing, hence the optional access to them below.
  const { identity, detail, skills } = aunt;
  // Worked out once, for the test and for the text; an empty result leaves its line out.
  const salary = expectedSalary(aunt);
  // The first four cells are drawn even without a text, so their signs keep their places in the
  // grid. Height and weight differ: a missing, empty or zero value drops its cell, and the row
  // goes when both are missing. A height of 160 without a weight gives a single cell, "160cm", in
  // the left half. The double negation matters, because a bare 0 or empty string would be drawn
  // outside a Text.
  return (
    <View style={styles.facts}>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>
          {shownName}
        </Text>
        {isSame(skills?.salaryLevelShowFlag, 1) && (
          <View style={styles.level}>
            <Text numberOfLines={1} style={styles.levelText}>
              {skills?.salaryLevelValue}
            </Text>
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={styles.fact}>
        {factsLine(aunt)}
      </Text>
      {!!salary && (
        <Text numberOfLines={1} style={styles.fact}>
          {salary}
        </Text>
      )}
      <Cells>
        <Cell glyph={glyphs.education} text={detail?.education} />
        <Cell glyph={glyphs.marriage} text={detail?.married} />
      </Cells>
      <Cells>
        <Cell glyph={glyphs.constellation} text={identity?.constellation} />
        <Cell glyph={glyphs.zodiac} text={identity?.chineseZodiac} />
      </Cells>
      {(!!detail?.height || !!detail?.weight) && (
        <Cells>
          {!!detail.height && <Cell glyph={glyphs.height} text={`${detail.height}cm`} />}
          {!!detail.weight && <Cell glyph={glyphs.weight} text={`${detail.weight}KG`} />}
        </Cells>
      )}
    </View>
  );
}

/**
 * One row of the grid. It does not wrap, and a cell takes half its width, so a row holds two
 * cells.
 */
const Cells = ({ children }: { children: ReactNode }) => (
  <View style={styles.cells}>{children}</View>
);

/**
 * A null or undefined text leaves the sign standing alone; a long one is cut to a single line.
 */
const Cell = ({ glyph, text }: { glyph: Glyph; text?: string | null }) => (
  <View style={styles.cell}>
    <Icon iconCode={glyph} style={styles.cellGlyph} />
    <Text numberOfLines={1} style={styles.cellText}>
      {text}
    </Text>
  </View>
);

/** A title over its picture. */
const Band = ({ picture, width, title }: { picture: string; width: number; title: string }) => (
  <View style={[styles.band, { width }]}>
    <Image source={{ uri: `${pictures}/${picture}` }} style={StyleSheet.absoluteFill} />
    <Text style={styles.bandTitle}>{title}</Text>
  </View>
);

/**
 * These constants have to precede styles, which uses them while the module loads.
 */
const { font, device, background } = viewStyle;
const main = font.color.main;
/**
 * The 76 is what surrounds three photos in a row: panel margins 2 × 12, panel padding 2 × 16 and
 * two gaps of 10, so 24 + 32 + 20. On a width of 376 a photo is 100 wide. If any of those styles
 * grows and the 76 does not, the third photo wraps onto the next line.
 */
const photoSide = (device.width - 76) / 3;

/**
 * The background keeps the proportion 750 to 337: a width of 375 gives a height of 168.5. Entries
 * that refine panel, such as person and footer, work because they come later in the style arrays.
 * The footer drops the panel's lower margin, since the card's own padding of 12 already leaves
 * that space.
 */
const styles = StyleSheet.create({
  card: { width: device.width, paddingBottom: 12, backgroundColor: background.default },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: device.width,
    height: (device.width * 337) / 750,
  },
  top: { height: 65, justifyContent: 'center', paddingHorizontal: 24 },
  shop: { fontSize: 18, lineHeight: 26, color: '#FFFFFF', textAlign: 'center' },
  panel: {
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  person: { flexDirection: 'row', paddingHorizontal: 12 },
  avatar: {
    width: 120,
    height: 160,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: background.F5F5F5,
  },
  verified: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: main,
  },
  verifiedGlyph: { marginRight: 4, fontSize: 14, lineHeight: 18, color: '#FFFFFF' },
  verifiedText: { fontSize: 12, lineHeight: 18, color: '#FFFFFF' },
  facts: { flex: 1, marginLeft: 12, gap: 7 },
  nameLine: { flexDirection: 'row', alignItems: 'center' },
  // The level gives way first.
  name: {
    maxWidth: '75%',
    fontSize: 18,
    lineHeight: 24,
    fontWeight: 'bold',
    color: font.color.c333,
  },
  level: {
    flexShrink: 1,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: main,
    borderRadius: 3,
  },
  levelText: { fontSize: 12, lineHeight: 18, color: main },
  fact: { fontSize: 12, lineHeight: 20, color: font.color.c666 },
  cells: { flexDirection: 'row' },
  cell: { width: '50%', flexDirection: 'row', alignItems: 'center' },
  cellGlyph: { marginRight: 4, fontSize: 15, lineHeight: 20, color: main },
  cellText: { flex: 1, fontSize: 12, lineHeight: 20, color: font.color.c333 },
  band: { height: 28, alignSelf: 'center', justifyContent: 'center', marginBottom: 12 },
  bandTitle: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: font.color.c333,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', marginBottom: 8 },
  label: { fontSize: 14, lineHeight: 20, color: font.color.c999 },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: font.color.c333 },
  gap: { height: 12 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  photo: {
    width: photoSide,
    height: photoSide,
    borderRadius: 6,
    backgroundColor: background.F5F5F5,
  },
  footer: { flexDirection: 'row', alignItems: 'center', marginBottom: 0 },
  hint: { flex: 1, marginRight: 12 },
  scan: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: font.color.c333 },
  more: { marginTop: 6, fontSize: 14, lineHeight: 20, color: font.color.c999 },
});
