/*
 * Draws the shareable picture of a service from its props, keeping no state or requests of its
 * own. From top to bottom come the shop's strip, the sharer, a coupon line if there is a coupon,
 * the service's picture, and its price beside the code. What stands inside `PosterView` is tied to
 * the `poster` object, on which the parent later calls `send`. The outer frame only rounds the
 * corners on screen and stays outside that view.
 */
import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { type Poster, PosterView } from '../../kit/usePoster';
import { settings } from '../../config/settings';
import { yuanOf } from '../../services/values/money';
import { firstGraphemes } from '../../services/values/graphemes';
import type { DistributedService } from './api';
import type { Sharer } from './ServicePoster';

const pictures = `${settings.hosts.image}/quelocloud/img`;
/**
 * The strip is 24 high and its text has no line limit, so this cut is what holds a long shop name
 * to one line. Fourteen full-width characters at size 14 take about 196 points, which fits the 224
 * that a screen 360 wide leaves for the card.
 */
const LONGEST_NAME = 14;

interface PosterCardProps {
  poster: Poster;
  /**
   * In points, before the parent scales the card down for a low screen.
   */
  width: number;
  /**
   * A null or undefined `couponPrice` drops the whole coupon line, while 0 still draws it. A
   * missing picture address or unit name falls back to an empty text.
   */
  service: DistributedService;
  /**
   * This type comes from the module that itself imports this card. `import type` is erased on
   * compiling, so no import cycle is left at run time.
   */
  sharer: Sharer;
  /** Address of the code; empty while there is none. */
  code: string;
}

/** The picture itself. */
export const PosterCard = ({ poster, width, service, sharer, code }: PosterCardProps) => (
  <View style={styles.frame}>
    <PosterView of={poster} style={[styles.card, { width }]}>
      <View style={styles.strip}>
        <Image
          source={{ uri: `${pictures}/bjfx-share-tile-bg.png` }}
          style={StyleSheet.absoluteFill}
        />
        <Text style={styles.shop}>{firstGraphemes(sharer.shopName, LONGEST_NAME)}</Text>
      </View>
      <View style={styles.sharer}>
        <Image source={{ uri: sharer.headImgUrl }} style={styles.avatar} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {sharer.name}
          </Text>
          <Text style={styles.small}>发现一个好服务，推荐给你啊！</Text>
        </View>
      </View>
      {service.couponPrice != null && (
        <View style={styles.coupon}>
          <Image source={{ uri: `${pictures}/bjfx-coupon.png` }} style={styles.couponPicture} />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.couponText}>
            {`立即下单还可领${yuanOf(service.couponPrice)}元优惠！`}
          </Text>
        </View>
      )}
      <Image source={{ uri: service.bgPicUrl ?? '' }} style={styles.picture} />
      <View style={styles.foot}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.service}>
            {service.name}
          </Text>
          <Text style={styles.unit}>
            <Text style={styles.price}>{yuanOf(service.minSalePrice)}</Text>
            {`元/${service.unitName ?? ''}`}
          </Text>
        </View>
        <View style={styles.code}>
          <Image accessibilityLabel="小程序码" source={{ uri: code }} style={styles.codePicture} />
          <Text style={styles.small}>长按识别小程序码</Text>
        </View>
      </View>
    </PosterView>
  </View>
);

/**
 * Read below the component because its body uses `styles` only on rendering, when the whole module
 * has been evaluated.
 */
const { space, grey, colours, font, background } = viewStyle;
const AVATAR = 36;

/**
 * With a coupon and a one-line service name the heights come to about 400: strip 24, sharer 44,
 * coupon 32, picture 224, foot 72 and padding 4. `CARD` in the parent, 420, has to stay above that
 * sum, or a low screen cuts off the top.
 */
const styles = StyleSheet.create({
  // Not the card's own: a picture without its corners would be black there.
  frame: { borderRadius: 5, overflow: 'hidden' },
  card: { paddingBottom: 4, backgroundColor: background.white },
  strip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 24,
    backgroundColor: colours.shareTile,
  },
  shop: { fontSize: 14, color: font.color.white },
  sharer: { flexDirection: 'row', marginTop: 8, marginHorizontal: space.edge },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    marginRight: space.gap,
    borderRadius: AVATAR / 2,
    backgroundColor: grey.page,
  },
  texts: { flex: 1 },
  name: { fontSize: 12, lineHeight: 18, fontWeight: '500', color: font.color.c333 },
  small: { fontSize: 10, lineHeight: 16, color: font.color.c999 },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 24,
    marginTop: 8,
    marginHorizontal: space.edge,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderColor: font.color.yellow1,
    backgroundColor: background.hint,
  },
  couponPicture: { width: 8, height: 13, marginRight: space.line },
  couponText: { flexShrink: 1, fontSize: 12, color: font.color.orange },
  picture: { width: '100%', height: 216, marginTop: 8, backgroundColor: grey.page },
  foot: { flexDirection: 'row', marginTop: 8, marginHorizontal: space.edge },
  service: { marginTop: 12, fontSize: 12, lineHeight: 18, color: font.color.c333 },
  unit: { fontSize: 12, color: font.color.orange },
  price: { fontSize: 14 },
  code: { alignItems: 'center' },
  codePicture: { width: 48, height: 48, backgroundColor: grey.page },
});
