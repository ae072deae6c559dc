import { Platform, StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { callHost } from '../../services/host/hostCall';
import { ofPage } from '../../services/nativeAPI/outcome';
import { navigateReset } from '../../services/navigation/navigation';
import { navigationRef } from '../../services/navigation/navigationRef';
import { tellFailure } from '../../services/feedback/tellFailure';

/** On Android the host holds the login: it logs out and ends the instance itself. */
function loginAgain() {
  if (Platform.OS === 'ios') {
    // The link that led here would do so again after the login.
    globalValueConfig.schemeInfo = undefined;
    navigateReset(navigationRef, 'Login', {});
    return;
  }
  ofPage(callHost('extra', 'logout', {})).catch(tellFailure);
}

/** The host opens this page when the login it handed over no longer holds. */
export function InvalidLoginCredentials() {
  return (
    <View style={styles.page}>
      <Image
        source={{ uri: `${settings.hosts.image}/hvr/systemUpgrade.png` }}
        style={styles.picture}
      />
      <Text style={styles.text}>当前登录凭证已经失效请退出重新登录</Text>
      <TouchableOpacity style={styles.button} onPress={loginAgain} accessibilityRole="button">
        <Text style={styles.label}>重新登录</Text>
      </TouchableOpacity>
    </View>
  );
}

const { white, c333 } = viewStyle.font.color;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: white },
  picture: { width: 160, height: 146, marginTop: 100 },
  text: { marginVertical: 24, fontSize: 16, color: c333 },
  button: {
    width: 200,
    height: 40,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.colours.lightBlue,
  },
  label: { fontSize: 18, color: white },
});
