import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/primitives';
import { SheetButtonView } from '../../kit/sheets/SheetButtonView';
import { viewStyle } from '../../kit/theme/viewStyle';
import { targetPictures } from './shareTargets';

export interface ShareTargetProps {
  title: string;
  picture: keyof typeof targetPictures;
  press: () => void;
  isCard?: boolean;
}

/** One place to share the résumé to. The cards carry a strip and a badge. */
export const ShareTarget = ({ title, picture, press, isCard }: ShareTargetProps) => (
  <View style={styles.target}>
    <SheetButtonView
      button={{
        title,
        uri: targetPictures[picture],
        desc: isCard ? '名片' : '',
        color: viewStyle.font.color.yellow1,
      }}
      textStyle={styles.title}
      onPress={press}
    />
    {isCard && (
      <View pointerEvents="none" style={styles.badge}>
        <Text style={styles.badgeText}>新</Text>
      </View>
    )}
  </View>
);

const { font } = viewStyle;

const styles = StyleSheet.create({
  target: { width: 80 },
  // Five signs a line, so that "微信" and "朋友圈" stay whole.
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
  badgeText: { fontSize: 10, lineHeight: 16, color: '#FFFFFF' },
});
