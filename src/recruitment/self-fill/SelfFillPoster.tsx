import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { type Poster, PosterView } from '../../kit/usePoster';
import type { UserInfo } from '../../services/login/loginRecord';
import { initialOf } from '../../services/values/graphemes';

interface SelfFillPosterProps {
  poster: Poster;
  background?: string | null;
  employee?: UserInfo | null;
  code?: string;
}

/** What is printed or sent: a background, who invites, and the code of the form. */
export const SelfFillPoster = ({ poster, background, employee, code }: SelfFillPosterProps) => (
  <PosterView of={poster} style={styles.poster}>
    {!!background && <Image source={{ uri: background }} style={StyleSheet.absoluteFill} />}
    <View style={styles.foot}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Icon iconCode={glyphs.company} style={styles.glyph} />
          <Text numberOfLines={1} style={styles.text}>
            {employee?.companyName}
          </Text>
        </View>
        <View style={styles.line}>
          <Icon iconCode={glyphs.user} style={styles.glyph} />
          <Text numberOfLines={1} style={styles.text}>
            {initialOf(employee?.name)}老师{employee?.phone && `（${employee.phone}）`}
          </Text>
        </View>
      </View>
      <Image accessibilityLabel="二维码" source={{ uri: code ?? '' }} style={styles.code} />
    </View>
  </PosterView>
);

const { font, background: grounds, space } = viewStyle;

const styles = StyleSheet.create({
  poster: { width: 238, height: 382, justifyContent: 'flex-end', backgroundColor: grounds.white },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 64,
    padding: 8,
    backgroundColor: grounds.white,
  },
  texts: { flexShrink: 1, maxWidth: 170, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 2 },
  glyph: { fontSize: 12, color: font.color.c333 },
  text: { flexShrink: 1, maxWidth: 155, fontSize: 12, color: font.color.c333 },
  code: { width: 48, height: 48 },
});
