/*
 * Asks for the advertisements at one position and draws them as a banner, or draws nothing. The
 * request waits for `isDue`; its outcome updates a kept flag that decides whether the banner holds
 * room, while the window width fixes its measures. Until the answer comes a tinted block of the
 * final size stands in, then the pager replaces it and passes taps to `openAdvDetail`.
 */
import { useEffect } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useKeptRoom } from '../../kit/useKeptRoom';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { AdvertisingPager } from './AdvertisingPager';
import { queryAdvertisements } from './api';
import { AdvertisingTypeEnum, type AdvertisingType } from './enums';
import { openAdvDetail } from './openAdvDetail';

export interface AdvertisingProps {
  /** Position of the banner. */
  type: AdvertisingType;
  navigation: Pick<Navigation, 'navigate' | 'isFocused' | 'addListener'>;
  needMargin?: boolean;
  /** Whether it may ask already. Until then it keeps its room. */
  isDue?: boolean;
  /** Gets the height that the banner takes whenever it draws; callers ignore an equal one. */
  existAdv?: (height: number) => void;
}

/** Beside the banner, and the cards around it. */
export const BANNER_EDGE = 11;
const LAST_ANDROID_PAGE = 99;

/**
 * Scales the picture with the window: at 375 points with margins the width is 353, the height 88 *
 * 353 / 355, about 87.5, and the total about 111.5. Without margins it is 375 by 88.
 */
function layoutOf(type: AdvertisingType, needMargin: boolean, window: number) {
  const width = needMargin ? window - 2 * BANNER_EDGE : window;
  const height = (88 * width) / (needMargin ? 355 : 375);
  const total = needMargin ? height + 24 : height;
  const isWorkbench = type === AdvertisingTypeEnum.workspace;
  const box: ViewStyle = isWorkbench
    ? { paddingTop: 8, paddingHorizontal: BANNER_EDGE }
    : { height: total, padding: needMargin ? BANNER_EDGE : 0 };
  const dots = needMargin && !isWorkbench ? 16 : 6;
  return { size: { width, height, borderRadius: needMargin ? 4 : 0 }, total, box, dots };
}

/** The banner that the back end fills; without advertisements it takes no room. */
export function Advertising({
  type,
  navigation,
  needMargin = true,
  isDue = true,
  existAdv,
}: AdvertisingProps) {
  const { value: ads, state } = useLoad(queryAdvertisements, isDue && [type], { quiet: true });
  // `undefined` means not known yet, so what was kept for this position decides; an empty answer
  // is known and gives the room up.
  const hasRoom = useKeptRoom(
    `banner ${type}`,
    ads ? ads.length > 0 : undefined,
    state === 'failed',
  );
  const { width } = useWindowDimensions();
  const { size, total, box, dots } = layoutOf(type, needMargin, width);

  // Without a dependency list this runs after every render, so a new window width is reported too.
  // It stands above the early return because hooks must run in the same order each time.
  useEffect(() => {
    if (ads?.length) existAdv?.(total);
  });

  if (!hasRoom) return null;
  // On Android only the insurance banner can be swiped; the others turn by themselves up to the
  // last page.
  const canSwipe = Platform.OS !== 'android' || type === AdvertisingTypeEnum.insurance;
  return (
    <View style={box}>
      {ads ? (
        <AdvertisingPager
          ads={ads}
          size={size}
          navigation={navigation}
          onPress={(ad) => openAdvDetail(navigation, ad, type)}
          {...(canSwipe
            ? { canSwipe, firstPage: 1, dotsBottom: dots }
            : { lastPage: LAST_ANDROID_PAGE, dotsBottom: 10 })}
        />
      ) : (
        <View style={[size, styles.awaited]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  awaited: { backgroundColor: viewStyle.background.mainThemeColor10 },
});
