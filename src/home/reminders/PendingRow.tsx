import { memo, useRef, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { TaskRemind } from './records';
import { RemindRow, type RemindRowProps } from './RemindRow';

/** What the rows of a list share about their menus. */
export interface SwipeMenus {
  /** The one that stands open. */
  open: SwipeableMethods | null;
  /** The next tap on a row only ends the state of an open menu. */
  skipsTap: boolean;
}

interface PendingRowProps extends RemindRowProps {
  menusRef: RefObject<SwipeMenus>;
  onDelete: (reminder: TaskRemind) => void;
}

/** A reminder that uncovers a delete button when it is swiped to the left. */
export const PendingRow = memo(function PendingRow({
  menusRef,
  onDelete,
  ...row
}: PendingRowProps) {
  const menu = useRef<SwipeableMethods>(null);

  function opened() {
    if (menusRef.current.open !== menu.current) menusRef.current.open?.close();
    menusRef.current = { open: menu.current, skipsTap: true };
  }

  function closing() {
    if (menusRef.current.open === menu.current) menusRef.current.open = null;
  }

  // Not before: the tap that closes the menu reaches the row after its closing has begun.
  function closed() {
    if (!menusRef.current.open) menusRef.current.skipsTap = false;
  }

  return (
    <Swipeable
      ref={menu}
      overshootRight={false}
      onSwipeableWillOpen={opened}
      onSwipeableWillClose={closing}
      onSwipeableClose={closed}
      renderRightActions={() => (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => {
            menu.current?.close();
            // The row may be gone before its menu has closed.
            menusRef.current = { open: null, skipsTap: false };
            onDelete(row.reminder);
          }}
        >
          <Text style={styles.text}>删除</Text>
        </TouchableOpacity>
      )}
    >
      <RemindRow {...row} />
    </Swipeable>
  );
});

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    // Else its red shines through at the edges of the row that covers it.
    marginVertical: 1,
    backgroundColor: viewStyle.font.color.red,
  },
  text: { fontSize: 16, color: '#FFFFFF' },
});
