import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { Icon } from '../../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { Unasked } from '../../../look/secondTap';
import { viewStyle } from '../../../look/viewStyle';
import {
  invitationAmount,
  isOpen,
  type ActivityInfo,
  type PopupKind,
  type PrizeInfo,
  type PrizeRecord,
} from '../../../shared/activity/records';
import { PictureButton } from './PictureButton';
import { activityPicture } from '../../../shared/activity/activityPicture';

interface InviteActivityModalProps {
  visible: boolean;
  type?: PopupKind;
  prizeInfo?: PrizeInfo | null;
  activityInfo?: ActivityInfo | null;
  /** Takes part in the activity. */
  onConfirm: () => void;
  onDismiss: () => void;
  /** Uses a prize; gets the page type of its screen. */
  onReceive: (page: number | string) => void;
}

export function InviteActivityModal({
  visible,
  type,
  prizeInfo,
  activityInfo,
  onConfirm,
  onDismiss,
  onReceive,
}: InviteActivityModalProps) {
  const screen = useWindowDimensions();
  const width = Math.min(screen.width * 0.768, screen.height * 0.65);
  return (
    <Layer visible={visible} shade={viewStyle.background.black_0_6}>
      <Unasked />
      <ScrollView style={[styles.card, { width }]} alwaysBounceVertical={false}>
        <View style={styles.head}>
          <Image
            source={{ uri: activityPicture('invite_active_head') }}
            style={StyleSheet.absoluteFill}
          />
          <Text style={styles.title}>{type === 'prize' ? '惊喜好礼' : '邀请好友'}</Text>
        </View>
        <View style={styles.body}>
          {type === 'prize' ? (
            <>
              <Text style={styles.congratulation}>恭喜你，获得以下奖励</Text>
              <ScrollView
                nestedScrollEnabled
                alwaysBounceVertical={false}
                style={[styles.prizes, { maxHeight: screen.height * 0.32 }]}
              >
                {prizeInfo?.prizeList?.map((prize, index) => (
                  <PrizeRow key={index} prize={prize} onUse={() => onReceive(prize.page ?? '')} />
                ))}
              </ScrollView>
              {isOpen(activityInfo) && (
                <PictureButton
                  picture="invite_active_btn_2_l"
                  text="参加活动获得更多奖励"
                  size={18}
                  style={styles.join}
                  onPress={onConfirm}
                />
              )}
            </>
          ) : (
            <>
              <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
                得{invitationAmount(activityInfo)}大礼包
              </Text>
              <Image
                source={{ uri: activityPicture('invite_active_desc') }}
                style={styles.description}
                resizeMode="contain"
              />
              <PictureButton
                picture="invite_active_btn_2"
                text="立即领取"
                size={20}
                style={styles.take}
                onPress={onConfirm}
              />
            </>
          )}
        </View>
      </ScrollView>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭活动"
        style={styles.close}
        onPress={onDismiss}
      >
        <Icon iconCode={glyphs.closeRing} style={styles.closeGlyph} />
      </TouchableOpacity>
    </Layer>
  );
}

const PrizeRow = ({ prize, onUse }: { prize: PrizeRecord; onUse: () => void }) => (
  <View style={styles.prize}>
    <View style={styles.prizeTexts}>
      <Text style={styles.prizeText} numberOfLines={1}>
        <Text style={styles.prizeCount}>{prize.count}</Text>
        {`  ${prize.description ?? ''}`}
      </Text>
      <Text style={styles.prizeInfo} numberOfLines={2}>
        {prize.info ?? ''}
      </Text>
    </View>
    <PictureButton
      picture="invite_active_btn_1"
      text="立即使用"
      size={12}
      style={styles.use}
      onPress={onUse}
    />
  </View>
);

const RED = viewStyle.colours.presentBody;
const { white, c999, cccc } = viewStyle.font.color;

const styles = StyleSheet.create({
  card: { flexGrow: 0 },
  head: { alignItems: 'center', justifyContent: 'flex-end', aspectRatio: 864 / 453 },
  title: { marginBottom: 10, fontSize: 34, lineHeight: 44, fontWeight: 'bold', color: RED },
  body: {
    // No seam shows between the picture and the colour.
    marginTop: -1,
    paddingHorizontal: 12,
    paddingBottom: 20,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: RED,
  },
  amount: {
    marginTop: 12,
    fontSize: 40,
    lineHeight: 52,
    fontWeight: 'bold',
    textAlign: 'center',
    color: white,
  },
  description: { aspectRatio: 1 / 0.28, marginTop: 12 },
  take: { alignSelf: 'center', width: '76%', height: 48, marginTop: 16 },
  congratulation: {
    marginTop: 12,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    textAlign: 'center',
    color: white,
  },
  prizes: { flexGrow: 0, marginTop: 12, borderRadius: 8 },
  prize: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: white,
  },
  prizeTexts: { flex: 1, marginRight: 8 },
  prizeText: { fontSize: 12, color: viewStyle.colours.presentCount },
  prizeCount: { fontSize: 30, lineHeight: 38, fontWeight: 'bold' },
  prizeInfo: { fontSize: 11, lineHeight: 16, color: c999 },
  use: { width: 72, height: 28 },
  join: { height: 48, marginTop: 8 },
  close: { marginTop: 20 },
  closeGlyph: { fontSize: 40, color: cccc },
});
