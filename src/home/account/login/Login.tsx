import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { bottomSafeHeight, navBarToStatusBar } from '../../../look/device';
import { pictures } from '../../../look/pictures';
import { FieldScroll } from '../../../kit/FieldScroll';
import { KeyboardRoom } from '../../../kit/KeyboardRoom';
import { viewStyle } from '../../../look/viewStyle';
import { useBackKey } from '../../../kit/leaving/useBackKey';
import { useLoad } from '../../../kit/loading/useLoad';
import { tellRouteDrawn } from '../../../services/nativeAPI/hostPages';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { deviceStorage } from '../../../services/login/deviceStorage';
import { WebViewActionEnum } from '../../../services/enums';
import {
  closeModule,
  type Navigation,
  type ScreenProps,
} from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryCompany } from '../api';
import { CompanyHeader } from '../CompanyHeader';
import { GuidePages } from './GuidePages';
import { LoginForm } from './LoginForm';
import { runsInProductHost } from './productHost';

const { launchStorageKey, phoneStorageKey } = globalValueConfig.storageKey;

interface Known {
  isProductHost: boolean;
  hasSeenGuide: boolean;
  lastAccount: string;
}

async function readKnown(): Promise<Known> {
  const read = (key: string) => deviceStorage.get(key).catch(() => null);
  const [account, guide, isProductHost] = await Promise.all([
    read(phoneStorageKey),
    read(launchStorageKey),
    runsInProductHost(),
  ]);
  return { isProductHost, hasSeenGuide: guide === 'true', lastAccount: account ?? '' };
}

export function Login({ navigation }: ScreenProps<'Login'>) {
  const { value: known, setValue: setKnown } = useLoad(readKnown, [], { once: true });
  const hasCompany = known?.isProductHost === false;
  const { value: company } = useLoad(queryCompany, hasCompany && [], {
    loading: '奋力加载中...',
    once: true,
  });
  // What the former user was doing may wait below: there is no way back to it but the login.
  useBackKey(navigation, closeModule);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useEffect(() => tellRouteDrawn(), []);

  if (!known) return <View style={styles.page} />;

  const showForm = () => setKnown({ ...known, hasSeenGuide: true });
  if (!known.hasSeenGuide) {
    const start = () => {
      deviceStorage.set(launchStorageKey, 'true').catch(() => {});
      showForm();
    };
    return (
      <View style={styles.page}>
        <GuidePages onStart={start} onFailed={showForm} />
      </View>
    );
  }

  const { isProductHost, lastAccount } = known;
  return (
    <KeyboardRoom style={styles.page}>
      <FieldScroll bounces={false} contentContainerStyle={styles.content}>
        {isProductHost ? (
          <View style={styles.band}>
            <Image source={{ uri: pictures.defalutAppLogo }} style={styles.logo} />
          </View>
        ) : (
          <View style={styles.company}>
            <CompanyHeader company={company} />
          </View>
        )}
        <View style={[styles.sheet, isProductHost && styles.overBand]}>
          <LoginForm
            navigation={navigation}
            isProductHost={isProductHost}
            lastAccount={lastAccount}
          />
          <Footer navigation={navigation} />
        </View>
      </FieldScroll>
    </KeyboardRoom>
  );
}

function Footer({ navigation }: { navigation: Navigation }) {
  const openPrivacyPolicy = () =>
    pageTool.navigate(navigation, 'Webview', {
      url: globalValueConfig.staticWebUrl.PrivacyPolicyPage,
      title: '隐私政策',
      type: WebViewActionEnum.PREVIEW,
    });
  return (
    <View style={styles.footer}>
      <Text style={styles.maker}>由Torvin软件技术有限公司提供技术支持</Text>
      <TouchableOpacity accessibilityRole="link" style={styles.policy} onPress={openPrivacyPolicy}>
        <Text style={styles.policyText}>隐私政策</Text>
      </TouchableOpacity>
    </View>
  );
}

const { text, space, background, font } = viewStyle;
const STATUS_BAR = navBarToStatusBar();

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  content: { flexGrow: 1 },
  company: {
    // The form keeps its place when the company's data comes.
    minHeight: STATUS_BAR + 256,
    paddingTop: STATUS_BAR + 64,
    paddingHorizontal: space.wide,
    paddingBottom: 36,
  },
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: STATUS_BAR + 236,
    paddingTop: STATUS_BAR,
    paddingBottom: space.wide,
    backgroundColor: font.color.main,
  },
  logo: {
    width: 92,
    height: 92,
    borderRadius: 22,
    borderWidth: 3,
    borderColor: background.white,
  },
  sheet: { flex: 1, paddingHorizontal: space.wide, backgroundColor: background.white },
  // Its rounded corners lie over the coloured band.
  overBand: { marginTop: -24, paddingTop: 36, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  footer: {
    alignItems: 'center',
    marginTop: 'auto',
    paddingTop: space.wide,
    paddingBottom: 16 + bottomSafeHeight,
  },
  maker: { ...text.hint, textAlign: 'center' },
  policy: { paddingVertical: 6, paddingHorizontal: space.edge },
  policyText: { ...text.note, color: viewStyle.font.color.main },
});
