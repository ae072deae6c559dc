import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { voiceButtonPlace } from './voiceButtonPlace';

interface VoiceButtonProps {
  onPress: () => void;
  /** The finger has left, wherever it is by then. */
  onRelease: (isSlidUp: boolean) => void;
}

/** Points that tell a slide upwards from an unsteady finger. */
const SLIDE = 80;

/** Held while the user speaks. A touchable would end the press as soon as the finger leaves it. */
export function VoiceButton({ onPress, onRelease }: VoiceButtonProps) {
  const from = useRef(0);
  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel="按住说话"
      style={[voiceButtonPlace, styles.button]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        from.current = nativeEvent.pageY;
        onPress();
      }}
      onResponderRelease={({ nativeEvent }) => onRelease(from.current - nativeEvent.pageY > SLIDE)}
      onResponderTerminate={() => onRelease(false)}
    >
      <Icon iconCode={glyphs.microphone} style={styles.glyph} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.orange,
    boxShadow: '0 4px 12px rgba(247, 110, 60, 0.35)',
    userSelect: 'none',
  },
  glyph: { fontSize: 32, color: '#FFFFFF' },
});
