/*
 * Draws one worker as a row of the day's table: the name in a fixed column, then a block for each
 * visit. `blockOf` turns a visit, the day and the width of two hours into the block's place, so
 * rows given the same day and width line up. A press anywhere on the row reports the worker's
 * whole schedule, not a single visit.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { AuntCleanServiceSchedule } from './api';
import { blockOf, NAME_WIDTH, type ScheduleDay } from './scheduleDays';

/**
 * Exported so that other code can count on the very height that `styles.row` uses.
 */
export const ROW_HEIGHT = viewStyle.height.listRow;

interface ScheduleRowProps {
  work: AuntCleanServiceSchedule;
  day: ScheduleDay;
  /** Width of two hours. */
  twoHours: number;
  /**
   * `memo` compares props by identity, so a function made anew at each rendering of the parent
   * would redraw the row every time.
   */
  onPress: (work: AuntCleanServiceSchedule) => void;
}

/** A worker's visits along the hours of a day. */
export const ScheduleRow = memo(function ScheduleRow(props: ScheduleRowProps) {
  const { work, day, twoHours, onPress } = props;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => onPress(work)}>
      <View style={styles.name}>
        <Text numberOfLines={2} style={styles.nameText}>
          {work.auntName}
        </Text>
      </View>
      <View style={styles.line}>
        {work.itemList?.map((item) => (
          <View key={item.id} style={[styles.block, blockOf(item, day, twoHours)]}>
            <Text numberOfLines={1} style={viewStyle.text.note}>
              {item.customerName}
            </Text>
          </View>
        ))}
      </View>
    </TouchableOpacity>
  );
});

const { text, grey, colours, background } = viewStyle;

/**
 * Blocks are placed absolutely within `line`, which clips what runs past its edges. Later visits
 * in the list are painted over earlier ones, and values from `blockOf` win over those of `block`
 * because they come last.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: ROW_HEIGHT },
  name: {
    width: NAME_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: grey.page,
  },
  nameText: { ...text.body, textAlign: 'center' },
  line: { flex: 1, overflow: 'hidden' },
  block: {
    position: 'absolute',
    bottom: 4,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 4,
    // One that begins during another is seen to, and covers its name.
    borderLeftWidth: 1,
    borderLeftColor: background.white,
    backgroundColor: colours.bookedBlock,
  },
});
