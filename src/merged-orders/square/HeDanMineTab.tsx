/*
 * Shows the user's own orders and the followed ones as two lists under one bar, each narrowed by
 * the same order state. `isFollowed` and `orderState` drive everything: they shape the filters,
 * the filters feed the list in view, and a separate summary supplies the counts and the head.
 * Choosing something new changes that state, while pressing what is already chosen calls `renew`
 * instead. The state menu is placed by the height of the touch that opened it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { sortBy } from '../../services/request/page';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { me } from '../../services/login/session';
import { querySummary } from '../api';
import { HeDanList, useOrders } from '../list/HeDanList';
import { HeDanStateMenu } from './HeDanStateMenu';
import { MineHead } from './MineHead';
import { OfficialAccountModal } from './OfficialAccountModal';
import type { SquareTabProps } from './squareTab';

/**
 * 1 is open, 0 is closed, and undefined sets no limit. Since 0 is falsy, test for undefined and
 * not for truth.
 */
type OrderState = 0 | 1 | undefined;

const stateText = (state: OrderState) =>
  state === undefined ? '全部' : { 1: '未关闭', 0: '已关闭' }[state];

/** The orders that the user has published, and those that he follows. */
export function HeDanMineTab({ navigation, locations, share }: SquareTabProps) {
  const [isFollowed, setFollowed] = useState(false);
  const [orderState, setOrderState] = useState<OrderState>();
  // Height at which the menu hangs, and also its open flag: undefined means closed, so a touch at
  // 0 would still open it.
  const [menuTop, setMenuTop] = useState<number>();
  // Noted at press-in and read at the press that follows. A ref is enough, as nothing drawn
  // depends on it.
  const touchedAt = useRef(0);
  const [isCodeShown, setCodeShown] = useState(false);

  const filters = { ...locations, orderState, sortInfos: sortBy('addTime') };
  const following = { ...filters, focus: true };
  // Hooks must run on each render in the same order, so both lists are set up and the one out of
  // view gets undefined instead of filters.
  const published = useOrders('2-1', isFollowed ? undefined : filters);
  const followed = useOrders('2-2', isFollowed ? following : undefined);
  const orders = isFollowed ? followed : published;
  // The key holds the state alone, so a switch between the two lists is no change for the summary.
  // The function still reads the filters of whichever list is current when it runs.
  const summary = useLoad(
    () => querySummary({ ...(isFollowed ? following : filters), publishUserId: me().id }),
    // The counts of a state are the same in both lists, and anywhere.
    [orderState],
    { onlyAfterChange: true },
  );
  // Null and undefined differ here. Null becomes an object without counts, and the tabs show 0;
  // undefined stays undefined, and they show `--`. A count of 12 shows as 12 in either tab.
  const { value } = summary;
  /** Those of the chosen state, or unknown. */
  const counts = value === null ? {} : value;
  /** Who the user is stays in sight meanwhile. */
  const [user, setUser] = useState(value);
  // Setting state while rendering is allowed for a component's own state if a condition ends it:
  // the next pass finds both equal and stops. While a new summary has no value, the previous one
  // remains for the head.
  if (value && value !== user) setUser(value);
  // For a press on the current tab or state, which leaves the filters as they were and so would
  // cause no query by itself.
  const renew = () => {
    loadMissing(summary);
    orders.renew();
  };
  // Called during rendering to make a handler for one state. The menu closes first, whether or not
  // the choice is a new one.
  const chooseState = (state: OrderState) => () => {
    setMenuTop(undefined);
    if (state === orderState) renew();
    else setOrderState(state);
  };

  // The order is fixed: index 0 stands for `isFollowed` false and index 1 for true, both for
  // marking the current tab and for switching.
  const lists = [
    { title: '我发布的合单', count: counts?.publishOrderCount },
    { title: '我关注的合单', count: counts?.focusOrderCount },
  ];
  // The total in this bar belongs to the list in view, whereas the numbers on the tabs come from
  // the summary, so they may arrive at different times.
  const bar = (
    <View style={styles.bar}>
      <View style={styles.lists}>
        {lists.map(({ title, count }, index) => {
          const isCurrent = isFollowed === !!index;
          return (
            <TouchableOpacity
              key={title}
              accessibilityRole="tab"
              accessibilityState={{ selected: isCurrent }}
              style={styles.list}
              onPress={() => (isCurrent ? renew() : setFollowed(!!index))}
            >
              <Text style={isCurrent ? styles.current : styles.other}>
                {title}({count ?? (counts ? 0 : '--')})
              </Text>
              <View style={[styles.line, isCurrent && styles.currentLine]} />
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.counts}>
        <Text style={text.note}>共{orders.totalCount ?? '--'}个合单</Text>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.state}
          onPressIn={({ nativeEvent }) => (touchedAt.current = nativeEvent.pageY)}
          onPress={() => setMenuTop(touchedAt.current)}
        >
          <Text style={text.note}>{stateText(orderState)}</Text>
          <Icon
            iconCode={menuTop === undefined ? glyphs.triangleDown : glyphs.triangleUp}
            style={styles.glyph}
          />
        </TouchableOpacity>
      </View>
    </View>
  );

  // `isOwn` holds for the published list alone. The values given to `chooseState` below must match
  // those that `stateText` names.
  return (
    <View style={viewStyle.style.page}>
      <HeDanList
        orders={orders}
        navigation={navigation}
        share={share}
        isOwn={!isFollowed}
        listHeaderComponent={<MineHead summary={user} onNotices={() => setCodeShown(true)} />}
        bar={bar}
        onRefresh={() => {
          loadMissing(summary);
          orders.refresh();
        }}
      />
      <HeDanStateMenu
        top={menuTop}
        onCancel={() => setMenuTop(undefined)}
        onAll={chooseState(undefined)}
        onNoClose={chooseState(1)}
        onClose={chooseState(0)}
      />
      <OfficialAccountModal
        visible={isCodeShown}
        onCancel={() => setCodeShown(false)}
        onSubmit={() => setCodeShown(false)}
      />
    </View>
  );
}

/**
 * `text` and the others are read by the component only when it renders, so they may stand below
 * it, but the style sheet needs them first.
 */
const { text, space, font, background, grey } = viewStyle;

const styles = StyleSheet.create({
  bar: { backgroundColor: background.white },
  lists: { flexDirection: 'row', height: 48 },
  list: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  current: { ...text.body, fontWeight: '500', color: font.color.main },
  other: { ...text.body, color: font.color.c999 },
  line: { width: 24, height: 2, marginTop: space.line, borderRadius: 1 },
  currentLine: { backgroundColor: font.color.main },
  counts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingLeft: space.edge,
    backgroundColor: grey.page,
  },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: space.line,
    width: 80,
    height: 40,
    paddingRight: space.edge,
  },
  glyph: { fontSize: 12, color: font.color.c999 },
});
