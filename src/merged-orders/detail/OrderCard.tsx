import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { shownValue } from '../../kit/ValueRow';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { _getAdress } from '../getAdress';
import { distanceText, isOpenOrder } from '../orderTexts';
import { heDanPictures } from '../pictures';
import type { MergedOrder } from '../records';

interface OrderCardProps {
  order: MergedOrder;
  isOwner: boolean;
  onMap: () => void;
  onReport: () => void;
}

/** What the customer wants, where and when. */
export function OrderCard({ order, isOwner, onMap, onReport }: OrderCardProps) {
  const isOpen = isOpenOrder(order);
  const color = isOpen ? font.color.main : font.color.c999;
  return (
    <Card>
      <View style={styles.head}>
        <Text style={styles.type}>{order.orderTypeComment || '-'}</Text>
        <Text style={[styles.salary, { color }]}>{order.salaryComment || '-'}</Text>
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.place} onPress={onMap}>
        <Text numberOfLines={2} style={styles.address}>
          用工地点: {_getAdress(order)}
        </Text>
        <Icon iconCode={glyphs.place} style={[styles.mark, { color }]} />
        <Text style={text.note}>{distanceText(order.distance)}</Text>
      </TouchableOpacity>
      <Text style={text.body}>用工时间:{shownValue(order.workDate)}</Text>
      <Text style={styles.wishes}>{order.jobRequirements}</Text>
      <View style={styles.foot}>
        <Text style={text.hint}>{order.publishTimeDesc}</Text>
        {!isOwner && <Button outlined size="small" title="举报" onPress={onReport} />}
      </View>
      {!isOpen && <Image source={{ uri: heDanPictures.closedStamp }} style={styles.stamp} />}
    </Card>
  );
}

const { text, space, radius, grey, font } = viewStyle;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space.gap },
  type: { ...text.page, flexShrink: 1, fontWeight: '500' },
  salary: { ...text.title, flexShrink: 1, lineHeight: 26, textAlign: 'right' },
  place: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.gap },
  address: { ...text.body, flex: 1 },
  mark: { marginLeft: space.gap, marginRight: 2, fontSize: 14 },
  wishes: {
    ...text.body,
    marginTop: space.gap,
    padding: space.edge,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 24,
    marginTop: space.edge,
  },
  stamp: { position: 'absolute', top: 4, right: 70, width: 70, height: 70 },
});
