import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { glyphs, type Glyph } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { activityPicture } from '../../shared/activity/activityPicture';
import {
  amountFor,
  INVITED,
  INVITER,
  prizeFor,
  type ActivityInfo,
} from '../../shared/activity/records';

interface ActivityHeadProps {
  activity?: ActivityInfo | null;
  onFriend: () => void;
  onMoments: () => void;
  onFace: () => void;
}

const TALL = 800;
/** Narrower, the picture has no room to spread its texts. */
const ROOMY = 300;

/** What can be won, and the three ways to invite. */
export function ActivityHead({ activity, onFriend, onMoments, onFace }: ActivityHeadProps) {
  const { width: screen, height } = useWindowDimensions();
  const width = screen - 44;
  const isTall = height > TALL && width > ROOMY;
  const inviter = prizeFor(INVITER, activity);
  return (
    <View style={[styles.head, { width, height: (width * 1074) / 1020 }]}>
      <Image
        source={{ uri: activityPicture('invite_active_page_header') }}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <Text style={styles.line}>{`每邀请 ${inviter?.inviteNum ?? 1} 位新用户注册，你得价值`}</Text>
      <View style={[styles.prize, { top: isTall ? 52.5 : 35 }]}>
        <Text style={styles.amount}>
          {activity ? amountFor(INVITER, activity) : '--'}
          <Text style={styles.unit}> 元</Text>
        </Text>
      </View>
      <Text style={[styles.pack, { top: isTall ? 161 : 133 }]}>— 大礼包 —</Text>
      <View style={styles.foot}>
        <Text
          style={styles.friend}
        >{`好友得${amountFor(INVITED, activity) || (activity ? 0 : '--')}元大礼包`}</Text>
        <TouchableOpacity accessibilityRole="button" style={styles.main} onPress={onFriend}>
          <Image
            source={{ uri: activityPicture('invite_active_btn_3') }}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Icon iconCode={glyphs.chat} style={styles.mainText} />
          <Text style={styles.mainText}>立即邀请微信好友</Text>
        </TouchableOpacity>
        <View style={styles.others}>
          <Way glyph={glyphs.smallMoments} title="分享到朋友圈" onPress={onMoments} />
          <Way glyph={glyphs.qrCode} title="面对面邀请" onPress={onFace} />
        </View>
      </View>
    </View>
  );
}

interface WayProps {
  glyph: Glyph;
  title: string;
  onPress: () => void;
}

const Way = ({ glyph, title, onPress }: WayProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.way} onPress={onPress}>
    <Icon iconCode={glyph} style={styles.wayText} />
    <Text style={styles.wayText}>{title}</Text>
  </TouchableOpacity>
);

const { text, space, colours, font, background } = viewStyle;

const styles = StyleSheet.create({
  head: { alignSelf: 'center', alignItems: 'center', marginTop: space.edge },
  line: { ...text.body, marginTop: 20, color: colours.presentButton },
  prize: { position: 'absolute' },
  amount: {
    fontFamily: 'DIN Alternate',
    fontSize: 64,
    lineHeight: 80,
    color: colours.presentButton,
  },
  unit: { fontSize: 20 },
  pack: { ...text.title, position: 'absolute', color: colours.presentButton },
  foot: {
    position: 'absolute',
    bottom: space.gap,
    left: 16,
    right: 16,
    alignItems: 'center',
    rowGap: 8,
  },
  friend: {
    ...text.note,
    paddingHorizontal: space.edge,
    borderRadius: 10,
    overflow: 'hidden',
    color: colours.presentButton,
    backgroundColor: background.hint,
  },
  main: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.gap,
    alignSelf: 'stretch',
    height: 48,
  },
  mainText: { ...text.title, color: colours.presentButton },
  others: { flexDirection: 'row', alignSelf: 'stretch', columnGap: space.edge },
  way: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 2,
    height: 40,
    borderWidth: 1,
    borderColor: font.color.white,
    borderRadius: 20,
  },
  wayText: { ...text.body, fontSize: 13, color: font.color.white },
});
