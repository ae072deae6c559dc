/*
 * Wraps a row so that a swipe uncovers its delete button, and keeps at most one row of a list
 * open. The rows coordinate through a ref owned by the list: an opening row closes the one
 * recorded there and records itself, and a closing row clears its own entry.
 */
import type { ReactNode, RefObject } from 'react';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';

/** The one menu of a list that stands open. */
export type OpenMenu = RefObject<SwipeableMethods | null>;

interface SwipeToDeleteProps {
  openMenuRef: OpenMenu;
  onDelete: () => void;
  children: ReactNode;
}

/** A row that uncovers a delete button when it is swiped to the left. */
export function SwipeToDelete({ openMenuRef, onDelete, children }: SwipeToDeleteProps) {
  const menu = useRef<SwipeableMethods>(null);
  return (
    <Swipeable
      ref={menu}
      overshootRight={false}
      onSwipeableWillOpen={() => {
        // Must come before the assignment, which overwrites the handle of the other row.
        if (openMenuRef.current !== menu.current) openMenuRef.current?.close();
        openMenuRef.current = menu.current;
      }}
      onSwipeableWillClose={() => {
        // The other row may report its closing after this one has taken the ref; the check keeps
        // it from erasing the new entry.
        if (openMenuRef.current === menu.current) openMenuRef.current = null;
      }}
      renderRightActions={() => (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => {
            // Closes first, so the row is not left open if the deletion fails.
            menu.current?.close();
            onDelete();
          }}
        >
          <Text style={styles.text}>删除</Text>
        </TouchableOpacity>
      )}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    backgroundColor: viewStyle.font.color.red,
  },
  text: { fontSize: 16, color: '#FFFFFF' },
});
