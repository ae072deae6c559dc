/*
 * Shows a service as a poster in a layer and sends that poster to a friend, to the timeline or to
 * the album. Service id and sharer id are stored as a page query, the key of that query buys the
 * address of a code, and the address goes both to the card and to `usePoster`. A press on a target
 * runs through `poster.send`, whose callback gets the address of the finished picture. Without a
 * code nothing is captured or shared. Closing is left to the parent, which owns `isOpen`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { usePoster } from '../../kit/usePoster';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { settings } from '../../config/settings';
import { SharePlatform } from '../../services/enums';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { storePicture } from '../../services/nativeAPI/storePicture';
import { storeContent } from '../../services/publicTool/qrCodeTool';
import type { Id } from '../../services/request/sent';
import { pageQuery } from '../../services/sharing/pageAddress';
import { type DistributedService, queryServiceCode } from './api';
import { PosterCard } from './PosterCard';

export interface Sharer {
  /**
   * Travels inside the code as `shareUserId`; the other fields are only printed on the card.
   */
  id: Id;
  headImgUrl: string;
  name: string;
  shopName: string;
}

const pictures = `${settings.hosts.image}/quelocloud/img`;

/**
 * `'SAVE'` is no platform of the share service. `press` returns early on it, which narrows the
 * type to the two that `shareImage` is given.
 */
type Target = typeof SharePlatform.WEIXIN | typeof SharePlatform.WEIXIN_CIRCLE | 'SAVE';

/**
 * In the order of the buttons. `target` is also the React key, so it must not occur twice; an
 * entry without `uri` gets the save glyph.
 */
const targets: { target: Target; title: string; uri?: string }[] = [
  { target: SharePlatform.WEIXIN, title: '分享好友', uri: `${pictures}/share-weichat.png` },
  {
    target: SharePlatform.WEIXIN_CIRCLE,
    title: '朋友圈',
    uri: `${pictures}/share-pengyouquan.png`,
  },
  { target: 'SAVE', title: '保存图片' },
];

interface ServicePosterProps {
  service: DistributedService;
  sharer: Sharer;
  /**
   * What the parent wishes; the layer also needs the screen to be focused.
   */
  isOpen: boolean;
  /**
   * Called by the close area, by the cancel button and just before sharing, but not after saving.
   */
  onClose: () => void;
}

/** A service as a picture, with the code that opens it for whoever gets the picture. */
export function ServicePoster({ service, sharer, isOpen, onClose }: ServicePosterProps) {
  const { width } = useWindowDimensions();
  // Height left for the card. It starts at `CARD`, so the scale is 1 until the layer has been
  // measured. A layer 400 high then leaves 400 - 48 = 352, and the card is drawn at 352 / 420,
  // about 0.84.
  const [room, setRoom] = useState(CARD);
  const isFocused = useIsFocused();
  // The ids are taken out so that the load depends on them and not on the objects: a new object
  // for the same service is no reason to ask again.
  const { id: serviceId } = service;
  const { id: sharerId } = sharer;
  // The order is fixed, since the second request needs the key from the first. Service 401 shared
  // by KE1001 is stored as `id=401&shareUserId=KE1001`, and only the key goes out as `scene`. If
  // either step fails there is no value, and the card gets an empty address.
  const code = useLoad(
    async () =>
      queryServiceCode(await storeContent(pageQuery({ id: serviceId, shareUserId: sharerId }))),
    [serviceId, sharerId],
    { once: true },
  );
  // A code that could not be had is asked for again at the next opening, so closing and reopening
  // is a way out of a failure.
  useRetryAtOpening(isOpen, code);

  // `from` names the load that the poster depends on, and `code` the value that has to be in the
  // picture. A failed capture shows the `failed` text, and the same button can be pressed again.
  const poster = usePoster({
    from: [code],
    code: code.value,
    quality: 0.9,
    failed: '生成失败',
    // The wrapper passes on the picture alone, whatever else the caller may hand over.
    store: (picture) => storePicture(picture),
  });
  // Saving and sharing both happen inside the callback, so neither starts before there is a
  // picture with an address.
  const press = (target: Target) =>
    poster.send((_, address) => {
      // Returns before `onClose`, so the poster stays open after saving and can still be shared.
      if (target === 'SAVE') return file.saveNetImageToAlbum(address, 'jpg');
      // What the host asks then could not be seen, or would vanish with the layer.
      onClose();
      return share.shareImage(address, target);
    });

  // The area above the panel is one large close button with the card at its lower end. The card is
  // 136 narrower than the screen but never wider than `CARD`: 390 gives 254, and 800 gives 420.
  return (
    <Layer
      // Looked up for long, it does not open over another screen.
      visible={isOpen && isFocused}
      onClose={onClose}
      shade={background.black_0_75}
      at="whole"
      ignoresTaps
    >
      <Pressable
        accessibilityLabel="关闭"
        style={styles.layer}
        onPress={onClose}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height - BELOW)}
      >
        <View style={{ transform: [{ scale: Math.min(1, room / CARD) }], ...fromBottom }}>
          <PosterCard
            poster={poster}
            width={Math.min(width - 136, CARD)}
            service={service}
            sharer={sharer}
            code={code.value ?? ''}
          />
        </View>
      </Pressable>
      <View style={styles.panel}>
        {targets.map(({ target, title, uri }) => (
          <TouchableOpacity
            key={target}
            accessibilityRole="button"
            style={styles.target}
            onPress={() => press(target)}
          >
            <View style={styles.tile}>
              {uri ? (
                <Image source={{ uri }} style={styles.picture} />
              ) : (
                <Icon iconCode={glyphs.save} style={styles.glyph} />
              )}
            </View>
            <Text style={viewStyle.text.hint}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.cancel} onPress={onClose}>
        <Text style={viewStyle.text.row}>取消</Text>
      </TouchableOpacity>
    </Layer>
  );
}

const { space, radius, colours, font, background, bottomSafeHeight } = viewStyle;
/**
 * Height of the cancel button without the safe area. That area is added to the height and again as
 * padding, so the word stays centred in these 52.
 */
const CANCEL = 52;
/** What is free under the card, and the height of a card with a coupon: a small phone shows it smaller. */
const BELOW = 48;
/**
 * Serves as the largest width of the card too, so a change made for the height also affects wide
 * screens.
 */
const CARD = 420;
/**
 * A transform leaves the laid-out box at full size. Shrinking towards the lower edge keeps the
 * card's foot in place and pulls down the top, which would otherwise stick out of a low layer.
 */
const fromBottom = { transformOrigin: 'bottom' } as const;

/**
 * The padding of `layer` and the subtraction in `onLayout` must use the same `BELOW`, because the
 * measured height includes the padding.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: BELOW,
  },
  panel: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: space.edge,
    backgroundColor: colours.voiceLayer,
  },
  target: { alignItems: 'center', rowGap: space.line },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderWidth: 1,
    borderRadius: radius.card,
    borderColor: colours.shareFrame,
    backgroundColor: background.white,
  },
  picture: { width: 32, height: 32 },
  glyph: { fontSize: 32, color: font.color.main },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: CANCEL + bottomSafeHeight,
    paddingBottom: bottomSafeHeight,
    backgroundColor: background.white,
  },
});
