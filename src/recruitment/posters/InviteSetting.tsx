import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { QuickAmounts } from '../../kit/form/QuickAmounts';
import { Loaded } from '../../kit/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { getAuntCallName } from '../../services/auntCallName';
import { MessageTips } from '../../services/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation, ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/useSend';
import { queryInviteSettings, saveInviteSettings, type InviteSettings } from './api';

const MOST = 100000;

/** The whole yuan that a text begins with. */
export function wholeYuan(text: string): string {
  const yuan = Math.abs(parseInt(text, 10));
  return Number.isNaN(yuan) ? '' : String(yuan);
}

const readSettings = async () => ({ stored: await queryInviteSettings(), read: Date.now() });

/** What a worker earns by referring another. */
export function InviteSetting({ navigation }: ScreenProps<'InviteSetting'>) {
  const settings = useLoad(readSettings);
  return (
    <ScrollView
      style={viewStyle.style.page}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl
          refreshing={settings.state === 'loading' && !!settings.value}
          onRefresh={settings.load}
          colors={[viewStyle.background.main]}
        />
      }
    >
      <Loaded from={settings}>
        {({ stored, read }) => (
          // What a pull has brought takes the place of what was typed.
          <SettingsForm key={read} stored={stored} navigation={navigation} />
        )}
      </Loaded>
    </ScrollView>
  );
}

function SettingsForm({ stored, navigation }: { stored: InviteSettings; navigation: Navigation }) {
  const { auntInviteReward } = stored;
  const [isOn, setOn] = useState(!!Number(stored.auntInviteToggle));
  const [yuan, setYuan] = useState(
    auntInviteReward === undefined || auntInviteReward === null
      ? ''
      : wholeYuan(String(auntInviteReward / 100)),
  );
  const callName = getAuntCallName();
  const { send } = useSend(saveInviteSettings, { done: '设置成功', stays: true });

  const save = () => {
    umeng.onEventWithMap('introductionSettingsSaveClick', {});
    if (!isOn) void send({ auntInviteToggle: 0, auntInviteReward: 0 });
    else if (!yuan) MessageTips.showTips('奖励金不能为空哦');
    else if (!Number(yuan)) MessageTips.showTips('奖励金不能为0元哦');
    else if (Number(yuan) > MOST) MessageTips.showTips('奖励金不能超过10万');
    else void send({ auntInviteToggle: 1, auntInviteReward: Number(yuan) * 100 });
  };
  const openPosters = () => {
    pageTool.navigate(navigation, 'InvitePosterList');
    umeng.onEventWithMap('introductionSettingsPosterClick', {});
  };

  return (
    <>
      <FormRows>
        <SwitchBtn title="转介绍奖励" switchStatus={isOn} switch={setOn} />
        {isOn && (
          <TextRow
            required
            label={`${callName}奖励（元）`}
            unit="元"
            keyboardType="number-pad"
            value={yuan}
            accept={wholeYuan}
            onChange={(text) => setYuan(wholeYuan(text))}
          />
        )}
      </FormRows>
      {isOn && <QuickAmounts onChoose={setYuan} />}
      {isOn && (
        <Text style={styles.help}>
          {[
            '您的',
            '可以给您介绍阿姨，通过审核后，',
            '可获得对应的奖励。\n此奖励目前需由您线下和',
            '结算，结算时，您可在招募',
            '页面找到对应的转介绍纪录，将其标记为已发放奖励；您也可以根据姓名或手机号搜索',
            '，批量发放奖励。\n请注意：开启转介绍奖励后，当被介绍阿姨成功提交了信息，即使您关闭转介绍奖励，相关',
            '也应该在您通过审核后得到奖励。',
          ].join(callName)}
        </Text>
      )}
      <TouchableOpacity accessibilityRole="link" style={styles.link} onPress={openPosters}>
        <Text style={styles.linkText}>查看{callName}转介绍海报</Text>
        <RowArrow color={font.color.main} />
      </TouchableOpacity>
      <SubmitButton title="保存" style={styles.save} onPress={save} />
    </>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  help: { ...text.hint, padding: space.edge },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    alignSelf: 'flex-start',
    height: 44,
    paddingHorizontal: space.edge,
  },
  linkText: { ...text.body, color: font.color.main },
  save: { marginVertical: space.edge, marginHorizontal: space.edge },
});
