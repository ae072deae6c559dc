import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { Load } from '../../kit/useLoad';
import { getAuntCallName } from '../../services/auntCallName';
import { globalValueConfig } from '../../services/globalValueConfig';
import { MessageTips } from '../../services/MessageTips';
import { media } from '../../services/nativeAPI/media';
import type { Navigation } from '../../services/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/useSend';
import { saveTemplate, updateShop } from './api';
import { addressesOf, offeredBanners } from './banners';
import { Qualifications } from './Qualifications';
import type { ShopTemplate } from './records';
import { SettingRow } from './SettingRow';
import { SiteNotice } from './SiteNotice';
import { TextLogoGenerator } from './TextLogoGenerator';
import { useDraft } from './useDraft';
import type { ShopTemplateChoices } from '../../shared/microsite/api';

interface SiteLook {
  logoUrl: string;
  template: ShopTemplate;
}

interface SiteLookFormProps {
  navigation: Navigation;
  stored: SiteLook;
  choices: Load<ShopTemplateChoices>;
}

const SIDE = 300;
const logoSources = [
  { text: '拍摄照片', take: () => media.openCamera(SIDE, SIDE) },
  { text: '相册照片', take: () => media.singleImagePickerAndClipUpload(SIDE, SIDE) },
  { text: '没有logo' },
];

export function SiteLookForm({ navigation, stored, choices }: SiteLookFormProps) {
  const { draft, change, settle } = useDraft(navigation, stored);
  const [isMakingLogo, setMakingLogo] = useState(false);
  const { logoUrl, template } = draft;
  const entries = template.allAdvantageList ?? [];
  const chosen = template.advantageList ?? [];
  /** In the order of the list, whatever that of the choice. */
  const shown = entries.filter((entry) => chosen.includes(entry));

  const changeLogo = (address: string) => address && change({ logoUrl: address });
  const changeTemplate = (fields: Partial<ShopTemplate>) =>
    change((last) => ({ template: { ...last.template, ...fields } }));

  const { send, hold } = useSend(
    async () => {
      const { showAuntRule: _ofNextStep, ...sent } = template;
      await saveTemplate({ ...sent, advantageList: shown });
      if (!logoUrl) return;
      await updateShop({ logoUrl }).catch(() => {
        throw { message: '更新店铺信息失败，请重试' };
      });
      // The shop is asked for once in a login.
      if (globalValueConfig.shopInfo) globalValueConfig.shopInfo.logoUrl = logoUrl;
    },
    { loading: '保存中...', done: () => (logoUrl ? '保存成功' : '') },
    () => {
      settle(draft);
      pageTool.navigate(navigation, 'MicrositeModuleSettingDetail', {
        data: template,
        // This form saves the whole template: saved again, it would undo the next step.
        onSaved: (setting) => settle((last) => ({ template: { ...last.template, ...setting } })),
      });
    },
  );
  function save() {
    if (!entries.length) MessageTips.showTips('请添加资质信息');
    else if (!shown.length) MessageTips.showTips('请选择资质信息');
    else void send();
  }

  const chooseLogo = () =>
    componentTool.showSelectList({
      dataSource: logoSources.map(({ text }) => ({ text })),
      onSelect({ text }) {
        const take = logoSources.find((source) => source.text === text)?.take;
        if (!take) setMakingLogo(true);
        // Whoever failed has told the user.
        else hold(take()).then(changeLogo, () => {});
      },
    });
  const chooseColor = () => {
    if (choices.state === 'failed') choices.load();
    // Without the choices the picker would say that there are no colours.
    if (!choices.value) return;
    pageTool.navigate(navigation, 'MicrositeSelectColor', {
      colors: choices.value.colorList ?? undefined,
      selectedColor: template.themeColor ?? undefined,
      callback: (key, color) => changeTemplate({ [key]: color }),
    });
  };
  const chooseBanners = () => {
    if (choices.state === 'failed') choices.load();
    pageTool.navigate(navigation, 'MicrositeSelectBanner', {
      bannerList: offeredBanners(template.bannerList, choices.value?.bannerList),
      selectedBanner: template.bannerList ?? undefined,
      callback: (key, banners) => changeTemplate({ [key]: banners }),
    });
  };

  return (
    <>
      <FormPage
        footer={
          <PublicPageBtn needWhiteBg btnConfig={[{ text: '保存，并进入下一步', click: save }]} />
        }
      >
        <SiteNotice />
        <FormRows>
          <SettingRow label="公司logo" onPress={chooseLogo}>
            <Image source={{ uri: logoUrl }} style={styles.picture} />
          </SettingRow>
          <SettingRow
            label="主题色"
            note={`(同时影响微网站、${getAuntCallName()}简历)`}
            onPress={chooseColor}
          >
            <View style={[styles.color, { backgroundColor: template.themeColor ?? undefined }]} />
          </SettingRow>
          <SettingRow label="宣传图" onPress={chooseBanners}>
            {addressesOf(template.bannerList).map((uri) => (
              <Image key={uri} source={{ uri }} style={styles.picture} />
            ))}
          </SettingRow>
          <Qualifications
            entries={entries}
            chosen={chosen}
            onChange={(allAdvantageList, advantageList) =>
              changeTemplate({ allAdvantageList, advantageList })
            }
          />
          <SettingRow
            label="服务项目"
            onPress={() => pageTool.navigate(navigation, 'ViewService')}
          />
        </FormRows>
      </FormPage>
      {isMakingLogo && (
        <TextLogoGenerator
          handelClose={() => setMakingLogo(false)}
          handelCallBack={(address) => {
            changeLogo(address);
            setMakingLogo(false);
          }}
        />
      )}
    </>
  );
}

const { radius, grey } = viewStyle;
const COLOR = 24;

const styles = StyleSheet.create({
  // Five banners share what room a narrow phone has.
  picture: {
    flexShrink: 1,
    width: 40,
    height: 40,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  color: { width: COLOR, height: COLOR, borderRadius: COLOR / 2 },
});
