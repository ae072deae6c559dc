/*
 * Draws a stack of SVG curves whose shape follows the volume property. Size, count and colour are
 * fixed at mount, while the paths are kept in state together with the volume and phase they were
 * computed for. A changed volume moves the phase one step and recomputes the paths during render,
 * so the wave moves only when the volume does.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { wavePaths, waveStroke, type WaveBox } from './waves';

interface VoiceWaveViewProps {
  ref?: Ref<{ callback: () => void }>;
  /** 0 is silence. */
  volume: number;
  // The others are read once.
  numberOfWaves?: number;
  /** "#" and six hexadecimal digits. */
  waveColor?: string;
  waveWidth?: number;
  waveHeight?: number;
}

/**
 * How far the phase goes back per new volume: the first drawing has phase -0.25, the next -0.5,
 * then -0.75.
 */
const STEP = 0.25;

const drawn = (box: WaveBox, volume: number, phase: number) => ({
  volume,
  phase,
  paths: wavePaths(box, volume, phase),
});

/** Curves that swell with a voice. */
export function VoiceWaveView({ ref, volume, ...look }: VoiceWaveViewProps) {
  // The fallbacks use ||, so a width, height or count of 0 also gets the default. A later width,
  // for instance after a rotation, is ignored until the view is mounted anew.
  const [box] = useState(() => {
    const width = look.waveWidth || viewStyle.device.width;
    return {
      count: look.numberOfWaves || 20,
      width,
      height: look.waveHeight || 80,
      half: width / 2,
    };
  });
  const [color] = useState(look.waveColor || viewStyle.colours.voiceWave);
  const [held, setHeld] = useState(() => drawn(box, volume, -STEP));
  // Setting state while rendering makes React render again at once, before the stale paths are
  // shown. The new state carries the current volume, so the second pass finds them equal and
  // stops; NaN, which never equals itself, would not stop.
  if (held.volume !== volume) setHeld(drawn(box, volume, held.phase - STEP));
  useImperativeHandle(ref, () => ({ callback: () => MessageTips.showTips('callback') }));

  const { width, height, count } = box;
  return (
    <View style={{ width, height }}>
      {held.paths.map((path, index) => (
        <View key={index} style={StyleSheet.absoluteFill}>
          <Svg width={width} height={height}>
            <Path d={path} fill="none" {...waveStroke(color, index, count)} />
          </Svg>
        </View>
      ))}
    </View>
  );
}
