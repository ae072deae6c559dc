import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { InviteLinkInfo } from './api';

interface InvitePosterFaceProps {
  bgUrl?: string | null;
  postSize: { width: number; height: number };
  shopInfo: { auntName: string; companyName?: string | null };
  linkInfo?: InviteLinkInfo | null;
  style?: StyleProp<ViewStyle>;
}

/** A worker invites others to the company. All measures follow the poster's width. */
export function InvitePosterFace({
  bgUrl,
  postSize,
  shopInfo,
  linkInfo,
  style,
}: InvitePosterFaceProps) {
  const { width } = postSize;
  return (
    <View style={[postSize, style]}>
      <Image source={{ uri: bgUrl ?? '' }} style={StyleSheet.absoluteFill} />
      <View
        style={[
          styles.foot,
          {
            bottom: width * 0.125,
            left: width * 0.12,
            right: width * 0.12,
            columnGap: width * 0.02,
          },
        ]}
      >
        <View style={styles.texts}>
          <Text style={{ fontSize: width * 0.04, color: viewStyle.font.color.c333 }}>
            好友 <Text style={styles.name}>{shopInfo.auntName}</Text> 邀请您加入
          </Text>
          <Text style={[styles.company, { fontSize: width * 0.045 }]}>{shopInfo.companyName}</Text>
        </View>
        <Image
          accessibilityLabel="转介绍二维码"
          source={{ uri: linkInfo?.qrCode ?? '' }}
          style={{ width: width * 0.21, height: width * 0.21 }}
        />
      </View>
    </View>
  );
}

const { invitation } = viewStyle.colours;

const styles = StyleSheet.create({
  foot: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  name: { fontWeight: '600', color: invitation },
  company: { fontWeight: 'bold', color: invitation },
});
