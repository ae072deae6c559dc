import { StyleSheet, View } from 'react-native';
import { settings } from '../../config/settings';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { SheetButtonView } from './SheetButtonView';

const pictures = `${settings.hosts.image}/queloresource/appimage`;

const targetPictures = {
  WEIXIN: `${pictures}/weixin.png`,
  WEIXIN_CIRCLE: `${pictures}/pengyouquan.png`,
  LINK: `${pictures}/lianjie.png`,
  SMS: `${pictures}/duanxin.png`,
  MSM: `${pictures}/msm_icon.png`,
  COLUMN: `${pictures}/zhaoping.png`,
  SAVE: `${pictures}/poster_edit_save_to_local.png`,
};

export interface ShareTargetProps {
  title: string;
  picture: keyof typeof targetPictures;
  press: () => void;
  /** What is shared, on a strip across the picture. */
  strip?: string;
  stripColor?: string;
  isNew?: boolean;
}

/** Characters that fit beside each other below a picture. */
const ONE_LINE = 6;

/** One place that something can be shared to. */
export const ShareTarget = ({
  title,
  picture,
  press,
  strip,
  stripColor,
  isNew,
}: ShareTargetProps) => (
  <View style={styles.target}>
    <SheetButtonView
      button={{
        title,
        uri: targetPictures[picture],
        desc: strip,
        color: stripColor ?? viewStyle.font.color.yellow1,
      }}
      textStyle={title.length > ONE_LINE && styles.title}
      onPress={press}
    />
    {isNew && (
      <View pointerEvents="none" style={styles.badge}>
        <Text style={styles.badgeText}>新</Text>
      </View>
    )}
  </View>
);

const { font } = viewStyle;

const styles = StyleSheet.create({
  target: { width: 80 },
  // Five characters a line, so that "微信" and "朋友圈" stay whole.
  title: { width: 62 },
  badge: {
    position: 'absolute',
    top: -6,
    right: 6,
    paddingHorizontal: 4,
    borderRadius: 8,
    borderBottomLeftRadius: 0,
    backgroundColor: font.color.red,
  },
  badgeText: { fontSize: 10, lineHeight: 16, color: viewStyle.font.color.white },
});
