import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { WebViewActionEnum } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { InsurancePlan } from './records';

interface InsuranceAgreementBarProps {
  navigation: Navigation;
  plan?: InsurancePlan;
  pay: () => void;
  gotoHelperPage: () => void;
}

/** The foot of the mall: what is agreed to, and the purchase. */
export function InsuranceAgreementBar({
  navigation,
  plan,
  pay,
  gotoHelperPage,
}: InsuranceAgreementBarProps) {
  const [hasAgreed, setAgreed] = useState(false);
  const needsConsent = !plan?.appointCus;

  const openAgreement = () =>
    pageTool.openH5Page(
      navigation,
      globalValueConfig.staticWebUrl.companyEnterProtocolPage,
      '平台服务协议',
      undefined,
      WebViewActionEnum.ONCE_PREVIEW,
    );
  function buy() {
    if (needsConsent && !hasAgreed) {
      MessageTips.showTips('请确认已阅读相关条款');
      return;
    }
    pay();
    umeng.onEventWithMap('insuranceSave', {});
  }
  const links = [
    ['《投保须知》', gotoHelperPage],
    ['《平台服务协议》', openAgreement],
    ['《保险条款》', gotoHelperPage],
  ] as const;

  return (
    <View style={styles.bar}>
      {needsConsent && (
        <View style={styles.consent}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel="我已阅读并同意"
            accessibilityState={{ checked: hasAgreed }}
            style={styles.box}
            onPress={() => setAgreed(!hasAgreed)}
          >
            <Icon
              iconCode={hasAgreed ? glyphs.tickedBox : glyphs.box}
              style={[styles.mark, hasAgreed && styles.marked]}
            />
          </TouchableOpacity>
          <Text style={styles.words}>
            我已阅读并同意
            {links.map(([title, open]) => (
              <Text key={title} style={styles.link} onPress={open}>
                {title}
              </Text>
            ))}
          </Text>
        </View>
      )}
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '立即投保', click: buy }]} />
    </View>
  );
}

const { text, space, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  bar: { backgroundColor: background.white },
  consent: { flexDirection: 'row', alignItems: 'center', paddingRight: space.edge },
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  mark: { fontSize: 18, color: grey.frame },
  marked: { color: font.color.main },
  words: { ...text.note, flex: 1 },
  link: { color: font.color.main },
});
