import { StyleSheet, View } from 'react-native';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { isHaveCatHeader } from '../../../look/device';
import { viewStyle } from '../../../look/viewStyle';
import { ViewPage } from '../../../kit/ViewPage';
import { settings } from '../../../config/settings';
import { isHvRApp } from '../../../services/versionGate';

const { device } = viewStyle;

function guidePictures(): string[] {
  const notch = isHaveCatHeader() ? '_x' : '';
  const third = isHvRApp() ? 'guide_3' : 'guide_3_1';
  return ['guide_1', 'guide_2', third].map(
    (name) => `${settings.hosts.image}/queloresource/appimage/${name}${notch}.png`,
  );
}

interface GuidePagesProps {
  /** The start button of the last page was tapped. */
  onStart: () => void;
  /** A picture did not come: nobody may be held up by a blank page. */
  onFailed: () => void;
}

/** What a new user sees first. The start button is part of the last picture. */
export function GuidePages({ onStart, onFailed }: GuidePagesProps) {
  return (
    <ViewPage>
      {guidePictures().map((uri, index) => (
        <View key={uri} style={device}>
          <Image source={{ uri }} style={device} resizeMode="cover" onError={onFailed} />
          {index === 2 && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="进入登录"
              style={styles.start}
              onPress={onStart}
            />
          )}
        </View>
      ))}
    </ViewPage>
  );
}

const styles = StyleSheet.create({
  start: { position: 'absolute', bottom: device.height * 0.115, width: device.width, height: 56 },
});
