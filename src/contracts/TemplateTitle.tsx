/*
 * Draws a small tag that tells the owner of a contract template, with the template's name beside
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

interface TemplateTitleProps {
  /**
   * "公司" and "门店" get the theme's colours, "系统" stays grey. An empty owner also stays grey and
   * leaves an empty tag of the same width, so names keep their alignment.
   */
  owner: '系统' | '公司' | '门店' | '';
  name?: string | null;
}

/** Whose template of contracts it is, and its name. */
export const TemplateTitle = ({ owner, name }: TemplateTitleProps) => (
  <View style={styles.title}>
    <Text style={[styles.tag, !!owner && owner !== '系统' && styles.owned]}>{owner}</Text>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const { text, space, radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  title: { flexDirection: 'row', columnGap: space.line },
  tag: {
    ...text.tag,
    width: 32,
    height: 18,
    marginTop: 3,
    borderRadius: radius.tag,
    textAlign: 'center',
    color: font.color.c999,
    backgroundColor: background.default,
    overflow: 'hidden',
  },
  owned: { color: font.color.main, backgroundColor: background.mainThemeColor10 },
  name: { ...text.title, flex: 1 },
});
