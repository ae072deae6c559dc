/*
 * Reads the company's referral reward settings, shows them as a switch and a sum in whole yuan,
 * and writes both back in one request. A reward is held in fen by the backend and in yuan by the
 * form, so it is converted once on the way in and once on the way out. Every answer travels with
 * the number of pulls made when it was requested, and that number is the key of the form. A pull
 * that succeeds therefore builds a fresh form, while other loads leave the mounted one in place.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { SumRow, SwitchRow } from '../../kit/form/rows';
import { useForm, type StoredRecord } from '../../kit/form/useForm';
import { PullToLoad, pulled } from '../../kit/loading/PullToLoad';
import { QuickAmounts } from '../../kit/form/QuickAmounts';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation, ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { readCount } from '../../services/values/typedNumber';
import { queryInviteSettings, saveInviteSettings, type InviteSettings } from './api';

/**
 * The bound is in yuan and is itself allowed: 100000 passes, 100001 is refused.
 */
const MOST = 100000;

/** A stored reward is shown without its fen. */
const wholeYuan = (fen: number) => String(Math.abs(Math.trunc(fen / 100)));

/** What a worker earns by referring another. */
export function InviteSetting({ navigation }: ScreenProps<'InviteSetting'>) {
  // A ref is enough, as a new count must not change the form by itself; the key follows only when
  // a load has delivered an answer.
  const pulls = useRef(0);
  const settings = useLoad(async () => {
    // Taken before the await, so that an answer keeps the count its own request began with, even
    // if another pull comes meanwhile.
    const pull = pulls.current;
    return { stored: await queryInviteSettings(), pull };
  });
  // Only the pull control gets this version. The form receives the plain settings as its record,
  // so a load started from there does not change the key.
  const load = () => {
    // Must come before the load, which reads the count as it starts.
    pulls.current++;
    settings.load();
  };
  return (
    <FormPage refreshControl={<PullToLoad loads={[{ ...settings, load }]} />}>
      <Loaded from={pulled(settings)}>
        {({ stored, pull }) => (
          // What a pull has brought takes the place of what was typed.
          <SettingsForm key={pull} stored={stored} record={settings} navigation={navigation} />
        )}
      </Loaded>
    </FormPage>
  );
}

interface SettingsFormProps {
  stored: InviteSettings;
  record: StoredRecord;
  navigation: Navigation;
}

function SettingsForm({ stored, record, navigation }: SettingsFormProps) {
  // Both may be missing, as the query falls back to an empty object. A missing toggle becomes NaN
  // and reads as off.
  const { auntInviteToggle, auntInviteReward } = stored;
  const callName = getAuntCallName();
  /** What stood there when the reward was switched off, which stores 0: it may be switched on again. */
  const [former, setFormer] = useState<string>();
  // The sum starts as follows: 15000 fen gives '150', a missing reward gives '', and 0 gives the
  // former text if there is one, otherwise '0'.
  const { values, enter, submit } = useForm(navigation, {
    start: {
      isOn: !!Number(auntInviteToggle),
      // None was ever set, which is not the 0 of a reward that is switched off.
      yuan:
        auntInviteReward == null
          ? ''
          : (!auntInviteReward && former) || wholeYuan(auntInviteReward),
    },
    record,
    labels: { yuan: '奖励金' },
    // The sum is checked only while the switch is on, because switching off stores 0 whatever the
    // hidden field holds. Emptiness is tested before zero and the upper bound, so each case gets
    // its own message.
    refusal({ isOn, yuan }) {
      if (!isOn) return undefined;
      const reward = readCount(yuan);
      if (reward === undefined) return '奖励金不能为空哦';
      if (reward === 0) return '奖励金不能为0元哦';
      return Number(reward) > MOST ? '奖励金不能超过10万' : undefined;
    },
    // With the switch on, '150' is sent as 15000 fen; with it off, 0 is sent.
    send: ({ isOn, yuan }) =>
      saveInviteSettings({
        auntInviteToggle: Number(isOn),
        auntInviteReward: isOn ? Number(yuan) * 100 : 0,
      }),
    done: '设置成功',
    stays: true,
    // Saving with the switch off keeps the typed yuan for the start values above; saving with it
    // on drops them, as the stored reward then speaks for itself.
    tell: (saved) => setFormer(saved.isOn ? undefined : saved.yuan),
    next: () => {},
  });
  const { isOn, yuan } = values;

  const openPosters = () => {
    pageTool.navigate(navigation, 'InvitePosterList');
    umeng.onEventWithMap('introductionSettingsPosterClick', {});
  };

  return (
    <>
      <FormRows>
        <SwitchRow label="转介绍奖励" value={isOn} onChange={(next) => enter({ isOn: next })} />
        {isOn && (
          <SumRow
            isWhole
            required
            label={`${callName}奖励（元）`}
            unit="元"
            value={yuan}
            onChange={(text) => enter({ yuan: text })}
          />
        )}
      </FormRows>
      {isOn && <QuickAmounts onChoose={(text) => enter({ yuan: text })} />}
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
      <SubmitButton
        title="保存"
        style={styles.save}
        onPress={() => {
          // Counts presses, including those whose values are then refused.
          umeng.onEventWithMap('introductionSettingsSaveClick', {});
          submit();
        }}
      />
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
