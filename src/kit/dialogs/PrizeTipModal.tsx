/*
 * Shows a picture as large as the window allows, with two texts laid over it, and turns a tap
 * anywhere into `hanleOk`. It hides nothing itself: it stands until its owner changes `visible`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { settings } from '../../config/settings';
import type { SentText } from '../../services/request/sent';
import { Image, Text, Pressable } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

export interface PrizeTipModalProps {
  visible?: boolean;
  text1?: SentText;
  text2?: SentText;
  /** A tap anywhere; the owner hides the card. */
  hanleOk?: () => void;
}

const CARD_PICTURE = `${settings.hosts.image}/hvr/app3/Slice-bac1.png`;

/** Height of the picture for each point of its width. */
const SHAPE = 1.1;

/** The reward card after a sign-in or a share. */
export function PrizeTipModal({ visible = false, text1, text2, hanleOk }: PrizeTipModalProps) {
  const window = useWindowDimensions();
  // The smaller of two limits, so that the height fits too. A window of 400 by 800 gives 400 by
  // 440; one of 800 by 400 gives about 364 by 400.
  const width = Math.min(window.width, window.height / SHAPE);
  const size = { width, height: width * SHAPE };
  // The texts hang at a share of the width, so they keep their place on the picture at any size:
  // 250 of 440 points down for a width of 400.
  return (
    <Layer visible={visible} shade={viewStyle.background.black_0_5} at="whole">
      <Pressable accessibilityRole="button" style={styles.shade} onPress={() => hanleOk?.()}>
        <View style={size}>
          <Image resizeMode="contain" source={{ uri: CARD_PICTURE }} style={size} />
          <View style={[styles.texts, { top: width / 1.6 }]}>
            <Text style={styles.text1}>{text1}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text2}>
              {text2}
            </Text>
          </View>
        </View>
      </Pressable>
    </Layer>
  );
}

/**
 * With 60 kept free at each side, `text2` shrinks from 45 to fit its one line.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: 60,
  },
  text1: { fontSize: 14, color: viewStyle.font.color.c333 },
  text2: { fontSize: 45, color: viewStyle.colours.lightBlue },
});
