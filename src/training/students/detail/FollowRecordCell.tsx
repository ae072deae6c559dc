import { StyleSheet, View } from 'react-native';
import { Card } from '../../../kit/Card';
import { Icon } from '../../../kit/Icon';
import { Text } from '../../../kit/primitives';
import { StateTag } from '../../../kit/StateTag';
import { glyphs } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import { followStateOf } from '../followStates';
import type { FollowRecord } from '../records';

/** What was noted on a student, by whom and when. */
export function FollowRecordCell({ item }: { item: FollowRecord }) {
  const { optUserName, followTime, followState, followContent, nextFollowTime } = item;
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.who}>
          {(optUserName ?? '') + timeTool.YYYY_MM_DD_HH_mm(followTime)}
        </Text>
        <StateTag {...followStateOf(followState)} />
      </View>
      <Text style={text.row}>{followContent}</Text>
      {!!nextFollowTime && (
        <View style={styles.next}>
          <Icon iconCode={glyphs.clock} style={styles.nextText} />
          <Text style={styles.nextText}>
            下次跟进 {timeTool.format(nextFollowTime, 'MM-DD HH:mm')}
          </Text>
        </View>
      )}
    </Card>
  );
}

const { text, space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  card: { paddingTop: 0, gap: space.gap },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.gap, height: 44 },
  who: { ...text.note, flexShrink: 1 },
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
  nextText: { ...text.tag, color: font.color.main },
});
