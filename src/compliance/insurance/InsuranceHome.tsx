import { useRef } from 'react';
import { View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView, type TabViewHandle } from '../../kit/bars/TabView';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { SharePlatform } from '../../services/enums';
import { share as hostShare } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { useSend } from '../../kit/sending/useSend';
import { InsuranceHelpTab } from './InsuranceHelpTab';
import { InsuranceHistoryTab, type InsuranceHistoryHandle } from './InsuranceHistoryTab';
import { InsuranceMall } from './InsuranceMall';

const tabs = ['保险商城', '历史保单', '保险帮助'];
const HISTORY = 1;
const HELP = 2;

const { font } = viewStyle;
const shareButton = { glyph: glyphs.headerShare, label: '分享' };

/** Buys insurances for workers, and keeps the policies. */
export function InsuranceHome({ navigation }: ScreenProps<'insurance'>) {
  const pages = useRef<TabViewHandle>(null);
  const history = useRef<InsuranceHistoryHandle>(null);
  const gotoHelperPage = () => pages.current?.goToPage(HELP);
  function gotoRecordList() {
    pages.current?.goToPage(HISTORY);
    history.current?.showAll();
  }

  const { send: share } = useSend({
    send: appTool.getShopInfo,
    stays: true,
    next: ({ appLogo }) =>
      hostShare
        .shareWebpage(
          SharePlatform.WEIXIN,
          '家政险投保说明',
          'APP上就能给阿姨买保险，全面保障服务安全，快来看看吧',
          appLogo,
          globalValueConfig.staticWebUrl.insuranceHelp,
        )
        // It tells itself how it ended.
        .catch(() => {}),
  });
  useHeaderButton(navigation, shareButton, font.color.c333, () => {
    umeng.onEventWithMap('insuranceShare', {});
    void share();
  });

  return (
    <View style={viewStyle.style.page}>
      <Advertising
        type={AdvertisingTypeEnum.insurance}
        navigation={navigation}
        needMargin={false}
      />
      <TabView
        ref={pages}
        renderTabBar={(bar) => <WhiteTabBar {...bar} />}
        onChangeTab={(index) => umeng.onEventWithMap('insuranceTab', { type: tabs[index] })}
        pages={[
          {
            title: tabs[0]!,
            view: (
              <InsuranceMall
                navigation={navigation}
                gotoHelperPage={gotoHelperPage}
                gotoRecordList={gotoRecordList}
              />
            ),
          },
          {
            title: tabs[HISTORY]!,
            view: <InsuranceHistoryTab ref={history} navigation={navigation} />,
          },
          { title: tabs[HELP]!, view: <InsuranceHelpTab navigation={navigation} /> },
        ]}
      />
    </View>
  );
}
