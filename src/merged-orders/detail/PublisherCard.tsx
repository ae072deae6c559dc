import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isOpenOrder } from '../orderTexts';
import { heDanPictures } from '../pictures';
import { PublisherMarks } from '../PublisherMarks';
import type { MergedOrder } from '../records';

interface PublisherCardProps {
  order: MergedOrder;
  isOwner: boolean;
  onOrders: () => void;
  onCall: () => void;
}

/** Who has published the order, and the ways to reach him. */
export function PublisherCard({ order, isOwner, onOrders, onCall }: PublisherCardProps) {
  const isOpen = isOpenOrder(order);
  return (
    <Card>
      <CardTitle text={isOwner ? '我的信息' : '发单人信息'}>
        {!isOwner && (
          <TouchableOpacity accessibilityRole="button" style={styles.link} onPress={onOrders}>
            <Text style={viewStyle.text.body}>查看</Text>
            <RowArrow />
          </TouchableOpacity>
        )}
      </CardTitle>
      <View style={styles.person}>
        <Image
          source={{ uri: order.publishUserHeadImgUrl || heDanPictures.avatar }}
          style={styles.photo}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={viewStyle.text.title}>
            {order.shopName}
            {order.publishUserName}
          </Text>
          <PublisherMarks
            useSystemDate={order.useSystemDate}
            color={isOpen ? font.color.main : font.color.c999}
          />
        </View>
      </View>
      {!isOwner && (
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.call, !isOpen && styles.closed]}
          onPress={onCall}
        >
          <Icon iconCode={glyphs.phone} style={styles.glyph} />
          <Text style={styles.callText}>联系老师</Text>
        </TouchableOpacity>
      )}
    </Card>
  );
}

const { space, font, height, background } = viewStyle;

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge },
  photo: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, rowGap: space.line },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.gap,
    height: height.footButton,
    marginTop: space.edge,
    borderRadius: height.footButton / 2,
    backgroundColor: font.color.yellow1,
  },
  closed: { backgroundColor: background.CCCCCC },
  glyph: { fontSize: 16, color: font.color.white },
  callText: { fontSize: 16, fontWeight: '600', color: font.color.white },
});
