/*
 * Finds out where the phone is and shares that with three tabs of orders, under a banner that
 * comes later. The position and the function for sharing are held here, so the tabs use the same
 * ones, and the share sheet is drawn once beside them. Until the whereabouts are known, position
 * and city are undefined and the screen is drawn all the same.
 */
import { View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { viewStyle } from '../../look/viewStyle';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { useElapsed } from '../../kit/time/useElapsed';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { useWhereabouts } from '../position';
import { useOrderSharing } from '../share/useOrderSharing';
import { HeDanHallTab } from './HeDanHallTab';
import { HeDanMineTab } from './HeDanMineTab';
import { HeDanUnionTab } from './HeDanUnionTab';

/** Milliseconds after opening, when the orders have had their turn. */
const BANNER_WAIT = 1500;
/**
 * Read by tab index, so the order must match `pages` below. A further tab needs its event here
 * too, as the `!` hides a missing one from the type check.
 */
const events = ['hedanHallClick', 'hedanUnionClick', 'hedanMyClick'];

/** Where companies staff orders together: everybody's, those of alliances, and the user's own. */
export function TorvinHetan({ navigation }: ScreenProps<'TorvinHetan'>) {
  const whereabouts = useWhereabouts();
  const isBannerDue = useElapsed(BANNER_WAIT);
  const { share, shareSheet } = useOrderSharing(whereabouts?.city);

  useTimeOnScreen('scheduleView', (duration) => ({ duration, city: whereabouts?.city }));

  // What the three tabs have in common. Only the hall is given the city as well.
  const given = { navigation, share, locations: whereabouts?.position };

  return (
    <View style={viewStyle.style.page}>
      <Advertising
        type={AdvertisingTypeEnum.merge_order}
        needMargin={false}
        isDue={isBannerDue}
        navigation={navigation}
      />
      <TabView
        pages={[
          {
            title: '合单大厅',
            view: <HeDanHallTab {...given} city={whereabouts?.city} />,
          },
          { title: '合单联盟', view: <HeDanUnionTab {...given} />, lazy: true },
          { title: '我的', view: <HeDanMineTab {...given} />, lazy: true },
        ]}
        renderTabBar={(bar) => <WhiteTabBar {...bar} {...barLook} />}
        onChangeTab={(index) => umeng.onEventWithMap(events[index]!, {})}
      />
      {shareSheet}
    </View>
  );
}

const { font } = viewStyle;

/**
 * Spread after the bar's own props, so these values win where both set the same one.
 */
const barLook = {
  tabNormalTextColor: font.color.c666,
  tabNormalTextSize: 16,
  tabStyle: { width: 16 },
};
