import { StyleSheet } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

/** What the settings of the site are good for. */
export const SiteNotice = () => (
  <Text style={styles.notice}>分享微网站，展示公司实力，招揽更多客户。</Text>
);

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  notice: {
    ...text.note,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    color: font.color.hint,
    backgroundColor: background.hint,
  },
});
