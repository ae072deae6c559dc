import { StyleSheet, View } from 'react-native';
import { Stars } from '../../kit/Stars';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { ShopInfo } from '../../services/login/loginRecord';
import { telTool } from '../../services/publicTool/telTool';
import type { EmployeeRecord } from '../../services/staff';
import { initialOf } from '../../services/values/graphemes';

interface ContactCardProps {
  shop: ShopInfo;
  author?: EmployeeRecord | null;
}

/** Below an article: the shop, and whom readers can turn to. */
export const ContactCard = ({ shop, author }: ContactCardProps) => (
  <View style={styles.band}>
    <View style={styles.card}>
      <View style={[styles.row, styles.person]}>
        <Image source={{ uri: shop.logoUrl ?? '' }} style={styles.logo} />
        <View style={styles.texts}>
          <Text style={text.title}>{`${initialOf(author?.name)}老师`}</Text>
          <Stars score={5} size={13} />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="打电话"
          hitSlop={8}
          style={styles.call}
          onPress={() => telTool.call(author?.phone ?? '')}
        >
          <Icon iconCode={glyphs.roundPhone} style={styles.phone} />
        </TouchableOpacity>
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Fact glyph={glyphs.shop} words={shop.name} />
          <Fact glyph={glyphs.place} words={shop.address} />
        </View>
        {!!author?.personQrcode && (
          <Image source={{ uri: author.personQrcode }} style={styles.code} />
        )}
      </View>
    </View>
  </View>
);

interface FactProps {
  glyph: (typeof glyphs)[keyof typeof glyphs];
  words?: string | null;
}

const Fact = ({ glyph, words }: FactProps) => (
  <View style={styles.fact}>
    <Icon iconCode={glyph} style={styles.glyph} />
    <Text style={styles.words}>{words}</Text>
  </View>
);

const { text, space, grey, colours, font, background } = viewStyle;
const LOGO = 52;
const CALL = 30;

const styles = StyleSheet.create({
  band: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  card: {
    borderWidth: 12,
    borderColor: colours.contactFrame,
    backgroundColor: background.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge, padding: space.edge },
  person: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: grey.line },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2, backgroundColor: grey.page },
  texts: { flex: 1, rowGap: space.line },
  call: {
    width: CALL,
    height: CALL,
    borderRadius: CALL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: background.mainThemeColor10,
  },
  phone: { fontSize: 16, color: font.color.main },
  fact: { flexDirection: 'row', columnGap: space.line },
  glyph: { fontSize: 12, lineHeight: 20, color: font.color.main },
  words: { ...text.body, flex: 1 },
  code: { width: 48, height: 48 },
});
