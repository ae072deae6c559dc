import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { bottomSafeHeight } from '../../look/device';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { isSameRecord } from '../../services/values/isSameRecord';
import type { Navigation } from '../../services/navigation/navigation';
import { PosterElement, type PosterElementProps, type PosterText } from './PosterElement';
import type { Size } from './placement';
import { pickPicture } from './pickPicture';
import { PosterTextInput } from './PosterTextInput';

/** Height of the tools at the foot, and of the zone that takes their place during a touch. */
export const FOOT = 86;

interface PosterLayer {
  /** Its own for good, so that it stays where it is when another one goes. */
  key: number;
  imageUri?: string;
  textInfo?: PosterText;
}

/** Pictures and texts that the user lays over a poster, moves and deletes. They are not left by mistake. */
export function usePosterLayers(navigation: Navigation) {
  // Touches are told from the module's top, which the phone's own bars may lie above.
  const { height } = useSafeAreaFrame();
  const isInZone = (y: number) => y > height - FOOT - bottomSafeHeight;
  const [pictures, setPictures] = useState<PosterLayer[]>([]);
  const [texts, setTexts] = useState<PosterLayer[]>([]);
  const [posterSize, setPosterSize] = useState<Size>();
  const [isTouched, setTouched] = useState(false);
  const [isOverZone, setOverZone] = useState(false);
  /** The text that is typed: a new one, or that of an element. */
  const [typed, setTyped] = useState<{ key?: number; textInfo?: PosterText }>();
  const lastKey = useRef(0);
  const isRemoved = useRef(false);
  const [taken, setTaken] = useState<PosterLayer[]>([]);
  const layers = [...pictures, ...texts];
  const isUnsaved = layers.length > 0 && !isSameRecord(layers, taken);
  useAskToLeave(navigation, { isUnsaved }, '海报尚未保存，确认要退出吗？', { isUnsaved: false });

  const put = (
    held: PosterLayer[],
    content: Omit<PosterLayer, 'key'>,
    key?: number,
  ): PosterLayer[] => {
    if (key === undefined) return [...held, { ...content, key: ++lastKey.current }];
    return held.map((layer) => (layer.key === key ? { ...layer, ...content } : layer));
  };
  async function addPicture(key?: number) {
    const imageUri = await pickPicture();
    if (imageUri) setPictures((held) => put(held, { imageUri }, key));
  }
  const press = ({ type, index, textInfo }: PosterElementProps) => {
    // A flick into the zone is as short as a tap.
    if (isRemoved.current) return;
    if (type === 'img') void addPicture(pictures[index]?.key);
    else setTyped({ key: texts[index]?.key, textInfo });
  };
  const common = {
    posterSize,
    onMoveBegin(_x: number, y: number) {
      isRemoved.current = false;
      setOverZone(isInZone(y));
      setTouched(true);
    },
    onMoveHappen: (_x: number, y: number) => setOverZone(isInZone(y)),
    onMoveEnd(_x: number, y: number, type: 'img' | 'text', index: number) {
      setTouched(false);
      if (!isInZone(y)) return;
      isRemoved.current = true;
      const remove = type === 'img' ? setPictures : setTexts;
      remove((held) => held.filter((_, at) => at !== index));
    },
    onPress: press,
  };

  return {
    isTouched,
    isOverZone,
    addPicture: () => void addPicture(),
    addText: () => setTyped({}),
    /** The poster has been shared or saved as it stands. */
    settle: () => setTaken(layers),
    /** Drawn over the poster, and taken with it. */
    layers: (
      <View
        pointerEvents="box-none"
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent }) => setPosterSize(nativeEvent.layout)}
      >
        {pictures.map(({ key, imageUri }, index) => (
          <PosterElement key={key} type="img" imageUri={imageUri} index={index} {...common} />
        ))}
        {texts.map(({ key, textInfo }, index) => (
          <PosterElement key={key} type="text" textInfo={textInfo} index={index} {...common} />
        ))}
      </View>
    ),
    textInput: typed && (
      <PosterTextInput
        {...typed.textInfo}
        onClose={() => setTyped(undefined)}
        onModify={(textInfo) =>
          textInfo.text && textInfo.color && setTexts((held) => put(held, { textInfo }, typed.key))
        }
      />
    ),
  };
}
