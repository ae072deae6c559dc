import { useEffect } from 'react';
import { Platform, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useLoad } from '../../kit/useLoad';
import type { Navigation } from '../../services/navigation';
import { AdvertisingPager } from './AdvertisingPager';
import { queryAdvertisements } from './api';
import { AdvertisingTypeEnum, type AdvertisingType } from './enums';
import { openAdvDetail } from './openAdvDetail';

export interface AdvertisingProps {
  /** Position of the banner. */
  type: AdvertisingType;
  navigation: Pick<Navigation, 'navigate' | 'isFocused' | 'addListener'>;
  needMargin?: boolean;
  /** Gets the height that the banner takes whenever it draws; callers ignore an equal one. */
  existAdv?: (height: number) => void;
}

/** Beside the banner, and the cards around it. */
export const BANNER_EDGE = 11;
const LAST_ANDROID_PAGE = 99;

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
export function Advertising({ type, navigation, needMargin = true, existAdv }: AdvertisingProps) {
  const { value: ads } = useLoad(queryAdvertisements, [type], { quiet: true });
  const { width } = useWindowDimensions();
  const { size, total, box, dots } = layoutOf(type, needMargin, width);

  useEffect(() => {
    if (ads?.length) existAdv?.(total);
  });

  if (!ads?.length) return null;
  const canSwipe = Platform.OS !== 'android' || type === AdvertisingTypeEnum.insurance;
  return (
    <View style={box}>
      <AdvertisingPager
        ads={ads}
        size={size}
        navigation={navigation}
        onPress={(ad) => openAdvDetail(navigation, ad, type)}
        {...(canSwipe
          ? { canSwipe, firstPage: 1, dotsBottom: dots }
          : { lastPage: LAST_ANDROID_PAGE, dotsBottom: 10 })}
      />
    </View>
  );
}
