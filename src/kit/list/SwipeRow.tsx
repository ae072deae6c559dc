import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

/** The menus of one list's rows, of which one at most stands open: `const [menus] = useState(swipeMenus)`. */
export function swipeMenus() {
  let open: SwipeableMethods | null = null;
  let skipsTap = false;
  return {
    opened(menu: SwipeableMethods | null) {
      if (open !== menu) open?.close();
      open = menu;
      skipsTap = true;
    },
    closing(menu: SwipeableMethods | null) {
      if (open === menu) open = null;
    },
    // Not before: the tap that closes the menu reaches the row after its closing has begun.
    closed() {
      if (!open) skipsTap = false;
    },
    /** For the press on an action, whose row may be gone before its menu has closed. */
    close() {
      open?.close();
      open = null;
      skipsTap = false;
    },
    /** Whether a tap on a row is meant for the row: the first one after a menu opened only closes it. */
    takesTap() {
      const isMeant = !skipsTap;
      skipsTap = false;
      return isMeant;
    },
  };
}
export type SwipeMenus = ReturnType<typeof swipeMenus>;

interface SwipeRowProps {
  menus: SwipeMenus;
  /** Below 1 the row runs ahead of the finger. */
  friction?: number;
  /** What a swipe to the left uncovers, and the row that covers it. */
  children: [action: ReactNode, row: ReactNode];
}

export function SwipeRow({ menus, friction, children: [action, row] }: SwipeRowProps) {
  const menu = useRef<SwipeableMethods>(null);
  return (
    <Swipeable
      ref={menu}
      friction={friction}
      overshootRight={false}
      onSwipeableWillOpen={() => menus.opened(menu.current)}
      onSwipeableWillClose={() => menus.closing(menu.current)}
      onSwipeableClose={menus.closed}
      renderRightActions={() => <View style={styles.action}>{action}</View>}
    >
      {row}
    </Swipeable>
  );
}

// Else the action's colour shines through at the edges of the row that covers it.
const styles = StyleSheet.create({ action: { flexDirection: 'row', marginVertical: 1 } });
