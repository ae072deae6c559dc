import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { sortBy } from '../../services/request/page';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { querySummary } from '../api';
import { currentUserId } from '../currentUserId';
import { HeDanList, useOrders } from '../list/HeDanList';
import { HeDanStateMenu, ROOM_FOR_MENU } from './HeDanStateMenu';
import { MineHead } from './MineHead';
import { OfficialAccountModal } from './OfficialAccountModal';
import type { SquareTabProps } from './squareTab';

type OrderState = 0 | 1 | undefined;

const stateText = (state: OrderState) =>
  state === undefined ? '全部' : { 1: '未关闭', 0: '已关闭' }[state];

/** The orders that the user has published, and those that he follows. */
export function HeDanMineTab({ ref, navigation, locations, share }: SquareTabProps) {
  const [isFollowed, setFollowed] = useState(false);
  const [orderState, setOrderState] = useState<OrderState>();
  const [menuTop, setMenuTop] = useState<number>();
  const { height } = useWindowDimensions();
  const [isCodeShown, setCodeShown] = useState(false);

  const filters = { ...locations, orderState, sortInfos: sortBy('addTime') };
  const published = useOrders('2-1', isFollowed ? undefined : filters);
  const followed = useOrders('2-2', isFollowed ? { ...filters, focus: true } : undefined);
  const orders = isFollowed ? followed : published;
  useImperativeHandle(ref, () => ({
    reload() {
      if (!isFollowed) published.renew();
    },
  }));

  const counted = useRef<OrderState>(undefined);
  const summary = useLoad(async () =>
    querySummary({
      sortInfos: sortBy('addTime'),
      orderState: counted.current,
      publishUserId: await currentUserId(),
    }),
  );
  const mine = summary.value ?? {};
  const chooseState = (state: OrderState) => () => {
    setMenuTop(undefined);
    if (state === orderState) {
      orders.renew();
      return;
    }
    setOrderState(state);
    counted.current = state;
    summary.load();
  };

  const lists = [
    { title: '我发布的合单', count: mine.publishOrderCount },
    { title: '我关注的合单', count: mine.focusOrderCount },
  ];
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
              onPress={() => (isCurrent ? orders.renew() : setFollowed(!!index))}
            >
              <Text style={isCurrent ? styles.current : styles.other}>
                {title}({count ?? 0})
              </Text>
              <View style={[styles.line, isCurrent && styles.currentLine]} />
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.counts}>
        <Text style={text.note}>共{orders.rows.length}个合单</Text>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.state}
          onPress={(event) =>
            setMenuTop(Math.min(event?.nativeEvent?.pageY ?? 0, height - ROOM_FOR_MENU))
          }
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

  return (
    <View style={viewStyle.style.page}>
      <HeDanList
        orders={orders}
        navigation={navigation}
        share={share}
        isOwn={!isFollowed}
        listHeaderComponent={<MineHead summary={mine} onNotices={() => setCodeShown(true)} />}
        bar={bar}
      />
      <HeDanStateMenu
        visible={menuTop !== undefined}
        topStyles={{ top: menuTop }}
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

const { text, space, font, background, grey } = viewStyle;

const styles = StyleSheet.create({
  bar: { backgroundColor: background.white },
  lists: { flexDirection: 'row', height: 48 },
  list: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  current: { ...text.body, fontWeight: '500', color: font.color.main },
  other: { ...text.body, color: font.color.c999 },
  line: { width: 24, height: 2, marginTop: space.line, borderRadius: 1 },
  currentLine: { backgroundColor: background.main },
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
