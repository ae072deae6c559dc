import { useEffect, useState } from 'react';
import { AppState, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { isHaveCatHeader } from '../../../look/device';
import { ViewPage } from '../../../kit/ViewPage';
import { settings } from '../../../config/settings';
import { isHvRApp } from '../../../services/nativeAPI/versionGate';

function guidePictures(): string[] {
  const notch = isHaveCatHeader() ? '_x' : '';
  const third = isHvRApp() ? 'guide_3' : 'guide_3_1';
  return ['guide_1', 'guide_2', third].map(
    (name) => `${settings.hosts.image}/queloresource/appimage/${name}${notch}.png`,
  );
}

/** Milliseconds in which an iPhone's question has come up. */
const QUESTION_COMES = 1000;

interface GuidePagesProps {
  /** The start button of the last page was tapped. */
  onStart: () => void;
  /** A picture did not come: nobody may be held up by a blank page. */
  onFailed: () => void;
}

/** What a new user sees first. The start button is part of the last picture. */
export function GuidePages({ onStart, onFailed }: GuidePagesProps) {
  const { width, height } = useWindowDimensions();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return;
    // In mainland China an iPhone first asks whether the app may use the network: then they come again.
    const timer = setTimeout(
      () => AppState.currentState !== 'inactive' && onFailed(),
      QUESTION_COMES,
    );
    const atReturn = AppState.addEventListener('change', (state) => {
      if (state === 'active') setFailed(false);
    });
    return () => {
      clearTimeout(timer);
      atReturn.remove();
    };
  }, [hasFailed, onFailed]);
  return (
    <ViewPage width={width}>
      {guidePictures().map((uri, index) => (
        <View key={uri} style={{ height }}>
          {!hasFailed && (
            <Image
              source={{ uri }}
              style={StyleSheet.absoluteFill}
              resizeMode="cover"
              onError={() => setFailed(true)}
            />
          )}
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
  start: { position: 'absolute', bottom: '11.5%', width: '100%', height: 56 },
});
