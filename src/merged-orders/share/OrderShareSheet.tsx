/*
 * Offers an order in four forms and sends the one that is pressed to WeChat. The pressed target's
 * `shareType` decides the path: a card or a text is built from the order's fields and sent
 * directly, while the other two values name a platform and need the poster as a picture. That
 * poster is drawn inside the sheet itself, which is why the sheet closes at a different moment on
 * each path.
 */
import { StyleSheet, View } from 'react-native';
import { getSpShareEnv } from '../../services/certificateConfig';
import { ShareBottomModal } from '../../kit/sheets/ShareBottomModal';
import { viewStyle } from '../../look/viewStyle';
import type { Load } from '../../kit/loading/useLoad';
import { usePoster } from '../../kit/usePoster';
import { appConfig } from '../../config/appConfig';
import { settings } from '../../config/settings';
import { SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import { initialOf } from '../../services/values/graphemes';
import { _getAdress } from '../getAdress';
import { heDanPictures } from '../pictures';
import type { MergedOrder } from '../records';
import { cardPicture } from './cardPicture';
import { OrderPoster } from './OrderPoster';

interface OrderShareSheetProps {
  visible: boolean;
  /** Without one the sheet offers nothing to share. */
  order?: MergedOrder | null;
  /** Picture of the code on the poster. */
  code: Load<string>;
  /** Put behind the address that a card opens. */
  mark?: string;
  /** Left by the user, or by what is on its way to WeChat: nothing may cover what the host shows. */
  onClose: () => void;
  /** A way to share was pressed. */
  onPress?: () => void;
}

/**
 * `shareType` mixes two kinds of value: the words `card` and `text`, and platforms that are handed
 * on to the image share as they are. A new target that is neither word is treated as a poster.
 */
const targets = [
  { title: '分享海报\n到好友', uri: heDanPictures.posterToFriend, shareType: SharePlatform.WEIXIN },
  { title: '分享链接\n到好友', uri: heDanPictures.link, shareType: 'card' },
  { title: '分享文字\n到好友', uri: heDanPictures.text, shareType: 'text' },
  {
    title: '分享海报\n到朋友圈',
    uri: heDanPictures.posterToMoments,
    shareType: SharePlatform.WEIXIN_CIRCLE,
  },
].map((target) => ({ ...target, iconWidth: 56 }));

/**
 * The publisher appears by the initial alone, but the phone number is written out in full.
 */
const textOf = (order: MergedOrder) =>
  [
    `【工作类型】: ${order.orderTypeComment ?? ''} `,
    `【工作地点】: ${_getAdress(order)} `,
    `【工资范围】: ${order.salaryComment ?? ''} `,
    `【工作要求】: ${order.jobRequirements ?? ''} `,
    `【联系方式】: ${initialOf(order.publishUserName)} ${order.publishUserPhone ?? ''}`,
  ].join('\n');

/**
 * `mark` is joined on without a separator, so it must bring its own `&`: id 12 with `&fromShare=1`
 * ends in `?id=12&fromShare=1`.
 */
const shareCard = (order: MergedOrder, mark: string) =>
  share.shareSP(
    `有一个${order.orderTypeComment ?? ''}合单，看看是否合适`,
    settings.webOrigin,
    order.jobRequirements,
    cardPicture(order),
    appConfig.heDanOriginalId,
    `/pages/hall/hedanDetail/hedanDetail?id=${order.id}${mark}`,
    getSpShareEnv(),
  );

/** Sends an order to WeChat: as a poster, a card or a text. */
export function OrderShareSheet({
  visible,
  order,
  code,
  mark = '',
  onClose,
  onPress,
}: OrderShareSheetProps) {
  const poster = usePoster({
    from: [code],
    code: code.value,
    loading: '分享中...',
    failed: (failure) => `生成失败,${failure.message}`,
  });

  // `onPress` runs before anything is sent, so it counts presses and not completed shares.
  const press = (shareType: string) => {
    if (!order) return;
    onPress?.();
    if (shareType === 'card' || shareType === 'text') {
      onClose();
      const isCard = shareType === 'card';
      const call: Promise<unknown> = isCard
        ? shareCard(order, mark)
        : share.shareText(textOf(order), SharePlatform.WEIXIN);
      // The sheet is already closed by now, so a rejection is dropped here rather than left
      // unhandled.
      call.catch(() => {});
    } else {
      // The sheet may close only once the picture exists, because closing earlier could take away
      // the view it is made from. The share's promise is returned to `send`.
      void poster.send((picture) => {
        onClose();
        return share.shareImage(picture, shareType as SharePlatform);
      });
    }
  };

  return (
    <ShareBottomModal
      visible={visible}
      btnDataList={targets}
      onShare={(shareType) => press(shareType as string)}
      onCancel={onClose}
      contentView={
        order && (
          <>
            <OrderPoster poster={poster} order={order} code={code.value} />
            <View style={styles.below} />
          </>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ below: { height: viewStyle.space.wide } });
