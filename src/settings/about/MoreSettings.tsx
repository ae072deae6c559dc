import { StyleSheet, View } from 'react-native';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { RetryText } from '../../kit/loading/Loaded';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { appConfig, AppConfigNameEnum } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { myCompany, myToken } from '../../services/login/session';
import { equalsCode } from '../../services/values/companyCodes';
import { settings } from '../../config/settings';
import { WebViewActionEnum } from '../../services/enums';
import { hostOperation } from '../../services/host/hostCall';
import { hostHasPage } from '../../services/nativeAPI/hostPages';
import { MessageTips } from '../../services/feedback/MessageTips';
import { native_action } from '../../services/nativeAPI/native_action';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { tellFailure } from '../../services/feedback/tellFailure';
import { queryDownloadCode, queryOwnShop } from '../api';
import { SettingCell } from '../SettingCell';

/** About the app itself: its version, help, and how to tell what is missing. */
export function MoreSettings({ navigation }: ScreenProps<'moreSettings'>) {
  const shop = useLoad(queryOwnShop, [], { onlyAfterChange: true });
  const code = useLoad(queryDownloadCode, [], { onlyAfterChange: true });

  const { iosReview, h5Route, staticWebUrl } = globalValueConfig;
  const isProduct = appTool.isHvRApp();
  const isForCustomers = appConfig.appConfigName === AppConfigNameEnum.quelo_hvr_plokz;
  const isAdvertised = isProduct && !isForCustomers;
  const hasPrivacyPage = isProduct || equalsCode(myCompany(), settings.defaultCompanyCode);

  const update = () => {
    const run = hostOperation('util', 'appUpdate');
    if (run) run();
    else MessageTips.showTips('请到应用商店更新APP');
  };
  const openHelp = () => {
    if (hostHasPage()) {
      native_action.openH5(h5Route.helpCenter, '', { token: myToken() }).catch(tellFailure);
    } else {
      pageTool.navigate(navigation, 'helpCenter');
    }
  };

  return (
    <FormPage>
      {isAdvertised && (
        <View style={styles.app}>
          {code.state === 'failed' ? (
            <View style={styles.code}>
              <RetryText retry={code.load} style={text.note} />
            </View>
          ) : (
            <Image source={{ uri: code.value ?? '' }} style={styles.code} />
          )}
          <Text style={text.body}>扫码下载HomveraAPP</Text>
          <Text style={text.note}>V{appConfig.appVersion}</Text>
        </View>
      )}
      <FormRows isMenu>
        {!iosReview && !isForCustomers && <SettingCell name="版本更新" onPress={update} />}
        {isProduct && <SettingCell name="帮助" onPress={openHelp} />}
        <SettingCell name="意见反馈" onPress={() => pageTool.navigate(navigation, 'Feedback')} />
        {hasPrivacyPage && (
          <SettingCell
            name="隐私政策"
            onPress={() =>
              pageTool.navigate(navigation, 'Webview', {
                url: staticWebUrl.appPrivacyPage,
                title: '隐私政策',
                type: WebViewActionEnum.PREVIEW,
              })
            }
          />
        )}
      </FormRows>
      <View style={styles.foot}>
        <Text style={styles.owner}>{shop.value?.name}</Text>
        {isAdvertised && <Text style={styles.owner}>TorvinHomvera</Text>}
      </View>
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  app: { alignItems: 'center', rowGap: space.line, paddingTop: space.wide },
  code: { justifyContent: 'center', width: 114, height: 114, marginBottom: space.gap },
  foot: { alignItems: 'center', marginTop: space.wide },
  owner: { ...text.note, color: font.color.main },
});
