import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';

/** When a follow-up is to go on, below what was noted. */
export const NextFollow = ({ time }: { time: Parameters<typeof timeTool.format>[0] }) => (
  <View style={styles.next}>
    <Icon iconCode={glyphs.clock} style={styles.text} />
    <Text style={styles.text}>下次跟进 {timeTool.shortTime(time, 'MM-DD HH:mm')}</Text>
  </View>
);

const { space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  next: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.line,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: font.color.main,
  },
  text: { ...viewStyle.text.tag, color: font.color.main },
});
