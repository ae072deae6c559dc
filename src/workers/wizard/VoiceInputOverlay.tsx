/*
 * Shows what has been recognised so far on a layer over the screen for as long as `show` is true.
 * `VoiceInputOverlay` itself draws nothing: one effect opens and removes the layer, and a second
 * one fills it with `Listening` for the present type and message. Both share the handle in a ref.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { showOverlay, type OverlayHandle } from '../../look/layer/overlay';
import { useVoiceButtonPlace } from './useVoiceButtonPlace';

interface VoiceInputOverlayProps {
  show: boolean;
  /** Kind of the entry: "career", or anything else for a training. */
  type: string;
  /** What has been recognised so far. */
  message: string;
}

const picture = (name: string) => ({
  uri: `${settings.hosts.image}/queloresource/appimage/${name}.gif`,
});

const WORK = '2014年到2016年期间，在铁心桥科创小区做保姆，一家三口，120平米。';
const TRAINING = '2014年到2016年期间，在某家政公司培训学习，取得月嫂证。';

function Listening({ type, message }: Omit<VoiceInputOverlayProps, 'show'>) {
  return (
    <View style={styles.layer}>
      <View style={styles.texts}>
        <Text style={styles.message}>{message || '请开始说话...'}</Text>
        {!message && <Text style={styles.hint}>手指上滑，取消输入</Text>}
      </View>
      <Image source={picture('voice')} style={styles.microphone} />
      <Text style={styles.hint}>
        {'您可以这么说：\n'}
        {type === 'career' ? WORK : TRAINING}
      </Text>
      <Image source={picture('voice_2')} style={useVoiceButtonPlace()} />
    </View>
  );
}

/** Covers the whole phone, its header too, while the user speaks. */
export function VoiceInputOverlay({ show, type, message }: VoiceInputOverlayProps) {
  const layer = useRef<OverlayHandle>(undefined);
  // Depends on `show` alone, so that new words do not close and reopen the layer. The clean-up
  // also runs on unmounting, so no layer outlives the screen that opened it.
  useEffect(() => {
    if (!show) return;
    const shown = showOverlay(null);
    layer.current = shown;
    return () => shown.remove();
  }, [show]);
  // Must stand after the effect above: effects run in the order they are written, so the handle is
  // set by the time this one fills the still empty layer. Once hidden, the ref keeps the removed
  // handle, which the check on `show` leaves alone.
  useEffect(() => {
    if (show) layer.current?.update(<Listening type={type} message={message} />);
  }, [show, type, message]);
  return null;
}

const { c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingHorizontal: viewStyle.space.wide,
    backgroundColor: viewStyle.colours.voiceLayer,
    pointerEvents: 'none',
  },
  // Of a long text the last words show.
  texts: { height: '28%', justifyContent: 'flex-end', overflow: 'hidden' },
  message: { ...viewStyle.text.figure, fontWeight: 'normal', textAlign: 'center' },
  hint: {
    ...viewStyle.text.body,
    marginTop: viewStyle.space.gap,
    textAlign: 'center',
    color: c999,
  },
  microphone: { width: 240, height: 240 },
});
