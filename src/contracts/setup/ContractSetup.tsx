/*
 * Shows how contracts are signed for the company or one shop, and lists the templates below.
 * Settings are loaded for the organisation type, and mode, seal and switches are derived from them
 * at each render. Changes go through `useSend` and are written back into the loaded settings, so
 * the page redraws without a separate copy. A shop that uses the company's seal sees the settings
 * but cannot change the signing mode or automatic sealing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { Button } from '../../kit/buttons/Button';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { ChooseRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { me } from '../../services/login/session';
import { isSame } from '../../services/values/isSame';
import { inform } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { openSheet } from '../../kit/pickers/openSheet';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { queryQuota, querySettings, updateSignNotice, updateSignType } from './api';
import { ContractSealCard } from './ContractSealCard';
import { ContractTemplateList } from './ContractTemplateList';
import { QuotaBlock } from './QuotaBlock';
import { CONTRACT_MOUDLE_TYPE_SYSTEM, CONTRACT_MOUDLE_TYPE_USE } from './records';
import { isRealNameMode, signModeOf, signModes } from './signModes';
import { useGrantedShops } from './useGrantedShops';
import { useSealingSwitch } from './useSealingSwitch';
import { ContractSetupOrganizationTypeEnum } from '../../shared/contract/records';
import { queryCompany } from '../../services/company';

const { company, shop } = ContractSetupOrganizationTypeEnum;
const { text, space, font } = viewStyle;

const guideButton = { glyph: glyphs.help, label: '电子合同', isLabelled: true };
/**
 * In the order of the tab labels further down: `indexOf` turns the type into the active tab, and a
 * tapped index is turned back into a type. Reordering one list alone would show the wrong
 * templates.
 */
const templateTabs = [CONTRACT_MOUDLE_TYPE_USE, CONTRACT_MOUDLE_TYPE_SYSTEM];

/** How the company, or one of its shops, has electronic contracts signed, and from which templates. */
export function ContractSetup({ navigation, route }: ScreenProps<'ContractSetup'>) {
  const isShop = isSame(route.params.organizationType, shop);
  // Whatever is not recognised as the shop value counts as the company.
  const organizationType = isShop ? shop : company;
  const [templateType, setTemplateType] = useState<number>(CONTRACT_MOUDLE_TYPE_USE);

  // The hosted pages of the e-signing service change them as well.
  const settings = useLoad(querySettings, [organizationType]);
  const quota = useLoad(queryQuota, [], { onlyAfterChange: true });
  const ownCompany = useLoad(queryCompany, [], { loading: '', onlyAfterChange: true });
  // The second argument is false for a shop, which has no row for lending the seal.
  const granted = useGrantedShops(navigation, !isShop);
  // Gathered so that a pull to refresh can go through them together.
  const loads = [settings, quota, ownCompany, granted.shops];

  const config = settings.value;
  // Yields a mode even while the settings are undefined, so the mode's text and explanation are
  // shown only once `isUnknown` is false.
  const mode = signModeOf(config);
  const isRealName = isRealNameMode(mode);
  /** The company has lent the shop its seal and templates. */
  const isGranted = isShop && isSame(config?.isGrant, 1);
  const isUnknown = config === undefined;
  // Looks at the seal of the current mode alone. In real-name mode with just an ordinary seal
  // picture this is false, and the switches stay hidden.
  const hasSeal = !!(isRealName ? config?.realSealImage : config?.normalSealImage);

  useTimeOnScreen('companyContractSetupView');
  useHeaderButton(navigation, guideButton, font.color.c333, () =>
    pageTool.navigate(navigation, 'InterpretationOfElectronicContract'),
  );

  // Runs from the mode sheet. If the request fails, `next` does not run and the old mode stays on
  // the page.
  const { send: changeMode } = useSend({
    send: (signType: 1 | 2) => updateSignType(organizationType, signType),
    loading: '操作中...',
    stays: true,
    next: (answer, signType) => {
      // The answer replaces the settings, with the chosen mode laid over it, so the choice holds
      // whatever mode the answer names.
      settings.setValue({ ...answer, signType });
      MessageTips.showTips('操作成功');
      // Real-name signing needs no warning; the ordinary mode goes on to explain its limited legal
      // force.
      if (signType === 2) return;
      inform(
        '签署方式已切换成普通存档签署模式，\n该方式仅作为合同内容的记录和储存，\n不具备完整的电子合同法律效力，请知\n晓。',
      );
    },
  });
  // `isCompanys` is true when a shop signs in real-name mode with the company's seal; flipping the
  // switch then gives a message and sends no authorisation.
  const switchSealing = useSealingSwitch({
    navigation,
    organizationType,
    isCompanys: isGranted && isRealName,
  });

  const { send: changeNotice } = useSend({
    // Sent as a string but stored below as a number; `isSame` in the switch accepts either form.
    send: (isOn: boolean) => updateSignNotice(isOn ? '1' : '0'),
    done: (isOn) => `签约成功短信通知${isOn ? '已开启' : '已关闭'}`,
    stays: true,
    // The spread keeps the other settings; without it the seal card and the mode would lose their
    // data.
    next: (_, isOn) => settings.setValue({ ...config, signNotice: isOn ? 1 : 0 }),
  });
  // Turning the notice off is sent at once. Turning it on first explains that messages use up the
  // SMS allowance, and the request goes out when the dialog is confirmed. The switch shows the
  // stored setting, so it changes after success and not on the tap.
  function switchNotice(isWanted: boolean) {
    if (!isWanted) {
      void changeNotice(false);
      return;
    }
    inform(
      '开启短信通知，合同签署成功后，即自动给合同签署人以及合同发起人发送短信通知，短信内可以查看合同文件(短信通知将消耗短信的使用条数）',
      '我知道了',
      () => void changeNotice(true),
    );
  }

  // Conditions decide what appears. The company with a real-name seal gets the sealing switch, and
  // a shop in that position gets the SMS switch too. A shop with an ordinary seal gets the SMS
  // switch alone, and the company in that mode gets none. For a granted shop the mode row has no
  // `onPress`, so the sheet cannot be opened. While the settings are unknown the row reads `--`,
  // and a failed load adds a retry button.
  const header = (
    <View style={styles.settings}>
      {!globalValueConfig.iosReview && <QuotaBlock quota={quota} navigation={navigation} />}
      <FormRows>
        <View style={styles.head}>
          <Text style={text.title}>设定合同印章及签署方式</Text>
          {isShop && !isUnknown && (
            <Text style={styles.grant}>
              {`管理员已设定，当前门店使用【${isGranted ? '公司' : '门店'}】的合同印章及模板`}
            </Text>
          )}
        </View>
        {!isShop && (
          <ChooseRow
            label="使用公司合同印章/模板的门店"
            value={`${granted.count}家`}
            onPress={granted.choose}
          />
        )}
        <View>
          <ChooseRow
            label="签署方式"
            value={isUnknown ? '--' : mode.text}
            onPress={
              isGranted
                ? undefined
                : () => openSheet(signModes, isUnknown ? undefined : mode.value, changeMode)
            }
          />
          {!isUnknown && <Text style={styles.explanation}>{mode.explanation}</Text>}
        </View>
        {isUnknown && settings.state === 'failed' && (
          <View style={styles.failed}>
            <Text style={styles.failure}>合同设置加载失败</Text>
            <Button outlined title="重新加载" onPress={settings.load} />
          </View>
        )}
        {config && (
          <ContractSealCard
            shopConfigData={config}
            isRealName={isRealName}
            organizationType={organizationType}
            companyName={ownCompany.value?.name ?? me().companyName ?? ''}
            navigation={navigation}
          />
        )}
        {isRealName && hasSeal && (
          <SwitchBtn
            title="签署时，公司印章自动签署"
            viceTitle="注：合同印章认证后才可以使用电子签约"
            switchStatus={isSame(config?.autoSign, 1)}
            switch={switchSealing}
          />
        )}
        {isShop && hasSeal && (
          <SwitchBtn
            title="签约成功短信通知"
            switchStatus={isSame(config?.signNotice, 1)}
            switch={switchNotice}
          />
        )}
      </FormRows>
    </View>
  );

  // The settings are handed to the template list as its header. Refreshing asks again for failed
  // loads alone; those that succeeded keep their values.
  return (
    <ContractTemplateList
      type={templateType}
      organizationType={organizationType}
      isGrant={isGranted ? 1 : 0}
      navigation={navigation}
      header={header}
      tabs={
        <WhiteTabBar
          tabs={['可用合同模板', '系统合同模板']}
          activeTab={templateTabs.indexOf(templateType)}
          goToPage={(index) => setTemplateType(templateTabs[index]!)}
          tabActiveTextColor={font.color.main}
          tabNormalTextColor={font.color.c666}
        />
      }
      onRefresh={() => loads.forEach((each) => each.state === 'failed' && each.load())}
    />
  );
}

/**
 * The shared text style is spread first so that the colour or padding after it takes effect.
 */
const styles = StyleSheet.create({
  settings: { paddingBottom: space.block },
  head: { padding: space.edge, rowGap: space.line },
  grant: { ...text.note, color: font.color.red },
  explanation: { ...text.note, paddingHorizontal: space.edge, paddingBottom: space.edge },
  failed: { flexDirection: 'row', alignItems: 'center', padding: space.edge },
  failure: { ...text.body, flex: 1 },
});
