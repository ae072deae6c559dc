/*
 * Shows a publisher's head with a call button above the list of that publisher's orders. The two
 * are loaded apart, so the head can appear while the list still waits, and the other way round.
 * The list's refresh attends to both. The inner component is keyed by the publisher's id, so
 * nothing loaded for one publisher is left over for the next.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { sortBy } from '../../services/request/page';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { type Load, loadMissing, useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { telTool } from '../../services/publicTool/telTool';
import type { Id } from '../../services/request/sent';
import { initialOf } from '../../services/values/graphemes';
import { queryPublisher } from '../api';
import { HeDanList, TorvinHetan_HeTanType, useOrders } from '../list/HeDanList';
import { heDanPictures } from '../pictures';
import { useWhereabouts } from '../position';
import { PublisherMarks } from '../PublisherMarks';
import type { PublisherInfo } from '../records';
import { useOrderSharing } from '../share/useOrderSharing';

/** Whose orders these are, and the orders. */
export function HisContract({ navigation, route }: ScreenProps<'HisContract'>) {
  const { memberUserId } = route.params;
  // Another publisher may be opened on this very screen.
  return <PublisherOrders key={memberUserId} id={memberUserId} navigation={navigation} />;
}

type PublisherOrdersProps = { id: Id } & Pick<ScreenProps<'HisContract'>, 'navigation'>;

/**
 * The orders wait for `whereabouts`, as their query stays empty until it is there, while the
 * publisher's record needs only the id.
 */
function PublisherOrders({ id, navigation }: PublisherOrdersProps) {
  const whereabouts = useWhereabouts();
  const publisher = useLoad(queryPublisher, [id], { onlyAfterChange: true });
  const { share, shareSheet } = useOrderSharing();
  const orders = useOrders(
    TorvinHetan_HeTanType.HisHeDan,
    whereabouts && { publishUserId: id, ...whereabouts.position, sortInfos: sortBy('addTime') },
  );
  return (
    <View style={viewStyle.style.page}>
      <PublisherHead from={publisher} />
      <HeDanList
        orders={orders}
        navigation={navigation}
        share={share}
        noDataTip="没有更多信息了哦～"
        onRefresh={() => {
          // The head has no refresh of its own, so pulling the list is also the way to a record
          // that failed to load.
          loadMissing(publisher);
          orders.refresh();
        }}
      />
      {shareSheet}
    </View>
  );
}

/**
 * Takes the whole load and not just its value, because the call button falls back on loading when
 * there is no phone number. The marks wait for the record, so a missing `useSystemDate` is not
 * shown as if it had been read.
 */
function PublisherHead({ from }: { from: Load<PublisherInfo | null> }) {
  const publisher = from.value;
  // The empty object lets the fields be read while the record is absent or null; each is then
  // undefined and the head shows its default texts.
  const { headImgUrl, nickname, name, phone, shopName, useSystemDate } = publisher ?? {};
  const shop = shopName || 'A店';
  // The nickname comes first, then the name's initial with 老师, so a name beginning with 王 gives
  // 王老师. With neither, the shop stands alone.
  const person = nickname || (name && `${initialOf(name)}老师`) || '';
  return (
    <View style={styles.head}>
      <Image source={{ uri: headImgUrl || heDanPictures.avatar }} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={2} style={styles.name}>
            {shop}
            {person}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.call}
            onPress={() => (phone ? void telTool.call(phone) : loadMissing(from))}
          >
            <Icon iconCode={glyphs.phone} style={styles.glyph} />
            <Text style={styles.callText}>联系老师</Text>
          </TouchableOpacity>
        </View>
        <Text numberOfLines={1} style={styles.shop}>
          {shop}
        </Text>
        {publisher && <PublisherMarks useSystemDate={useSystemDate} color={font.color.white} />}
      </View>
    </View>
  );
}

const { text, space, height, font, background } = viewStyle;

/**
 * The text styles are spread first so that the white after them wins. A radius of half the size
 * makes the photo a circle, 24 of 48, and rounds the button's ends.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: font.color.main,
  },
  photo: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flex: 1, color: font.color.white },
  shop: { ...text.note, color: font.color.white },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    height: height.rowButton,
    paddingHorizontal: space.edge,
    borderRadius: height.rowButton / 2,
    backgroundColor: background.white,
  },
  glyph: { fontSize: 14, color: font.color.main },
  callText: { ...text.body, color: font.color.main },
});
