import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { Icon } from '../../../look/Icon';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { Unasked } from '../../../look/secondTap';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { FadeIn } from '../../../look/layer/FadeIn';
import type { Navigation } from '../../../services/navigation/navigation';
import { queryAdvertisements } from '../../../shared/advertising/api';
import { AdvertisingTypeEnum } from '../../../shared/advertising/enums';
import { openAdvDetail } from '../../../shared/advertising/openAdvDetail';

interface LaunchAdvertModalProps {
  navigation: Navigation;
  /** Runs once, when no advertisement is left and the workbench is shown. */
  nextAction: () => void;
}

const askAds = () => queryAdvertisements(AdvertisingTypeEnum.app_launch);

/** The advertisements of the start, one after another. They never cover another screen. */
export function LaunchAdvertModal({ navigation, nextAction }: LaunchAdvertModalProps) {
  /** Those still to be shown. */
  const { value: ads, state, setValue: setAds } = useLoad(askAds, [], { quiet: true, once: true });
  const [ad] = ads ?? [];
  const isFocused = useIsFocused();
  const isDone = useRef(false);

  useEffect(() => {
    if (state === 'loading' || ad || !isFocused || isDone.current) return;
    isDone.current = true;
    nextAction();
  }, [state, ad, isFocused, nextAction]);

  if (!ad || !isFocused) return null;
  const showNext = () => setAds(ads!.slice(1));
  const open = () => {
    // The page opens first: the next advertisement waits until the user is back from it.
    openAdvDetail(navigation, ad, AdvertisingTypeEnum.app_launch);
    showNext();
  };
  return (
    <Layer shade={viewStyle.background.black_0_6} at="whole">
      <FadeIn key={ad.id} style={styles.layer}>
        <Unasked />
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel={`广告：${ad.topic ?? ''}`}
          activeOpacity={0.9}
          style={styles.picture}
          onPress={open}
        >
          <Image
            source={{ uri: ad.imageUrl ?? undefined }}
            style={StyleSheet.absoluteFill}
            resizeMode="contain"
          />
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭广告"
          style={styles.close}
          onPress={showNext}
        >
          <Icon iconCode={glyphs.closeRing} style={styles.glyph} />
        </TouchableOpacity>
      </FadeIn>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // In a low window it leaves the closing button its room.
  picture: { flexShrink: 1, width: `${(100 * 288) / 375}%`, aspectRatio: 288 / 348 },
  close: { marginTop: 24 },
  glyph: { fontSize: 40, color: viewStyle.font.color.cccc },
});
