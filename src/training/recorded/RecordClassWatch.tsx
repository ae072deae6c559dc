import { useEffect, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useTimeOnScreen, wholeSeconds } from '../../kit/time/useTimeOnScreen';
import { VideoPlayer } from '../../kit/viewers/VideoPlayer';
import { MessageTips } from '../../services/feedback/MessageTips';
import { util } from '../../services/nativeAPI/util';
import { goBackIfShown, type ScreenProps } from '../../services/navigation/navigation';
import type { OverlayHandle } from '../../look/layer/overlay';

/** What Android calls a connection that costs by the amount. */
const MOBILE = 'CMWAP';

/** Plays one lesson. Over a mobile connection the user is asked first. */
export function RecordClassWatch({ navigation, route }: ScreenProps<'RecordClassWatch'>) {
  const { url, title, pageTitle } = route.params;
  const question = useRef<OverlayHandle>(undefined);
  useTimeOnScreen('coursePlayView', wholeSeconds);
  useLayoutEffect(
    () => navigation.setOptions({ title: pageTitle || title || '' }),
    [navigation, pageTitle, title],
  );
  useEffect(() => () => question.current?.remove(), []);

  const askToPlay = (answer: (play: boolean) => void) =>
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: '您当前正在使用移动网络，继续播放将消耗流量',
      buttons: [
        { text: '停止播放', clickCallback: () => answer(false) },
        { text: '继续播放', clickCallback: () => answer(true) },
      ],
      outCloseCallback: (handle) => (question.current = handle),
      onBack() {
        question.current?.remove();
        goBackIfShown(navigation);
      },
    });

  const checkNetwork = (answer: (play: boolean) => void) =>
    void util.getNetConfig().then(
      (network) => {
        // The question must not come up over another screen, nor the film play behind it.
        if (!navigation.isFocused()) answer(false);
        else if (network?.netType === MOBILE) askToPlay(answer);
        else answer(true);
      },
      () => answer(true),
    );

  return (
    <View style={viewStyle.style.page}>
      <VideoPlayer
        url={url}
        paused
        repeat
        showFullScreenPlay
        autoResizeWidth
        controls={Platform.OS === 'android'}
        onPlayBefore={checkNetwork}
        style={styles.player}
      />
      <Text style={styles.title}>{title}</Text>
    </View>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  // In a wide, low window its buttons and the title stay in sight.
  player: { width: '100%', maxHeight: '80%', aspectRatio: 16 / 9, alignSelf: 'center' },
  title: { ...text.title, padding: space.edge },
});
