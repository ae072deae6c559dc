import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { Navigation } from '../../../services/navigation/navigation';
import { InviteActivityModal } from './InviteActivityModal';
import { LaunchAdvertModal } from './LaunchAdvertModal';
import { useInvitation } from './useInvitation';
import { activityPicture } from '../../../shared/activity/activityPicture';

/** What comes up over the workbench by itself, and the floating entry that stays of it. */
export function WorkbenchPopups({ navigation }: { navigation: Navigation }) {
  const invitation = useInvitation(navigation);
  return (
    <>
      {invitation.hasEntry && (
        <View style={styles.entry}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="收起邀请活动"
            hitSlop={{ top: 10, right: 10, left: 20 }}
            style={styles.close}
            onPress={invitation.closeEntry}
          >
            <Icon iconCode={glyphs.closeBadge} style={styles.glyph} />
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="邀请活动"
            onPress={invitation.onEntry}
          >
            <Image
              source={{ uri: activityPicture('invite_active_btn_float') }}
              style={styles.picture}
            />
          </TouchableOpacity>
        </View>
      )}
      <LaunchAdvertModal navigation={navigation} nextAction={invitation.start} />
      {invitation.popup && (
        <InviteActivityModal
          visible
          type={invitation.popup}
          prizeInfo={invitation.prize}
          activityInfo={invitation.activity}
          onConfirm={invitation.onConfirm}
          onDismiss={invitation.onDismiss}
          onReceive={invitation.onReceive}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  entry: { position: 'absolute', right: 0, bottom: '10%', alignItems: 'flex-end' },
  close: { marginRight: 4 },
  glyph: { fontSize: 20, color: viewStyle.font.color.c999 },
  picture: { width: 63, height: 66 },
});
