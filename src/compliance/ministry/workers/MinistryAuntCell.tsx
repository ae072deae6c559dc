import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { resized, SIZE_240 } from '../../../look/pictures';
import { viewStyle } from '../../../look/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import { avatarOf } from '../../../shared/worker/avatarOf';
import { WorkerSummary } from '../../../shared/worker/WorkerSummary';
import type { ReportedAunt } from '../records';
import { CheckMark } from './CheckMark';
import { factsOf, syncStateOf, syncStates } from './syncTexts';

interface MinistryAuntCellProps {
  aunt: ReportedAunt;
  isChosen: boolean;
  onChoose: (aunt: ReportedAunt) => void;
  onPress: (aunt: ReportedAunt) => void;
}

/** A worker and how her report to the ministry stands. */
export const MinistryAuntCell = memo(function MinistryAuntCell({
  aunt,
  isChosen,
  onChoose,
  onPress,
}: MinistryAuntCellProps) {
  const { identity, addTime, businessItem } = aunt;
  const state = syncStates[syncStateOf(aunt)];
  const name = identity?.name || '--';
  return (
    <View style={styles.row}>
      <CheckMark
        label={`选择${name}`}
        isChosen={isChosen}
        style={styles.mark}
        onPress={() => onChoose(aunt)}
      />
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.aunt}
        onPress={() => onPress(aunt)}
      >
        <WorkerSummary
          photo={resized(avatarOf(aunt), SIZE_240)}
          name={name}
          facts={factsOf(aunt)}
          aside={timeTool.YYYY_MM_DD(addTime)}
          state={state?.text}
          stateColor={state?.color}
        />
        {!!businessItem?.syncErrorMsg && (
          <Text style={styles.reason}>失败原因：{businessItem.syncErrorMsg}</Text>
        )}
      </TouchableOpacity>
    </View>
  );
});

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: background.white },
  mark: { paddingHorizontal: space.edge },
  aunt: { flex: 1, paddingVertical: space.edge, paddingRight: space.edge },
  reason: { ...text.note, marginTop: space.gap, color: font.color.orange },
});
