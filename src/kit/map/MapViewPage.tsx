import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharePlatform } from '../../services/enums';
import { hostView } from '../../services/nativeAPI/hostView';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { PublicPageBtn } from '../buttons/PublicPageBtn';
import { ShareBottomModal } from '../sheets/ShareBottomModal';
import { viewStyle } from '../../look/viewStyle';
import { NativeMapView } from './NativeMapView';
import { mapParamOf } from './places';
import { PointsMap } from './PointsMap';

const { weixin, weixin_circle } = viewStyle.shareIcon;
const shareButtons = [
  { title: '分享微信', uri: weixin, shareType: SharePlatform.WEIXIN },
  { title: '分享朋友圈', uri: weixin_circle, shareType: SharePlatform.WEIXIN_CIRCLE },
];

/** Shows places on a map, with a button that ends the page and leaves the rest to the caller. */
export function MapViewPage({ navigation, route }: ScreenProps<'MapViewPage'>) {
  const { title, buttonText, needPageShareMode, onButtonClick } = route.params ?? {};
  const points = route.params?.points ?? [];
  const [isSharing, setSharing] = useState(false);
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const leave = (platform?: SharePlatform) =>
    leaveWith(navigation, () => {
      setSharing(false);
      if (platform) onButtonClick?.(platform);
      else onButtonClick?.();
    });
  return (
    <View style={styles.page}>
      <View style={styles.map}>
        {hostView('CustomMapView') ? (
          <NativeMapView mapParam={mapParamOf(points)} />
        ) : (
          <PointsMap points={points} />
        )}
      </View>
      {!!buttonText && (
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            { text: buttonText, click: () => (needPageShareMode ? setSharing(true) : leave()) },
          ]}
        />
      )}
      {needPageShareMode && (
        <ShareBottomModal
          visible={isSharing}
          btnDataList={shareButtons}
          onShare={leave}
          onCancel={() => setSharing(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  map: { flex: 1 },
});
