import { StyleSheet, View } from 'react-native';
import { TopBar } from '../../kit/bars/TopBar';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

interface WorkbenchHeaderProps {
  title?: string;
  hasUnread: boolean;
  hasSignedIn: boolean;
  onMessages: () => void;
  onSignIn: () => void;
}

const SIGN_IN_PICTURE = `${settings.hosts.image}/queloresource/appimage/signInIcon.png`;

export function WorkbenchHeader({
  title,
  hasUnread,
  hasSignedIn,
  onMessages,
  onSignIn,
}: WorkbenchHeaderProps) {
  return (
    <TopBar>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={hasUnread ? '消息，有未读' : '消息'}
        style={styles.side}
        onPress={onMessages}
      >
        <View>
          <Icon iconCode={glyphs.bell} style={styles.bell} />
          {hasUnread && <View style={styles.dot} />}
        </View>
      </TouchableOpacity>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.side, styles.right]}
        onPress={onSignIn}
      >
        {!hasSignedIn && <Image source={{ uri: SIGN_IN_PICTURE }} style={styles.picture} />}
        <Text style={styles.signIn} numberOfLines={1}>
          签到
        </Text>
      </TouchableOpacity>
    </TopBar>
  );
}

const white = viewStyle.font.color.white;

const styles = StyleSheet.create({
  // Both sides are as wide, so that the name stands in the middle.
  side: { flexDirection: 'row', alignItems: 'center', width: 64, paddingHorizontal: 12 },
  right: { justifyContent: 'flex-end', paddingLeft: 0 },
  bell: { fontSize: 24, color: white },
  dot: {
    position: 'absolute',
    top: 0,
    right: -1,
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: viewStyle.font.color.main,
    borderRadius: 5,
    backgroundColor: viewStyle.colours.countBadge,
  },
  title: {
    ...viewStyle.text.page,
    flex: 1,
    alignSelf: 'center',
    textAlign: 'center',
    color: white,
  },
  picture: { width: 16, height: 16, marginRight: 4 },
  signIn: { ...viewStyle.text.body, color: white },
});
