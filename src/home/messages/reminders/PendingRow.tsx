/*
 * Puts a delete button beside a reminder row, to be uncovered by swiping. Everything except the
 * menus and the delete callback is passed on to RemindRow unchanged.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { SwipeRow, type SwipeMenus } from '../../../kit/list/SwipeRow';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { TaskRemind } from './records';
import { RemindRow, type RemindRowProps } from './RemindRow';

interface PendingRowProps extends RemindRowProps {
  /**
   * Shared by the rows of a list, which also asks it whether a tap may open a reminder.
   */
  menus: SwipeMenus;
  onDelete: (reminder: TaskRemind) => void;
}

/** A reminder that uncovers a delete button when it is swiped to the left. */
export const PendingRow = memo(function PendingRow({ menus, onDelete, ...row }: PendingRowProps) {
  return (
    <SwipeRow menus={menus}>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.button}
        onPress={() => {
          // The menu is closed first, so it doesn't stand open while the deletion runs or after it
          // has failed.
          menus.close();
          onDelete(row.reminder);
        }}
      >
        <Text style={styles.text}>删除</Text>
      </TouchableOpacity>
      <RemindRow {...row} />
    </SwipeRow>
  );
});

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    backgroundColor: viewStyle.font.color.red,
  },
  text: { ...viewStyle.text.row, color: viewStyle.font.color.white },
});
