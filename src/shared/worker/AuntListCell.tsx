import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { avatarOf } from './avatarOf';
import { getAuntStateColor } from './getAuntStateColor';
import type { AuntCellSortTypeEnum, AuntRecord } from './records';
import { WorkerSummary } from './WorkerSummary';
import { factsLine, sortLine } from './auntRowTexts';

export interface AuntListCellProps {
  item: AuntRecord;
  /** Chooses the line at the foot. */
  sortType?: AuntCellSortTypeEnum;
  onClick?: (aunt: AuntRecord) => void;
  /** The button stands only with its handler, as that of `onPhone`. */
  onShare?: (aunt: AuntRecord) => void;
  onPhone?: (aunt: AuntRecord) => void;
}

/** One worker of a list. Rows are many: pass handlers that stay the same. */
export const AuntListCell = memo(function AuntListCell({
  item,
  sortType,
  onClick,
  onShare,
  onPhone,
}: AuntListCellProps) {
  const { identity, jobStatus, lqResume, followFlag } = item;
  return (
    <TouchableOpacity style={styles.card} disabled={!onClick} onPress={() => onClick?.(item)}>
      <WorkerSummary
        photo={resized(avatarOf(item), SIZE_240)}
        name={identity?.name}
        marks={
          <>
            {isSame(lqResume?.syncState, 0) && <Text style={styles.updated}>更新</Text>}
            {isSame(followFlag, 1) && <Icon iconCode={glyphs.heart} style={styles.followed} />}
          </>
        }
        facts={factsLine(item)}
        isWarned={isSame(item.warningCommentFlag, 1)}
        jobs={item.jobIntensionsList}
        state={jobStatus || '待岗中'}
        stateColor={getAuntStateColor(jobStatus)}
        description={item.description?.description}
      />
      <View style={styles.line}>
        <Line />
      </View>
      <View style={[styles.foot, !!(onShare ?? onPhone) && styles.withButtons]}>
        <Text numberOfLines={1} style={[viewStyle.text.hint, styles.sortLine]}>
          {sortLine(item, sortType)}
        </Text>
        {onShare && <Button outlined title="分享" onPress={() => onShare(item)} />}
        {onPhone && <Button title="打电话" onPress={() => onPhone(item)} />}
      </View>
    </TouchableOpacity>
  );
});

const { space, radius, font, colours, background } = viewStyle;

const styles = StyleSheet.create({
  card: {
    paddingTop: space.edge,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  updated: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: radius.tag,
    fontSize: 10,
    lineHeight: 15,
    color: font.color.white,
    backgroundColor: colours.updatedFlag,
  },
  followed: { fontSize: 16, color: font.color.main },
  line: { marginTop: space.gap },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.edge, height: 36 },
  withButtons: { height: 48 },
  sortLine: { flex: 1 },
});
