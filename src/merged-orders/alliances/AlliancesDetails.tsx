/*
 * Shows one alliance: its picture and name, today's and all orders, the members' faces and a list
 * of orders that two filters narrow. Head, order types, counts and members are separate loads, so
 * whichever is unread shows dashes or a default while the rest works. A tap on a filter sets which
 * list hangs open; a choice there renames the filter, narrows the orders and closes the list. Name
 * and faces both lead to the screen with the details, and only an owner can be offered the
 * invitation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublishMergeOrderBtn, ROOM_FOR_BUTTON } from '../../kit/buttons/PublishMergeOrderBtn';
import { Icon } from '../../look/Icon';
import { sortBy } from '../../services/request/page';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useBackKey } from '../../kit/leaving/useBackKey';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { MOST_MEMBERS, queryUnion, queryUnionCounts, queryUnionMembers } from '../api';
import { orderTypeOf, sortChoices, sortOf, typeChoices, type Choice } from '../list/choices';
import { HeDanFilterBar } from '../list/HeDanFilterBar';
import { HeDanList, TorvinHetan_HeTanType, useNarrowedOrders } from '../list/HeDanList';
import { heDanPictures } from '../pictures';
import { useGivenPosition } from '../position';
import { useOrderSharing } from '../share/useOrderSharing';
import { DropDownList } from './DropDownList';
import { inviteToUnion } from './inviteToUnion';
import { queryDictionary } from '../../shared/merged-order/api';

/** An alliance with the open orders that its members share. */
export function AlliancesDetails({ navigation, route }: ScreenProps<'AlliancesDetails'>) {
  const { id, isOwn = false, locations } = route.params;
  const union = useLoad(queryUnion, [id, isOwn, locations], { loading: '' });
  // Feeds the list of order types; until it is read, the choices are built from an empty array.
  const types = useLoad(queryDictionary, ['ORDER_TYPE']);
  const counts = useLoad(queryUnionCounts, [id]);
  const members = useLoad(queryUnionMembers, [id]);

  const position = useGivenPosition(locations);
  // The last argument spreads the position over the held conditions, so its fields win where both
  // have one. A position that arrives late thereby reaches the request without touching what the
  // user has chosen.
  const { orders, narrow } = useNarrowedOrders(
    TorvinHetan_HeTanType.AllianceDetail,
    {
      channelType: 1,
      orderState: 1,
      noChannel: false,
      unionId: id,
      sortInfos: sortBy('addTime'),
    },
    (held) => ({ ...held, ...position }),
  );
  // Texts of the chosen type and sorting, by index of the filter. Until something is chosen, the
  // hanging list marks its first choice.
  const [titles, setTitles] = useState(['', '']);
  // Index of the filter whose list hangs: 0 for the order type, 1 for the sorting, undefined for
  // none. Since 0 is falsy, whether a list is open must be asked by comparing with undefined,
  // while a plain truth test tells the sorting from the type.
  const [open, setOpen] = useState<number>();
  const { share, shareSheet } = useOrderSharing();
  const close = () => setOpen(undefined);
  // While a list hangs, the back key closes it instead of leaving the screen.
  useBackKey(navigation, close, open !== undefined);

  // Runs while a list is open, as only that list calls it. With filter 1 open, the second title
  // becomes the choice's text and the sorting is replaced; with 0 it is the first title and the
  // order type, which becomes undefined for the choice of all types and so no longer narrows.
  const choose = (choice: Choice) => {
    setTitles(titles.map((title, index) => (index === open ? choice.text : title)));
    narrow(
      open
        ? { sortInfos: sortOf(choice.value).sortInfos }
        : { orderType: orderTypeOf(choice.value) },
    );
    close();
  };
  const openInfos = () => pageTool.navigate(navigation, 'AlliancesInfos', { id, isOwn });

  const { headImgUrl, unionName } = union.value ?? {};
  // An empty list before the members are read would look like an alliance with room, so the
  // invitation also asks for members.value itself.
  const listed = members.value ?? [];
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.head}>
        <Image source={{ uri: headImgUrl || heDanPictures.avatar }} style={styles.picture} />
        <View style={styles.texts}>
          <TouchableOpacity accessibilityRole="button" style={styles.line} onPress={openInfos}>
            <Text numberOfLines={1} style={styles.name}>
              {unionName || 'X先生'}
            </Text>
            <Icon iconCode={glyphs.arrow} style={styles.white} />
          </TouchableOpacity>
          <Text style={styles.counts}>
            今日{counts.value?.todayAmount ?? '--'}单 | 共{counts.value?.allAmount ?? '--'}单
          </Text>
        </View>
        {isOwn && !!members.value && listed.length < MOST_MEMBERS && (
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.invite}
            onPress={() => union.value && inviteToUnion(id, union.value)}
          >
            <Icon iconCode={glyphs.plus} style={styles.inviteText} />
            <Text style={styles.inviteText}>邀请成员</Text>
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.members}>
        <View>
          <Text style={viewStyle.text.body}>联盟成员</Text>
          <Text style={viewStyle.text.hint}>({members.value?.length ?? '--'}人)</Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="查看联盟成员"
          style={styles.avatars}
          onPress={openInfos}
        >
          <View style={styles.strip}>
            {listed.map((member) => (
              <Image
                key={member.id}
                source={{ uri: member.headImgUrl || heDanPictures.avatar }}
                style={styles.avatar}
              />
            ))}
          </View>
          <Icon iconCode={glyphs.arrow} style={styles.arrow} />
        </TouchableOpacity>
      </View>
      <HeDanFilterBar
        isShowDrop={open !== undefined}
        data={[
          { default: '用工类型', title: titles[0], iconCode: glyphs.triangleDown },
          { default: '排序', title: titles[1], iconCode: glyphs.triangleDown },
        ]}
        callback={(index) => setOpen(open === undefined ? index : undefined)}
      />
      <View style={styles.orders}>
        <HeDanList
          orders={orders}
          navigation={navigation}
          share={share}
          noDataTip="没有更多信息了哦～"
          endRoom={ROOM_FOR_BUTTON}
          onRefresh={() => {
            // Pulling down also goes for the four loads above the list, which the orders' own
            // refresh does not cover.
            loadMissing(union, types, counts, members);
            orders.refresh();
          }}
        />
        <PublishMergeOrderBtn navigation={navigation} />
        <DropDownList<Choice>
          show={open !== undefined}
          list={open ? sortChoices : typeChoices(types.value ?? [])}
          selected={titles[open ?? 0]}
          onSelectChange={choose}
          onCancel={close}
        />
      </View>
      {shareSheet}
    </View>
  );
}

/**
 * Read by the component only when it renders, after the module has run, so the constants may stand
 * below it.
 */
const { text, space, height, font, background } = viewStyle;
/**
 * Both the side of a face and the height of the strip, so just one row of faces is visible; change
 * them together.
 */
const AVATAR = 32;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: 80,
    paddingHorizontal: space.edge,
    backgroundColor: font.color.main,
  },
  picture: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  name: { ...text.title, flexShrink: 1, color: font.color.white },
  white: { fontSize: 14, color: font.color.white },
  counts: { ...text.note, color: font.color.white },
  invite: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.line,
    width: 92,
    height: height.rowButton,
    borderRadius: height.rowButton / 2,
    backgroundColor: background.white,
  },
  inviteText: { fontSize: 14, color: font.color.main },
  members: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: 74,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  avatars: { flex: 1, flexDirection: 'row', alignItems: 'center', height: 48 },
  // Of many members the first show: the others wrap out of sight.
  strip: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    height: AVATAR,
    overflow: 'hidden',
  },
  avatar: { width: AVATAR, height: AVATAR, marginLeft: space.line, borderRadius: 16 },
  arrow: { marginLeft: space.line, fontSize: 14, color: font.color.c999 },
  orders: { flex: 1 },
});
