/*
 * Draws one order as a poster: the order's texts in a white box, with the code picture at its
 * foot. The caller owns the `poster` handle and this component only passes it to `PosterView`,
 * which wraps what belongs to the picture. Two layout callbacks measure the free room and the
 * frame, and their ratio gives the scale. The scale is a transform and leaves the layout size
 * alone, so shrinking the frame does not trigger a new measurement.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { type Poster, PosterView } from '../../kit/usePoster';
import { _getAdress } from '../getAdress';
import { heDanPictures } from '../pictures';
import type { MergedOrder } from '../records';

interface OrderPosterProps {
  /**
   * Must be the handle on which the caller later calls `send`, or the picture would not come from
   * this view.
   */
  poster: Poster;
  /**
   * An order without a type still shows the label before it, since React draws nothing for an
   * undefined child.
   */
  order: MergedOrder;
  /** Picture of the code that opens the order. */
  code?: string | null;
}

/** An order as a picture for a chat, with the code that leads to it. */
export function OrderPoster({ poster, order, code }: OrderPosterProps) {
  // The frame takes 64 percent of the window, so 375 points give a poster 240 wide, and a rotation
  // changes it with the next render.
  const { width } = useWindowDimensions();
  // Height left for the poster, with the edge already taken off. Infinity keeps the scale at 1
  // until the room is measured. Later a room of 400 and a frame of 500 give 0.8, while a room of
  // 600 stays at 1, so the poster is never enlarged.
  const [room, setRoom] = useState(Infinity);
  // Starts at 1 and not 0 because it is the divisor of the scale.
  const [height, setHeight] = useState(1);
  return (
    <View
      pointerEvents="box-none"
      style={styles.room}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height - space.edge)}
    >
      <View
        style={[
          styles.frame,
          // A small phone shows it smaller.
          { width: width * 0.64, transform: [{ scale: Math.min(1, room / height) }] },
        ]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <PosterView of={poster} style={styles.poster}>
          <View style={styles.box}>
            <View style={styles.order}>
              <Text style={styles.company}>{order.companyName}</Text>
              <Text style={styles.type}>招聘{order.orderTypeComment}</Text>
              <Text style={styles.salary}>{order.salaryComment}</Text>
              <Text style={styles.place}>地址:{_getAdress(order)}</Text>
              <View style={styles.wishes}>
                <Text numberOfLines={7} style={styles.wish}>
                  {order.jobRequirements}
                </Text>
              </View>
            </View>
            <View style={styles.foot}>
              <View style={styles.hint}>
                <Text style={styles.press}>长按图片识别小程序</Text>
                <Text style={styles.take}>立即抢单</Text>
              </View>
              <Image
                accessibilityLabel="小程序码"
                source={{ uri: code || heDanPictures.avatar }}
                style={styles.code}
              />
            </View>
          </View>
          <Text style={styles.name}>- Torvin合单 -</Text>
        </PosterView>
      </View>
    </View>
  );
}

/**
 * Has to stand before the style sheet, which reads these at load time. The component above uses
 * them only when it renders or is measured, after the module has loaded.
 */
const { radius, space, font, grey, background, colours } = viewStyle;

/**
 * The room aligns the frame to its end and the frame scales from its bottom, so a smaller poster
 * stays at the lower edge instead of floating. The wishes are cut after seven lines of 14, which
 * is 98 points, and their box keeps at least 114, so a short text does not make the poster
 * collapse.
 */
const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end' },
  // Not the poster's own: a picture without its corners would be black there.
  frame: {
    alignSelf: 'center',
    borderRadius: radius.card,
    overflow: 'hidden',
    transformOrigin: 'bottom',
  },
  poster: {
    padding: space.edge,
    paddingBottom: space.gap,
    backgroundColor: colours.mergedOrderPoster,
  },
  box: { borderRadius: radius.card, overflow: 'hidden', backgroundColor: background.white },
  order: { alignItems: 'center', padding: space.edge, paddingBottom: 0 },
  company: { fontSize: 11, color: font.color.black, textAlign: 'center' },
  type: { marginTop: space.line, fontSize: 14, color: font.color.c333, textAlign: 'center' },
  salary: { marginTop: space.line, fontSize: 20, color: font.color.orange, textAlign: 'center' },
  place: { marginVertical: space.line, fontSize: 10, color: font.color.c999, textAlign: 'center' },
  wishes: {
    alignSelf: 'stretch',
    minHeight: 114,
    padding: space.gap,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  wish: { fontSize: 10, lineHeight: 14, color: font.color.c333 },
  foot: { flexDirection: 'row', alignItems: 'center', height: 80, paddingHorizontal: space.edge },
  hint: { flex: 1 },
  press: { fontSize: 12, color: font.color.c999 },
  take: { marginTop: space.line, fontSize: 16, fontWeight: 'bold', color: font.color.main },
  code: { width: 65, height: 65, borderRadius: 32.5 },
  name: {
    marginTop: space.gap,
    fontSize: 11,
    color: colours.mergedOrderPosterName,
    textAlign: 'center',
  },
});
