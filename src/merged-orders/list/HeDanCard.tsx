import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { telTool } from '../../services/publicTool/telTool';
import { initialOf } from '../../services/values/graphemes';
import { _getAdress } from '../getAdress';
import { distanceText, isOpenOrder } from '../orderTexts';
import { heDanPictures } from '../pictures';
import type { MergedOrder } from '../records';

interface HeDanCardProps {
  order: MergedOrder;
  onPress: (order: MergedOrder) => void;
  share?: (order: MergedOrder) => void;
  /** Nobody calls about an order of his own. */
  isOwn?: boolean;
}

/** One order of a list. */
export function HeDanCard({ order, onPress, share, isOwn = false }: HeDanCardProps) {
  const isOpen = isOpenOrder(order);
  const color = isOpen ? font.color.main : font.color.c999;
  const teacher = initialOf(order.publishUserName) || '张';
  return (
    <Card hasButtons onPress={() => onPress(order)}>
      <View style={[styles.line, styles.head]}>
        <Text numberOfLines={1} style={styles.type}>
          {order.orderTypeComment}
        </Text>
        {Number(order.resumeCount) > 0 && (
          <Text numberOfLines={1} style={styles.count}>
            收到{order.resumeCount}个简历
          </Text>
        )}
        <Text numberOfLines={1} style={[styles.salary, { color }]}>
          {order.salaryComment}
        </Text>
      </View>
      <View style={[styles.line, styles.place]}>
        <Icon iconCode={glyphs.place} style={[styles.mark, { color }]} />
        <Text numberOfLines={1} style={styles.address}>
          {_getAdress(order)}
        </Text>
        <Text style={styles.distance}>{distanceText(order.distance)}</Text>
      </View>
      <Text numberOfLines={5} style={text.body}>
        {order.jobRequirements}
      </Text>
      <View style={styles.rule}>
        <Line />
      </View>
      <View style={styles.line}>
        <View style={styles.publisher}>
          <Text numberOfLines={1} style={text.body}>
            {order.shopName}
            {teacher}老师
          </Text>
          <Text numberOfLines={1} style={text.hint}>
            {order.publishTimeDesc}
          </Text>
        </View>
        <Button outlined title="分享" color={color} onPress={() => isOpen && share?.(order)} />
        {!isOwn && (
          <Button
            title="打电话"
            style={!isOpen && styles.closed}
            onPress={() => void telTool.call(order.publishUserPhone)}
          />
        )}
      </View>
      {!isOpen && <Image source={{ uri: heDanPictures.closedStamp }} style={styles.stamp} />}
    </Card>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  head: { flexWrap: 'wrap' },
  type: { ...text.page, flexShrink: 1 },
  count: { ...text.hint, flexShrink: 0 },
  salary: { ...text.title, flexShrink: 1, marginLeft: 'auto' },
  place: { marginVertical: space.gap },
  mark: { fontSize: 14 },
  address: { ...text.note, flexShrink: 1, maxWidth: '80%' },
  distance: { ...text.hint, marginLeft: 'auto' },
  rule: { marginVertical: space.edge },
  publisher: { flexShrink: 1, maxWidth: 166, marginRight: 'auto' },
  closed: { backgroundColor: background.CCCCCC },
  stamp: { position: 'absolute', top: 15, right: 40, width: 70, height: 70 },
});
